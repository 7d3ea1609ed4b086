/*
 * Turns all touches together into one interaction: the first finger begins it, and it ends when
 * `touches`, the fingers still down, is empty.
 */
import type {GestureResponderEvent} from 'react-native'
import {beginInteraction} from './queue'
import type {TouchReporters} from './types'

let endTouch: (() => void) | undefined

function report({nativeEvent}: GestureResponderEvent): void {
  if (nativeEvent.touches.length > 0) {
    endTouch ??= beginInteraction()
  } else {
    endTouch?.()
    endTouch = undefined
  }
}

export const touchReporters: TouchReporters = {
  onTouchStart: report,
  onTouchEnd: report,
  onTouchCancel: report,
}
