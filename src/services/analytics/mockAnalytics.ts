/*
 * Implements the analytics backend with console output alone: each event, identity and screen is
 * written with its values, and one more line tells when the mock is made.
 */
import type {AnalyticsBackend} from './backends'

/** Development builds only say what they would have sent. */
export const mockAnalytics = (): AnalyticsBackend => {
  console.log('analytics set up with mockAnalytics')
  return {
    trackEvent: (eventName, properties) => console.log('Analytics Event:', {eventName, properties}),
    trackIdentity: (userId, traits) => console.log('Analytics Identity:', {userId, traits}),
    trackScreen: (screenName, properties) => console.log('Analytics Screen:', {screenName, properties}),
  }
}
