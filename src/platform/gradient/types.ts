import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

interface GradientPoint {
  x: number
  y: number
}

export interface GradientProps {
  colors: readonly [string, string, ...string[]]
  /** Where each colour stands, 0 to 1; evenly spread when left out. */
  locations?: readonly [number, number, ...number[]]
  /** Fractions of the view's size; from the top to the bottom when left out. */
  start?: GradientPoint
  end?: GradientPoint
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
