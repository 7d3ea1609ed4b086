import type {Client} from './types'
import {withoutSecrets} from './withoutSecrets'

export async function startClient(dsn: string): Promise<Client> {
  const client = await import('@sentry/react-native')
  client.init({dsn, ...withoutSecrets})
  return client
}
