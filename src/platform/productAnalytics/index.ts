/*
 * Sends analytics through Segment's client for phones, which is imported only when there is a key.
 * Calls made while it loads wait for the same promise, so none is lost in between, and a failure
 * goes to the reporter instead of the caller.
 */
import {getRandomValues} from 'expo-crypto'
import type {JsonMap, SegmentClient} from '@segment/analytics-react-native'
import {reportFirst} from '../errorTracking/reportFirst'
import type {CreateProductAnalytics} from './types'

async function load(writeKey: string): Promise<SegmentClient> {
  // The client makes its identifiers with this, and a phone's engine has none.
  globalThis.crypto ??= {getRandomValues} as Crypto
  // Imported only after `crypto` has been filled in above, so the package finds it from its first
  // line on.
  const {createClient} = await import('@segment/analytics-react-native')
  return createClient({writeKey, trackAppLifecycleEvents: true})
}

export const createProductAnalytics: CreateProductAnalytics = (writeKey, onReady) => {
  // Without a key this stays `undefined`, and the optional chaining below turns each call into
  // nothing.
  const client = writeKey ? load(writeKey) : undefined
  const report = reportFirst()
  const send = (call: (client: SegmentClient) => Promise<void>) => void client?.then(call).catch(report)
  // Attached before any `send` can be, so `onReady` runs ahead of the first event.
  if (onReady) void client?.then(onReady).catch(report)
  return {
    trackEvent: (name, properties) => send((loaded) => loaded.track(name, properties as JsonMap)),
    trackIdentity: (userId, traits) => send((loaded) => loaded.identify(userId, traits as JsonMap)),
    trackScreen: (name, properties) => send((loaded) => loaded.screen(name, properties as JsonMap)),
  }
}
