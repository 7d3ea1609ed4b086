import {Platform} from 'react-native'
import {noOutline} from '@/design-system/style/noOutline'

/** A browser draws a ring around the field that has the focus; an underlined one thickens its line instead. */
export const focusLine = (isFocused: boolean) =>
  Platform.OS === 'web' ? {...noOutline, boxShadow: isFocused ? '0 1px 0 0' : undefined} : null
