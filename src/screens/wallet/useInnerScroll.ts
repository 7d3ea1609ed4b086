import {useState} from 'react'
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent} from 'react-native'
import {metrics} from '@/design-system/theme/metrics'

const NEAR_END = 20

/** A list at the foot of a page scrolls by itself once the page has been scrolled to its end. */
export const useInnerScroll = () => {
  const [maxHeight, setMaxHeight] = useState(metrics.screenHeight)
  const [scrollEnabled, setScrollEnabled] = useState(false)
  const hearScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {layoutMeasurement, contentOffset, contentSize} = nativeEvent
    setScrollEnabled(layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_END)
  }
  return {
    inner: {scrollEnabled, style: {maxHeight}},
    page: {
      scrollEventThrottle: 400,
      onLayout: ({nativeEvent: {layout}}: LayoutChangeEvent) => {
        // A tab that is hidden has no height.
        if (layout.height > 0) setMaxHeight(layout.height - 2 * NEAR_END)
      },
      onScroll: hearScroll,
      // Android leaves out a report that comes too early, the last one too.
      onScrollEndDrag: hearScroll,
      onMomentumScrollEnd: hearScroll,
    },
  }
}
