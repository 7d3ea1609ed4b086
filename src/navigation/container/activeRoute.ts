import type {NavigationState, PartialState} from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>
type Route = State['routes'][number]

/** The focused route at the deepest level, and the names that lead to it. */
export const getActiveRoute = (state?: State): {path: string[]; route?: Route} => {
  const route = state?.routes[state.index ?? 0]
  if (!route) return {path: []}
  const inner = getActiveRoute(route.state)
  return {path: [route.name, ...inner.path], route: inner.route ?? route}
}
