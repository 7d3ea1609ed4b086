import {NAVIGATION_SCREEN_CHANGED, type ScreenReport} from '@/core/tracking/screenReport'

/** Analytics makes a screen event from it. Whoever keeps or sends it drops most of the parameters. */
export const onNavigationScreenChanged = (
  screenName: string,
  path: string[],
  params?: ScreenReport['payload']['params'],
): ScreenReport => ({type: NAVIGATION_SCREEN_CHANGED, payload: {screenName, path, params}})
