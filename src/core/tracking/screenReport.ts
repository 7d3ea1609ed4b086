import type {PlainRecord} from './plainRecord'

export const NAVIGATION_SCREEN_CHANGED = 'NAVIGATION_SCREEN_CHANGED'

/** Dispatched by the navigation container whenever another route has the focus. */
export type ScreenReport = {
  type: typeof NAVIGATION_SCREEN_CHANGED
  payload: {
    screenName: string
    /** The names of the routes from the root to the focused one. */
    path: string[]
    params?: PlainRecord
  }
}
