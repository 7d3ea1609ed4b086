import type {ReactElement} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

/** Given to a list or scroll view as its `refreshControl`. */
export interface PullToRefreshProps {
  refreshing: boolean
  onRefresh: () => void
  tintColor?: string
  /** Name of the control that a mouse or a keyboard reaches in a browser. */
  label?: string
  /** Set by the scroll view. */
  style?: StyleProp<ViewStyle>
  children?: ReactElement
}
