import type {ViewStyle} from 'react-native'
import {HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR} from '@/components/header/geometry'
import {theme} from '@/design-system/theme/theme'

/** The band behind a header's row. */
export const HeaderContainerStyle: ViewStyle = {
  height: HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR,
  backgroundColor: theme.colors.white,
  borderBottomWidth: 2,
  borderBottomColor: theme.colors.headerBorderColor,
}
