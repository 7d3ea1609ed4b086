import type {Client} from './types'
import {withoutSecrets} from './withoutSecrets'

export async function startClient(dsn: string): Promise<Client> {
  const client = await import('@sentry/react-native')
  // The system's own trail of requests never passes the cleaning, and keeps their queries.
  client.init({dsn, ...withoutSecrets, enableNetworkBreadcrumbs: false})
  return client
}
