/*
 * Starts the AppsFlyer client once per created object and chains each call to that one promise, so
 * calls made early wait for the start. Without a key there is no promise: events and users are
 * dropped, and asking for the identifier rejects.
 */
import {reportFirst} from '../errorTracking/reportFirst'
import type {CreateInstallAttribution} from './types'

type Client = typeof import('react-native-appsflyer').default

async function load(devKey: string, appId: string | undefined): Promise<{client: Client; success: unknown}> {
  const {default: client} = await import('react-native-appsflyer')
  const success = await client.initSdk({devKey, isDebug: false, appId})
  return {client, success}
}

export const createInstallAttribution: CreateInstallAttribution = ({devKey, appId, onStarted}) => {
  const started = devKey ? load(devKey, appId) : undefined
  // Two handlers side by side: a failed start reaches `onStarted` as an error and isn't left
  // unhandled.
  started?.then(
    ({success}) => onStarted?.({success}),
    (error: unknown) => onStarted?.({error}),
  )
  const report = reportFirst()
  // Callers get no promise, so a failed start or call ends in `report`.
  const send = (call: (client: Client) => unknown) =>
    void started?.then(({client}) => call(client)).catch(report)
  return {
    trackEvent: (name, properties) => send((client) => client.logEvent(name, properties)),
    setUser: (userId, traits) =>
      send((client) => {
        client.setCustomerUserId(userId)
        client.setAdditionalData(traits)
      }),
    async getInstallId() {
      const service = await started
      if (!service) throw new Error('Install attribution is off')
      return new Promise((resolve, reject) =>
        service.client.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id))),
      )
    },
  }
}
