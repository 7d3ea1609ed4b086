/*
 * Draws the gradient natively by handing all props to expo-linear-gradient.
 */
import {LinearGradient} from 'expo-linear-gradient'
import type {GradientProps} from './types'

export type {GradientProps} from './types'

export function Gradient(props: GradientProps) {
  return <LinearGradient {...props} />
}
