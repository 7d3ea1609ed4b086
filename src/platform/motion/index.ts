import {AccessibilityInfo} from 'react-native'
import type {Motion} from './types'

/** Calm until the system has answered, which takes it a moment. */
let isReduced = true
const listeners = new Set<() => void>()

const hear = (answer: boolean) => {
  isReduced = answer
  listeners.forEach((listener) => listener())
}
AccessibilityInfo.addEventListener('reduceMotionChanged', hear)
void AccessibilityInfo.isReduceMotionEnabled().then(hear)

export const motion: Motion = {
  isReduced: () => isReduced,
  subscribe(listener) {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
}
