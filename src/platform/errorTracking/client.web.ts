import type {Client} from './types'
import {withoutSecrets} from './withoutSecrets'

/** The phones' package works here too, at four times the size. */
export async function startClient(dsn: string): Promise<Client> {
  const client = await import('@sentry/browser')
  client.init({dsn, ...withoutSecrets})
  return client
}
