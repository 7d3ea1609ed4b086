import type {AnalyticsBrowser} from '@segment/analytics-next'
import type {CreateProductAnalytics} from './types'

export type {CreateProductAnalytics, ProductAnalytics} from './types'

/** This form of the package comes in one piece. The other's pieces share code, which every page would load. */
async function load(writeKey: string): Promise<AnalyticsBrowser> {
  const {AnalyticsBrowser: Client} = await import('@segment/analytics-next/dist/cjs')
  const client = new Client()
  client.load({writeKey})
  return client
}

export const createProductAnalytics: CreateProductAnalytics = (writeKey, onReady) => {
  // The client itself can be awaited, until the service has answered; a record keeps it whole.
  const client = writeKey ? load(writeKey) : undefined
  const send = (call: (client: AnalyticsBrowser) => Promise<unknown>) =>
    void client?.then(call).catch(() => {})
  if (onReady) void client?.then(() => onReady()).catch(() => {})
  return {
    trackEvent: (name, properties) => send((loaded) => loaded.track(name, properties)),
    trackIdentity: (userId, traits) => send((loaded) => loaded.identify(userId, traits)),
    trackScreen: (name, properties) => send((loaded) => loaded.page(name, properties)),
  }
}
