/*
 * Takes attribution links from a window event, which other code has to dispatch.
 */
import {onWindowEvent} from '../browser/windowEvents'
import type {AttributionLinks} from './types'

export const attributionLinks: AttributionLinks = {
  subscribe: (listener) => onWindowEvent('zunto:attribution-link', listener),
}
