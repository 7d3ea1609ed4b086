/*
 * Creates one analytics service when the module loads. `STG` and `PROD` get the Segment and
 * AppsFlyer backends; any other value of `ENV` gets the console mocks, and the keys go unused.
 */
import {Config} from '@/core/config/Config'
import {appsFlyerAttribution} from './appsFlyerAttribution'
import {AnalyticsService} from './facade'
import {mockAnalytics} from './mockAnalytics'
import {mockAttribution} from './mockAttribution'
import {segmentAnalytics} from './segmentAnalytics'

const {ENV, SEGMENT_ANALYTICS_SOURCE_KEY, APPSFLYER_DEV_KEY, IOS_APP_ID} = Config

export const analyticsService =
  ENV === 'STG' || ENV === 'PROD'
    ? new AnalyticsService(
        segmentAnalytics(SEGMENT_ANALYTICS_SOURCE_KEY),
        appsFlyerAttribution(APPSFLYER_DEV_KEY, IOS_APP_ID),
      )
    : new AnalyticsService(mockAnalytics(), mockAttribution())
