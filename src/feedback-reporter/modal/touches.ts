/*
 * Passes a touched view and its position to the reporter; at an Android pixel ratio of 3, x 10
 * becomes 30.
 */
import {PixelRatio, Platform} from 'react-native'
import {feedbackReporter} from '@/platform/feedbackReporter'

/** Android counts in physical pixels. */
const SCALE = Platform.OS === 'android' ? PixelRatio.get() : 1

export const recordTouch = (view: unknown, x: number, y: number) =>
  feedbackReporter.captureRef(view, {x: x * SCALE, y: y * SCALE})
