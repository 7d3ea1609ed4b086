/*
 * Offers the phones' status bar calls on the web, where they draw and change nothing.
 */
import type {StatusBarProps} from './types'

export type {StatusBarProps} from './types'

export function StatusBar(_props: StatusBarProps) {
  return null
}

export const slideStatusBar = (_way: 'in' | 'out') => {}
