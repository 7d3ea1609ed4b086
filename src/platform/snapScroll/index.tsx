/*
 * Renders a horizontal scroll view that snaps by whole pages or at `interval`. The caller's props
 * come before the direction and the snapping, so they can't replace those.
 */
import {ScrollView} from 'react-native'
import type {SnapScrollProps} from './types'

export function SnapScroll({interval, pagingEnabled, ...others}: SnapScrollProps) {
  return (
    <ScrollView
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      {...others}
      horizontal
      pagingEnabled={pagingEnabled}
      snapToInterval={pagingEnabled ? undefined : interval}
    />
  )
}
