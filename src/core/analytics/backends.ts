/*
 * Describes what the analytics service needs of its two backends. Tracking returns nothing to wait
 * for, and properties are required, so the service fills in an empty record.
 */
import type {PlainRecord} from '../tracking/plainRecord'

export type AnalyticsBackend = {
  trackEvent: (eventName: string, properties: PlainRecord) => void
  trackIdentity: (userId: string, traits: PlainRecord) => void
  trackScreen: (screenName: string, properties: PlainRecord) => void
}

export type AttributionBackend = {
  trackAttribution: (eventName: string, properties: PlainRecord) => void
  trackIdentity: (userId: string, traits: PlainRecord) => void
  /** The attribution service's identifier of this install. */
  getVendorId: () => Promise<string>
}
