import type {Breadcrumb, ErrorTracking} from './types'
import {withoutSecrets} from './withoutSecrets'

export type {Breadcrumb, ErrorTracking} from './types'

type Client = typeof import('@sentry/react-native')

const LONGEST_TRAIL = 100

const trail: Breadcrumb[] = []
let client: Promise<Client> | undefined

function send(call: (client: Client) => void): void {
  void client?.then(call).catch(() => {})
}

async function load(dsn: string): Promise<Client> {
  const loaded = await import('@sentry/react-native')
  loaded.init({dsn, ...withoutSecrets})
  return loaded
}

/** The trail is kept here too: feedback reports read it, with or without the service. */
export const errorTracking: ErrorTracking = {
  start(key) {
    if (key) client ??= load(key)
  },
  addBreadcrumb(breadcrumb) {
    trail.push(breadcrumb)
    if (trail.length > LONGEST_TRAIL) trail.shift()
    send(({addBreadcrumb}) => addBreadcrumb(breadcrumb))
  },
  getBreadcrumbs: () => [...trail],
  setTag: (name, value) => send(({setTag}) => setTag(name, value)),
  setUser: (user) => send(({setUser}) => setUser(user)),
  setRelease: (release) =>
    send(({getClient}) => {
      const options = getClient()?.getOptions()
      if (options) options.release = release
    }),
  captureException: (error) => send(({captureException}) => captureException(error)),
  captureWarning: (message) => send(({captureMessage}) => captureMessage(message, 'warning')),
}
