import {useRef, useState} from 'react'
import {addScreenBreadcrumb} from '@/core/tracking/breadcrumbs'
import {useAppDispatch} from '@/store/hooks'
import {navigationRef} from '../navigationRef'
import {getActiveRoute} from './activeRoute'
import {onNavigationScreenChanged} from './onNavigationScreenChanged'

/** Reports every change of the focused screen, judged by its name alone. */
export const useScreenReports = () => {
  const dispatch = useAppDispatch()
  const [screenName, setScreenName] = useState('')
  const last = useRef('')

  const report = () => {
    const {path, route} = getActiveRoute(navigationRef.getRootState())
    if (!route || route.name === last.current) return
    addScreenBreadcrumb(last.current, route.name)
    dispatch(onNavigationScreenChanged(route.name, path, route.params as Record<string, unknown> | undefined))
    last.current = route.name
    setScreenName(route.name)
  }

  return {screenName, report}
}
