import type {ComponentType} from 'react'
import {NotBuiltYet} from './NotBuiltYet'

// A registry of every screen there is can't name their properties: navigators give them none.
export type ScreenSource = () => ComponentType

export const unbuilt: ScreenSource = () => NotBuiltYet
