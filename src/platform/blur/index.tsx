import {BlurView} from 'expo-blur'
import type {BlurProps} from './types'

export type {BlurProps} from './types'

export function Blur({amount = 50, tint = 'default', ...others}: BlurProps) {
  return <BlurView {...others} intensity={amount} tint={tint} />
}
