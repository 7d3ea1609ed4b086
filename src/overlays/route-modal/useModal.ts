import type {ComponentType, ReactElement} from 'react'

export type RouteModalParams = {
  component: ReactElement | ComponentType
  name?: string
} & Record<string, unknown>

export type RouteModal = {
  openModal: (params: RouteModalParams) => void
  closeModal: () => void
}

/** A modal shown as a route on top of whatever the root shows, closed by its name. */
export const useModal = (_modal: {name: string}): RouteModal => ({openModal: () => {}, closeModal: () => {}})
