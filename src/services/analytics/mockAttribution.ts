/*
 * Implements the attribution backend by writing to the console.
 */
import type {AttributionBackend} from './backends'

export const mockAttribution = (): AttributionBackend => {
  console.log('attribution set up with mockAttribution')
  return {
    trackAttribution: (eventName, properties) =>
      console.log('Analytics-Attribution Event:', {eventName, properties}),
    trackIdentity: (userId, traits) => console.log('Analytics-Attribution Identity', {userId, traits}),
    // The suffix is the millisecond part of the current time, 0 to 999, so two calls can give the
    // same id.
    getVendorId: async () => `fakeVendorId_${new Date().getUTCMilliseconds()}`,
  }
}
