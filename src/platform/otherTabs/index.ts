import type {OtherTabs} from './types'

/** A phone runs the application once. */
export const otherTabs: OtherTabs = {tell: () => {}, subscribe: () => () => {}}
