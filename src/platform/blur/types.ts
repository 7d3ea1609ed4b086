import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export interface BlurProps {
  /** 0 to 100. */
  amount?: number
  tint?: 'light' | 'dark' | 'default' | 'regular'
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
