import type {Animated, GestureResponderEvent} from 'react-native'

export interface Interactions {
  /** Runs the task when no animation and no touch is under way. */
  runAfterInteractions(task: () => void): {cancel: () => void}
  /** Reports something that later tasks shall wait for. Returns its end. */
  beginInteraction(): () => void
  /**
   * Starts an animation that later tasks wait for. Looping ones, and what only tells something beside the screen, are
   * started by their own `start`.
   */
  animate(animation: Animated.CompositeAnimation, done?: Animated.EndCallback): void
}

/** Spread over the view that holds the whole application, so that touches are known. */
export interface TouchReporters {
  onTouchStart?: (event: GestureResponderEvent) => void
  onTouchEnd?: (event: GestureResponderEvent) => void
  onTouchCancel?: (event: GestureResponderEvent) => void
}
