/*
 * Holds the newest breadcrumbs in memory and hands all calls on to a client that is loaded at the
 * first start with a key. Calls made while it loads wait on its promise and then run in their
 * order. Those made before start are not sent later.
 */
import {startClient} from './client'
import type {Breadcrumb, ErrorTrackingClient, ErrorTracking} from './types'

const LONGEST_TRAIL = 100

const trail: Breadcrumb[] = []
let client: Promise<ErrorTrackingClient> | undefined

function send(call: (client: ErrorTrackingClient) => void): void {
  // A failed load or a throwing call ends here, so tracking can't break its caller.
  void client?.then(call).catch(() => {})
}

/** The trail is kept here too: feedback reports read it, with or without the service. */
export const errorTracking: ErrorTracking = {
  start(key) {
    // A second start changes nothing, even with another key.
    if (key) client ??= startClient(key)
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
