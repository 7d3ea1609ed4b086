import {useState} from 'react'
import {Animated, PanResponder} from 'react-native'
import {animate} from '@/platform/interactions'
import {BottomSheetOpenState} from './BottomSheetContext'
import {springTo} from './springTo'

type SnapPoint = BottomSheetOpenState.FULLY_OPEN | BottomSheetOpenState.PEEKING

const {FULLY_OPEN, PEEKING} = BottomSheetOpenState
const FLING_VELOCITY = 0.5
const TOUCH_SLOP = 5

const nearestSnapPoint = (position: number, velocity: number): SnapPoint => {
  if (Math.abs(velocity) > FLING_VELOCITY) return velocity > 0 ? PEEKING : FULLY_OPEN
  return position < 0.5 ? FULLY_OPEN : PEEKING
}

/**
 * Moves the sheet's position between its two snap points, by a finger or on request.
 * The position is the snap point's own number: 0 fully open, 1 peeking.
 */
export const useSheetDrag = (getTravel: () => number, onSettled: (point: SnapPoint) => void) =>
  useState(() => {
    const position = new Animated.Value(PEEKING)
    let current: number = PEEKING
    let start = 0
    let hasDragged = false

    position.addListener(({value}) => (current = value))

    const snapTo = (point: SnapPoint) =>
      animate(springTo(position, point), ({finished}) => finished && onSettled(point))
    const dragged = (distance: number) => Math.max(0, Math.min(1, start + distance / getTravel()))
    const settle = (distance: number, velocity: number) => {
      snapTo(nearestSnapPoint(dragged(distance), velocity))
      setTimeout(() => (hasDragged = false))
    }

    const {panHandlers} = PanResponder.create({
      onMoveShouldSetPanResponder: (_event, {dx, dy}) =>
        Math.abs(dy) > TOUCH_SLOP && Math.abs(dy) > Math.abs(dx),
      onPanResponderGrant: () => {
        hasDragged = true
        position.stopAnimation()
        start = current
      },
      onPanResponderMove: (_event, {dy}) => position.setValue(dragged(dy)),
      onPanResponderRelease: (_event, {dy, vy}) => settle(dy, vy),
      onPanResponderTerminate: (_event, {dy}) => settle(dy, 0),
    })
    /** A browser takes the end of a drag for a press of what lies beneath, right after it. */
    const unlessDragged = (press: () => void) => () => {
      if (!hasDragged) press()
    }
    return {position, panHandlers, snapTo, unlessDragged}
  })[0]
