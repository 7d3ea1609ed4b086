import type {StyleProp, ViewStyle} from 'react-native'

export interface PageChange {
  url: string
  navigationType?: string
}

export interface WebViewProps {
  url: string
  /** Name of the page for screen readers. */
  title?: string
  style?: StyleProp<ViewStyle>
  onPageChange?: (page: PageChange) => void
}
