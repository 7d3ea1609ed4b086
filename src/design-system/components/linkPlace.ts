import {Platform, type TextProps} from 'react-native'

/** A browser's keys reach no text by themselves. A link that leads nowhere just now is passed over. */
export const linkPlace = ({role, accessibilityRole, onPress}: TextProps) =>
  Platform.OS === 'web' && (role ?? accessibilityRole) === 'link' ? {tabIndex: onPress ? 0 : -1} : undefined
