import {CommonActions, StackActions, type NavigationAction} from '@react-navigation/native'
import {navigationRef} from './navigationRef'
import type {ParamsOf, RouteName, RouteStep} from './routes'

/** Everything below does nothing while no container is mounted. */
const dispatch = (action: NavigationAction) => {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
}

const returning = {pop: true, merge: true}

/** A stack that is open already goes back to the screen named within it, too. */
const returningInside = (params?: object): object | undefined =>
  params && 'screen' in params
    ? {
        ...returning,
        ...params,
        params: returningInside('params' in params ? Object(params.params) : undefined),
      }
    : params

/**
 * Shows a route, wherever it stands: a screen that is already open is gone back to (what is passed is merged
 * into its parameters), a tab is chosen, anything else is opened on top.
 */
export const navigate = <Name extends RouteName>(name: Name, params?: ParamsOf<Name>) =>
  dispatch(CommonActions.navigate(name, returningInside(params), returning))

/** Opens a screen in place of the one that is shown. */
export const replace = <Name extends RouteName>(name: Name, params?: ParamsOf<Name>) =>
  dispatch(StackActions.replace(name, params))

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack()

/** Goes back one screen; from the only screen of a stack it leaves the stack. */
export const goBack = () => {
  if (canGoBack()) dispatch(CommonActions.goBack())
}

export const pop = (count = 1) => {
  if (canGoBack()) dispatch(StackActions.pop(count))
}

/** Goes back to the first screen of the stack that is shown. */
export const popToTop = () => {
  if (canGoBack()) dispatch(StackActions.popToTop())
}

/** Puts the given screens in place of all screens of the stack that knows them; the last one is shown. */
export const reset = (...routes: [RouteStep, ...RouteStep[]]) =>
  dispatch(CommonActions.reset({index: routes.length - 1, routes}))

/** Fresh tabs at Home, and nothing above them. */
export const resetToTabs = () => reset({name: 'AppTabNavigator'})

const isSignInThere = () =>
  navigationRef.getRootState()?.routes.some(({state}) => state?.routeNames?.includes('SignIn')) ?? false

/**
 * The signed-out stack with nothing but its sign-in screen. Right after a sign-out that stack is still on its
 * way, so this waits a moment for it.
 */
export const resetToSignIn = (params?: ParamsOf<'SignIn'>) => {
  if (!navigationRef.isReady()) return
  const show = () => reset({name: 'SignIn', params})
  if (isSignInThere()) return show()
  const stop = navigationRef.addListener('state', () => {
    if (!isSignInThere()) return
    stop()
    show()
  })
  setTimeout(stop, 2000)
}

/** Every navigator starts again at its first screen. */
export const restart = () => {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  if (root) navigationRef.resetRoot({routes: [{name: root.routeNames[0]}]})
}
