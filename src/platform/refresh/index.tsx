/*
 * Wraps the phone's own refresh control, whose colour iOS reads from `tintColor` and Android from
 * the list in `colors`.
 */
import {RefreshControl} from 'react-native'
import type {PullToRefreshProps} from './types'

export function PullToRefresh({tintColor, label, ...others}: PullToRefreshProps) {
  return (
    <RefreshControl
      {...others}
      accessibilityLabel={label}
      tintColor={tintColor}
      colors={tintColor ? [tintColor] : undefined}
    />
  )
}
