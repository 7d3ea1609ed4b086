import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export interface BlurProps {
  /** The radius in pixels, up to 20. */
  amount?: number
  tint?: 'light' | 'dark' | 'default' | 'regular'
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
