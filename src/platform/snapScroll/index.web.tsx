/*
 * Snaps a horizontal scroll view in a browser by laying invisible marks at multiples of `interval`
 * over its content, on which CSS scroll snapping comes to rest. The measured content width decides
 * how many marks there are. `useMouseDrag` owns the ref and tells when snapping has to be off,
 * while `useRest` turns the last scroll event into `onMomentumScrollEnd`.
 */
import {useImperativeHandle, useState} from 'react'
import {flushSync} from 'react-dom'
import {ScrollView, View} from 'react-native'
import type {NativeScrollEvent, NativeSyntheticEvent, ViewStyle} from 'react-native'
import type {SnapScrollProps} from './types'
import {useMouseDrag} from './useMouseDrag'
import {useRest} from './useRest'

export function SnapScroll({
  interval,
  pagingEnabled: _,
  ref,
  style,
  children,
  onScroll,
  onMomentumScrollEnd,
  onContentSizeChange,
  ...others
}: SnapScrollProps) {
  const [contentWidth, setContentWidth] = useState(0)
  const {scroll, isDragging} = useMouseDrag(interval)
  // `useMouseDrag` needs the ref for itself, so the caller's ref is handed the same scroll view.
  useImperativeHandle(ref, () => scroll.current as ScrollView)
  const reportRest = useRest(onMomentumScrollEnd)
  // A width of 1000 with an interval of 300 gives the places 0, 300, 600 and 900. Before the first
  // measurement the width is 0 and there are none.
  const places = Array.from({length: Math.ceil(contentWidth / interval)}, (_, place) => place * interval)
  return (
    <ScrollView
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={1}
      {...others}
      ref={scroll}
      horizontal
      style={[style, {scrollSnapType: isDragging ? 'none' : 'x mandatory'} as ViewStyle]}
      onScroll={(event: NativeSyntheticEvent<NativeScrollEvent>) => {
        onScroll?.(event)
        reportRest(event)
      }}
      onContentSizeChange={(width, height) => {
        // Whoever is told may scroll to a new place at once, which must be there by then.
        flushSync(() => setContentWidth(width))
        onContentSizeChange?.(width, height)
      }}
    >
      {children}
      {places.map((left) => (
        <View
          key={left}
          pointerEvents="none"
          style={{position: 'absolute', left, width: 1, height: 1, scrollSnapAlign: 'start'} as ViewStyle}
        />
      ))}
    </ScrollView>
  )
}
