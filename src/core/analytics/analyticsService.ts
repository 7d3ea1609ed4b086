import {Config} from '../config/Config'
import type {PlainRecord} from '../tracking/plainRecord'
import {getSafeValues, PII_SAFE_KEYS} from '../tracking/safeValues'
import {appsFlyerAttribution} from './appsFlyerAttribution'
import type {AnalyticsBackend, AttributionBackend} from './backends'
import {segmentAnalytics} from './segmentAnalytics'

/** Development builds only say what they would have sent. */
const mockAnalytics = (): AnalyticsBackend => {
  console.log('analytics set up with mockAnalytics')
  return {
    trackEvent: (eventName, properties) => console.log('Analytics Event:', {eventName, properties}),
    trackIdentity: (userId, traits) => console.log('Analytics Identity:', {userId, traits}),
    trackScreen: (screenName, properties) => console.log('Analytics Screen:', {screenName, properties}),
  }
}

const mockAttribution = (): AttributionBackend => {
  console.log('attribution set up with mockAttribution')
  return {
    trackAttribution: (eventName, properties) =>
      console.log('Analytics-Attribution Event:', {eventName, properties}),
    trackIdentity: (userId, traits) => console.log('Analytics-Attribution Identity', {userId, traits}),
    // The number lies between 0 and 999 and is taken anew at each call, so two calls can give
    // different identifiers.
    getVendorId: async () => `fakeVendorId_${new Date().getUTCMilliseconds()}`,
  }
}

/** Each backend gets a copy, so that none holds a record of the screen's own. */
export class AnalyticsService {
  constructor(
    private readonly analytics: AnalyticsBackend,
    private readonly attribution: AttributionBackend,
    private readonly safeKeys = PII_SAFE_KEYS,
  ) {}

  trackEvent(name: string, properties?: PlainRecord) {
    // The spread copies only the top level, so nested records are still shared. Spreading
    // undefined gives an empty record, which the backends' types require.
    this.analytics.trackEvent(name, {...properties})
  }

  trackIdentity(id: string, traits?: PlainRecord) {
    // Both backends learn who the user is, each from its own copy, so that neither sees changes
    // made by the other.
    this.analytics.trackIdentity(id, {...traits})
    this.attribution.trackIdentity(id, {...traits})
  }

  trackScreen(name: string, properties?: PlainRecord) {
    this.analytics.trackScreen(name, {...properties})
  }

  trackAttribution(name: string, properties?: PlainRecord) {
    this.attribution.trackAttribution(name, {...properties})
  }

  getAttributionId() {
    return this.attribution.getVendorId()
  }

  getSafeValues(values?: PlainRecord) {
    // The service's own list of keys applies, which a caller of the constructor can replace.
    return getSafeValues(values, this.safeKeys)
  }
}

const {ENV, SEGMENT_ANALYTICS_SOURCE_KEY, APPSFLYER_DEV_KEY, IOS_APP_ID} = Config

/**
 * Chosen once, on load. The real backends are created only in this branch, so other builds never
 * start them.
 */
export const analyticsService =
  ENV === 'STG' || ENV === 'PROD'
    ? new AnalyticsService(
        segmentAnalytics(SEGMENT_ANALYTICS_SOURCE_KEY),
        appsFlyerAttribution(APPSFLYER_DEV_KEY, IOS_APP_ID),
      )
    : new AnalyticsService(mockAnalytics(), mockAttribution())
