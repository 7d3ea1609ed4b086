/*
 * Holds nothing, and the end it returns does nothing either.
 */
import type {HoldBrowserBack} from './types'

export const holdBrowserBack: HoldBrowserBack = () => () => {}
