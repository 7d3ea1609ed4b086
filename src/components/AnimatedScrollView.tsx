/*
 * Scrolls a page and tells the lists inside it when to draw more. The lists get at a shared set of
 * callbacks through `EndIsNear`, and the page calls them in two cases: when a scroll comes near
 * the end, and when the content is too short to be scrolled at all.
 */
import {useEffect, useState, type ComponentProps} from 'react'
import {Animated, StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native'
import {metrics} from '@/design-system/theme/metrics'
import {EndIsNear} from './lists/useListsInReach'

interface AnimatedScrollViewProps extends Omit<ComponentProps<typeof Animated.ScrollView>, 'onScroll'> {
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void
}

/** How many screens before its end a page draws on. */
const AHEAD = 2

/** A page that scrolls down, and reports how far at most every 16 ms. Its content keeps its own distance to the sides. */
export const AnimatedScrollView = ({
  style,
  contentContainerStyle,
  onScroll,
  ...props
}: AnimatedScrollViewProps) => {
  // Created once and kept for the life of the page, so the context value stays the same across
  // renders and registered callbacks are not lost.
  const [endIsNear] = useState(() => new Set<() => void>())
  const [heights, setHeights] = useState({page: 0, content: 0})
  // A page height of 0 means that nothing is measured yet, and counts as scrollable so that no
  // list draws more too early.
  const canScroll = heights.page === 0 || heights.content > heights.page
  // A page that cannot scroll sends no scroll events that would ask for more. With a page of 800
  // and content of 500 the callbacks run; `heights` is a dependency, so they run again after a
  // growth to 700, and stop at 900.
  useEffect(() => {
    if (!canScroll) endIsNear.forEach((drawMore) => drawMore())
  }, [canScroll, heights, endIsNear])
  const hearScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {contentSize, contentOffset, layoutMeasurement} = event.nativeEvent
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height
    // With content of 3000 and a screen of 800, the limit is 1600: at an offset of 600 exactly
    // 1600 are left and nothing happens, at 601 the lists draw on.
    if (left < AHEAD * layoutMeasurement.height) endIsNear.forEach((drawMore) => drawMore())
    onScroll?.(event)
  }
  return (
    <EndIsNear.Provider value={endIsNear}>
      <Animated.ScrollView
        scrollEventThrottle={16}
        {...props}
        onScroll={hearScroll}
        onLayout={({nativeEvent}) => setHeights((last) => ({...last, page: nativeEvent.layout.height}))}
        onContentSizeChange={(_, content) => setHeights((last) => ({...last, content}))}
        style={[styles.page, style]}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
    </EndIsNear.Provider>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, width: '100%'},
  content: {paddingVertical: metrics.spacing(2)},
})
