/*
 * Stands in for push in a browser: there is no permission and no token, and notifications arrive
 * as a window event.
 */
import {onWindowEvent} from '../browser/windowEvents'
import type {Push} from './types'

export type {Push} from './types'

export const push: Push = {
  hasPermission: async () => false,
  requestPermission: async () => {},
  getToken: async () => null,
  getApnsToken: async () => null,
  subscribe: (listener) => onWindowEvent('zunto:notification', listener),
}
