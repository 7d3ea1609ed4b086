import type {ComponentType} from 'react'

// A registry of every screen there is can't name their properties: navigators give them none.
export type ScreenSource = () => ComponentType
