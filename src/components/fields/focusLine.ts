import {Platform, type TextStyle} from 'react-native'

/** A browser draws a ring around the field that has the focus; an underlined one thickens its line instead. */
export const focusLine = (isFocused: boolean) =>
  Platform.OS === 'web'
    ? ({outlineStyle: 'none', boxShadow: isFocused ? '0 1px 0 0' : undefined} as unknown as TextStyle)
    : null
