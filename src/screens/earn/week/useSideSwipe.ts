import {useLayoutEffect, useState} from 'react'
import {
  PanResponder,
  type GestureResponderEvent,
  type PanResponderGestureState,
  type ViewStyle,
} from 'react-native'

const SMALLEST_SWIPE = 50
const TOUCH_SLOP = 12

type Side = 'left' | 'right'

/** A mouse that is dragged presses what lies beneath, and has arrows to press. */
const isMouse = ({nativeEvent}: GestureResponderEvent) =>
  !!(nativeEvent as {type?: string}).type?.startsWith('mouse')

const isSideways = (event: GestureResponderEvent, {dx, dy}: PanResponderGestureState) =>
  Math.abs(dx) > TOUCH_SLOP && Math.abs(dx) > 2 * Math.abs(dy) && !isMouse(event)

const createSwipe = () => {
  let heard = (_: Side) => {}
  const {panHandlers} = PanResponder.create({
    onMoveShouldSetPanResponderCapture: isSideways,
    onPanResponderRelease: (_, {dx}) => {
      if (Math.abs(dx) >= SMALLEST_SWIPE) heard(dx < 0 ? 'left' : 'right')
    },
  })
  return {
    panHandlers,
    listen: (onSwipe: typeof heard) => {
      heard = onSwipe
    },
  }
}

/** Else a browser takes the swipe for one through its history. */
const style = {touchAction: 'pan-y'} as ViewStyle

/** For a view over which a finger may be swiped to one side; a row beneath isn't pressed by that. */
export const useSideSwipe = (onSwipe: (to: Side) => void) => {
  const [{panHandlers, listen}] = useState(createSwipe)
  useLayoutEffect(() => listen(onSwipe), [listen, onSwipe])
  return {...panHandlers, style}
}
