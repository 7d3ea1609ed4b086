import {BlurView} from 'expo-blur'
import type {BlurProps} from './types'

export type {BlurProps} from './types'

const INTENSITY_PER_PIXEL = 5

export function Blur({amount = 10, tint = 'default', ...others}: BlurProps) {
  return <BlurView {...others} intensity={amount * INTENSITY_PER_PIXEL} tint={tint} />
}
