import type {NavigationState, PartialState} from '@react-navigation/native'
import {useRef, useState} from 'react'
import {addScreenBreadcrumb} from '@/core/tracking/breadcrumbs'
import {NAVIGATION_SCREEN_CHANGED, type ScreenReport} from '@/core/tracking/screenReport'
import {followPage, followTab} from '@/overlays/focus/moveFocus'
import {isIntroduced, type IntroducedRoute} from '@/screens/settings/interstitials/useOnboardingInterstitial'
import {useAppDispatch} from '@/store/hooks'
import {navigationRef} from '@/routing/navigationRef'

type State = NavigationState | PartialState<NavigationState>
type Route = State['routes'][number]

/** The focused route at the deepest level, and the names that lead to it. */
const getActiveRoute = (state?: State): {path: string[]; route?: Route} => {
  const route = state?.routes[state.index ?? 0]
  if (!route) return {path: []}
  const inner = getActiveRoute(route.state)
  return {path: [route.name, ...inner.path], route: inner.route ?? route}
}

/** Analytics makes a screen event from it. Whoever keeps or sends it drops most of the parameters. */
const onNavigationScreenChanged = (
  screenName: string,
  path: string[],
  params?: ScreenReport['payload']['params'],
): ScreenReport => ({type: NAVIGATION_SCREEN_CHANGED, payload: {screenName, path, params}})

/**
 * Reports every change of the focused screen, judged by its name alone. Gives the screen's name only where it may
 * be introduced: for any other one nothing needs to be drawn again.
 */
export const useScreenReports = () => {
  const dispatch = useAppDispatch()
  const [introduced, setIntroduced] = useState<IntroducedRoute>()
  const last = useRef('')
  const wasOnTabs = useRef(false)

  const report = () => {
    const {path, route} = getActiveRoute(navigationRef.getRootState())
    if (!route || route.name === last.current) return
    addScreenBreadcrumb(last.current, route.name)
    dispatch(onNavigationScreenChanged(route.name, path, route.params as Record<string, unknown> | undefined))
    const isOnTabs = path.includes('AppTabNavigator')
    if (isOnTabs && wasOnTabs.current) followTab()
    else if (last.current) followPage()
    wasOnTabs.current = isOnTabs
    last.current = route.name
    setIntroduced(isIntroduced(route.name) ? route.name : undefined)
  }

  return {introduced, report}
}
