import type {AnalyticsBrowser} from '@segment/analytics-next'
import {reportFirst} from '../errorTracking/reportFirst'
import type {CreateProductAnalytics} from './types'

/** This form of the package comes in one piece. The other's pieces share code, which every page would load. */
async function load(writeKey: string): Promise<{client: AnalyticsBrowser}> {
  const {AnalyticsBrowser: Client} = await import('@segment/analytics-next/dist/cjs')
  const client = new Client()
  client.load({writeKey})
  // The client itself can be awaited, and becomes something else then; a record keeps it whole.
  return {client}
}

export const createProductAnalytics: CreateProductAnalytics = (writeKey, onReady) => {
  const loading = writeKey ? load(writeKey) : undefined
  const report = reportFirst()
  const send = (call: (client: AnalyticsBrowser) => Promise<unknown>) =>
    void loading?.then(({client}) => call(client)).catch(report)
  if (onReady) void loading?.then(() => onReady()).catch(report)
  return {
    trackEvent: (name, properties) => send((loaded) => loaded.track(name, properties)),
    trackIdentity: (userId, traits) => send((loaded) => loaded.identify(userId, traits)),
    trackScreen: (name, properties) => send((loaded) => loaded.page(name, properties)),
  }
}
