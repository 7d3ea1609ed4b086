import type {ErrorTrackingClient} from './types'
import {withoutSecrets} from './withoutSecrets'

export async function startClient(dsn: string): Promise<ErrorTrackingClient> {
  const client = await import('@sentry/react-native')
  // The system's own trail of requests never passes the cleaning, and keeps their queries.
  client.init({dsn, ...withoutSecrets, enableNetworkBreadcrumbs: false})
  return client
}
