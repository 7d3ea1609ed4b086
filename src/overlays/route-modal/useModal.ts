import type {ComponentType, ReactElement} from 'react'
import {navigationRef} from '@/routing/navigationRef'

export type RouteModalParams = {
  component: ReactElement | ComponentType
  name?: string
  /** What a screen reader calls it, where it shows no title. */
  label?: string
} & Record<string, unknown>

type RouteModal = {
  openModal: (params: RouteModalParams) => void
  closeModal: () => void
}

type Routes = NonNullable<ReturnType<typeof navigationRef.getRootState>>['routes']

/** The routes keep their identity, so the screens below stay as they are. */
const setRootRoutes = (change: (routes: Routes) => Routes) => {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  if (!state) return
  const routes = change(state.routes)
  if (routes.length !== state.routes.length) {
    navigationRef.resetRoot({...state, routes, index: routes.length - 1})
  }
}

/**
 * A modal shown as a route on top of whatever the root shows. It is closed by its name, wherever it lies
 * among others; of two with the same name the older goes first.
 */
export const useModal = ({name}: {name: string}): RouteModal => ({
  openModal: (params) =>
    setRootRoutes((routes) => [...routes, {name: 'Modal', params: {name, ...params}} as Routes[number]]),
  closeModal: () =>
    setRootRoutes((routes) => {
      const modal = routes.find(
        (route) => route.name === 'Modal' && (route.params as RouteModalParams | undefined)?.name === name,
      )
      return routes.filter((route) => route !== modal)
    }),
})
