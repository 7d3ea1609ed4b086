import {AnalyticsService} from './facade'
import {mockAnalytics} from './mockAnalytics'
import {mockAttribution} from './mockAttribution'

export const analyticsService = new AnalyticsService(mockAnalytics(), mockAttribution())
