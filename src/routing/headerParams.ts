import type {ReactElement} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

/** The route parameters through which a screen shapes the shared stack header. */
export interface HeaderParams {
  /** Absent or empty: the route's name, spelled apart. One space: no title. */
  headerTitle?: string
  showHeaderTitleContent?: boolean
  showWalletContent?: boolean
  /** The back element; shown unless false. */
  showTitlePrimaryElement?: boolean
  titlePrimaryElementOnPress?: () => void
  /** The close element; hidden unless true. */
  showTitleSecondaryElement?: boolean
  titleSecondaryElementOnPress?: () => void
  titleSecondaryElementComponent?: ReactElement
  /** The screen can't be left just now: neither element is shown. */
  isHeld?: boolean
  showHeaderTitle?: boolean
  useTitleTransition?: boolean
  headerContainerStyle?: StyleProp<ViewStyle>
}
