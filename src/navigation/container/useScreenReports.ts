import {useRef, useState} from 'react'
import {addScreenBreadcrumb} from '@/core/tracking/breadcrumbs'
import {followPage} from '@/overlays/focus/moveFocus'
import {isIntroduced, type IntroducedRoute} from '@/screens/settings/interstitials/useOnboardingInterstitial'
import {useAppDispatch} from '@/store/hooks'
import {navigationRef} from '../navigationRef'
import {getActiveRoute} from './activeRoute'
import {onNavigationScreenChanged} from './onNavigationScreenChanged'

/**
 * Reports every change of the focused screen, judged by its name alone. Gives the screen's name only where it may
 * be introduced: for any other one nothing needs to be drawn again.
 */
export const useScreenReports = () => {
  const dispatch = useAppDispatch()
  const [introduced, setIntroduced] = useState<IntroducedRoute>()
  const last = useRef('')

  const report = () => {
    const {path, route} = getActiveRoute(navigationRef.getRootState())
    if (!route || route.name === last.current) return
    addScreenBreadcrumb(last.current, route.name)
    dispatch(onNavigationScreenChanged(route.name, path, route.params as Record<string, unknown> | undefined))
    if (last.current) followPage()
    last.current = route.name
    setIntroduced(isIntroduced(route.name) ? route.name : undefined)
  }

  return {introduced, report}
}
