/*
 * Draws expo-blur's view from a radius in pixels, handing style and children through.
 */
import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {BlurView} from 'expo-blur'

interface BlurProps {
  /** The radius in pixels, up to 20. */
  amount?: number
  tint?: 'light' | 'dark' | 'default' | 'regular'
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * The default radius of 10 becomes 50, and 20 becomes 100, the top of expo-blur's scale.
 */
const INTENSITY_PER_PIXEL = 5

export function Blur({amount = 10, tint = 'default', ...others}: BlurProps) {
  return <BlurView {...others} intensity={amount * INTENSITY_PER_PIXEL} tint={tint} />
}
