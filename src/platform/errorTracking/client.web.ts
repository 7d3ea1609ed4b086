import type {ErrorTrackingClient} from './types'
import {withoutSecrets} from './withoutSecrets'

/** The phones' package works here too, at four times the size. */
export async function startClient(dsn: string): Promise<ErrorTrackingClient> {
  const client = await import('@sentry/browser')
  client.init({dsn, ...withoutSecrets})
  return client
}
