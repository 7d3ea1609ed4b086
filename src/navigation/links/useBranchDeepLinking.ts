import {useEffect} from 'react'
import {CommonActions} from '@react-navigation/native'
import {attributionLinks} from '@/platform/attributionLinks'
import {navigationRef} from '../navigationRef'
import {safeParams} from './safeParams'

/** No link may lead where only an error should. */
const CLOSED_ROUTES = ['OTPErrorScreen']

const signedOutRoutes = () => {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  return root?.routes.find(({name}) => name === 'OnboardingStack')?.state?.routeNames ?? []
}

const isOpen = (route: unknown): route is string =>
  typeof route === 'string' && signedOutRoutes().includes(route) && !CLOSED_ROUTES.includes(route)

/** Anyone can send such a link, so it reaches only screens of the signed-out stack, with plain values. */
export const useBranchDeepLinking = () => {
  useEffect(
    () =>
      attributionLinks.subscribe(({error, params}) => {
        const route = params?.routeName
        if (error || !isOpen(route)) return
        navigationRef.dispatch(CommonActions.navigate(route, safeParams(params?.params), {pop: true}))
      }),
    [],
  )
}
