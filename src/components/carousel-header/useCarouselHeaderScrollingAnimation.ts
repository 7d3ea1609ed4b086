import {useEffect, useRef} from 'react'
import type {Animated, NativeScrollEvent, NativeSyntheticEvent} from 'react-native'
import {collapseHeader, expandHeader} from './interpolatedValues'

type Phase = 'expanded' | 'collapsing' | 'collapsed' | 'expanding'

/** After an expansion the list returns to the top; that scrolling must not collapse the header again. */
const GUARD = 350

/** Collapses the header at the first scroll down; only a press on it expands it again. */
export const useCarouselHeaderScrollingAnimation = (progress: Animated.Value) => {
  const phase = useRef<Phase>('expanded')
  const lastOffset = useRef(0)
  const onExpanded = useRef(() => {})
  const guard = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => () => clearTimeout(guard.current), [])

  const getScrollViewOffset = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = event.nativeEvent.contentOffset.y
    const isDown = offset > 0 && offset > lastOffset.current
    lastOffset.current = offset
    if (!isDown || phase.current !== 'expanded') return
    phase.current = 'collapsing'
    collapseHeader(progress, () => {
      phase.current = 'collapsed'
    })
  }

  const expandCarouselHeader = () => {
    if (phase.current === 'expanding') return
    phase.current = 'expanding'
    expandHeader(progress, () => {
      onExpanded.current()
      guard.current = setTimeout(() => {
        phase.current = 'expanded'
      }, GUARD)
    })
  }

  /** A screen says on every drawing how it brings its list back to the top. */
  const useExpandCarouselHeader = (callback: () => void) => {
    useEffect(() => {
      onExpanded.current = callback
    })
  }

  return {getScrollViewOffset, expandCarouselHeader, useExpandCarouselHeader}
}
