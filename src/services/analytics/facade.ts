/*
 * Puts one interface before two backends. Events and screens go to analytics, attribution events
 * to attribution, and an identity to both. The tracking methods pass values on as given; a caller
 * that wants them reduced to the safe keys runs them through `getSafeValues` first.
 */
import type {PlainRecord} from '@/core/tracking/plainRecord'
import {getSafeValues, PII_SAFE_KEYS} from '@/core/tracking/safeValues'
import type {AnalyticsBackend, AttributionBackend} from './backends'

/** Each backend gets a copy, so that none holds a record of the screen's own. */
export class AnalyticsService {
  constructor(
    private readonly analytics: AnalyticsBackend,
    private readonly attribution: AttributionBackend,
    private readonly safeKeys = PII_SAFE_KEYS,
  ) {}

  trackEvent(name: string, properties?: PlainRecord) {
    this.analytics.trackEvent(name, {...properties})
  }

  /**
   * The traits are spread once for each backend, so a field that one sets on its record doesn't
   * show up in the other's. The copies are shallow, and missing traits become an empty object.
   */
  trackIdentity(id: string, traits?: PlainRecord) {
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
    return getSafeValues(values, this.safeKeys)
  }
}
