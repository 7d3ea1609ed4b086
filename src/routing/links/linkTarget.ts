import {
  type LinkingOptions,
  type NavigatorScreenParams,
  CommonActions,
  getActionFromState,
  getPathFromState,
  getStateFromPath,
} from '@react-navigation/native'
import {Config} from '@/core/config/Config'
import {navigationRef} from '../navigationRef'
import {safeParams} from './safeParams'

type LinkedStacks = {OnboardingStack: NavigatorScreenParams<Record<string, object | undefined>>}

/** Links reach screens of the signed-out stack, and no others. */
const linkingConfig: LinkingOptions<LinkedStacks> = {
  prefixes: [Config.PREFIX ?? 'zunto://'],
  config: {
    screens: {
      OnboardingStack: {
        screens: {
          ResetPassword: 'signin/resetpassword/:token',
          ChildAcceptInvitationScreen: 'childacceptinvite/:memberId',
          SignIn: 'signin',
        },
      },
    },
  },
}

type State = Parameters<typeof getPathFromState>[0]
type LinkedState = NonNullable<ReturnType<typeof getStateFromPath>>

/** An address, or the screen that a link of the attribution service names. */
export type LinkTarget = string | {routeName: string; params?: unknown}

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined)

/** The names of the focused routes, written as a path. Parameters stand behind the "?". */
const routePath = (state: State) => getPathFromState(state).split('?')[0]

/** Links come under our own prefix, in a browser under the page's address. */
const pathOf = (url: string) =>
  linkingConfig.prefixes
    .reduce((path, prefix) => path.replace(prefix, ''), url)
    .replace(/^https?:\/\/[^/]*/, '')

/** What stands behind the "?" of a link becomes parameters too. */
const withSafeParams = (state: LinkedState): LinkedState => ({
  ...state,
  routes: state.routes.map((route) => ({
    ...route,
    ...(route.params && {params: safeParams(route.name, route.params)}),
    ...(route.state && {state: withSafeParams(route.state)}),
  })),
})

/** Where a link leads; nothing when it leads nowhere. */
const targetOf = (url: string) => {
  const parsed = getStateFromPath(pathOf(url), linkingConfig.config)
  const state = parsed && withSafeParams(parsed)
  const action = state && getActionFromState(state)
  return state && action ? {action, linkPath: routePath(state)} : undefined
}

/** No link may lead where only an error should. */
const CLOSED_ROUTES = ['OTPErrorScreen']

/** The older welcome has none of the screens that links lead to. */
export const isStillWelcoming = () => {
  const stacks = rootState()?.routes.map(({name}) => name) ?? []
  return !stacks.includes('OnboardingStack') && !stacks.includes('AppStack')
}

const signedOutStack = () => rootState()?.routes.find(({name}) => name === 'OnboardingStack')

const actionOf = (link: LinkTarget) => {
  if (typeof link === 'string') return targetOf(link)?.action
  const {routeName, params} = link
  if (!signedOutStack()?.state?.routeNames?.includes(routeName) || CLOSED_ROUTES.includes(routeName))
    return undefined
  return CommonActions.navigate(routeName, safeParams(routeName, params), {pop: true})
}

/** Goes where the link leads, when the stack that it needs is there. */
export const followLink = (link: LinkTarget) => {
  const action = actionOf(link)
  if (action && signedOutStack()) navigationRef.dispatch(action)
}

/** Whether a link that was followed shows its screen now. Parameters don't count. */
export const checkDeepLinkResult = (url: string) => {
  const target = targetOf(url)
  if (!target) return undefined
  const state = rootState()
  return {...target, didDeepLinkLand: !!state && routePath(state) === target.linkPath}
}
