/*
 * Fits the platform's install attribution client to the attribution backend's interface, renaming
 * its functions without wrapping them.
 */
import {createInstallAttribution} from '@/platform/installAttribution'
import type {AttributionBackend} from './backends'

export const appsFlyerAttribution = (devKey?: string, appId?: string): AttributionBackend => {
  const client = createInstallAttribution({
    devKey,
    appId,
    // Start-up reports through this callback, so a failure is logged and not thrown.
    onStarted: (result) =>
      'error' in result
        ? console.log('error initializing AppsFlyer', result)
        : console.log('attribution set up with AppsFlyer', result),
  })
  return {
    trackAttribution: client.trackEvent,
    trackIdentity: client.setUser,
    getVendorId: client.getInstallId,
  }
}
