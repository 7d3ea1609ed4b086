/*
 * Holds the styles of a two-themed button and picks among them by theme and disabled state, once
 * for the container and once for the label. It draws nothing itself: the results are meant for a
 * style property.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {baseTheme} from '@/onboarding-kit/theme/baseTheme'
import {colors} from '../theme/colors'
import {fontFaces} from '../theme/fonts'

export type ButtonTheme = 'primary' | 'secondary'

/**
 * Two palettes meet below: this one comes from the onboarding kit, `colors` from the design
 * system. A change to one of them reaches only some of the entries.
 */
const base = baseTheme.colors

export const buttonStyles = StyleSheet.create({
  container: {display: 'flex', alignSelf: 'stretch', minHeight: 48, borderWidth: 2, borderRadius: 24},
  innerContainer: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  icon: {marginRight: 5},
  label: {fontFamily: fontFaces.bold, fontSize: 14, margin: 10, textAlign: 'center', flexShrink: 1},
  primary: {borderColor: colors.black, backgroundColor: colors.black},
  secondary: {borderColor: base.black, backgroundColor: base.white},
  disabledPrimary: {borderColor: base.lightGrey, backgroundColor: base.lightGrey},
  disabledSecondary: {borderColor: base.buttonSecondaryDisabled, backgroundColor: base.white},
  primaryText: {color: colors.white},
  secondaryText: {color: colors.black},
  disabledText: {color: base.buttonDisabledText},
})

interface ContainerInput {
  theme: ButtonTheme
  propStyle?: StyleProp<ViewStyle>
  disabled?: boolean
}

/**
 * The list is read from left to right, so the disabled colours replace the theme's, and
 * `propStyle` has the last word. When not disabled, the third entry is false or undefined, which a
 * style list skips.
 */
export const setOldButtonContainerStyle = ({
  theme,
  propStyle,
  disabled,
}: ContainerInput): StyleProp<ViewStyle> => [
  buttonStyles.container,
  buttonStyles[theme],
  disabled && (theme === 'primary' ? buttonStyles.disabledPrimary : buttonStyles.disabledSecondary),
  propStyle,
]

/**
 * Gives a single style, not a list; a disabled label looks the same in both themes.
 */
export const setOldButtonTextStyle = ({theme, disabled}: Omit<ContainerInput, 'propStyle'>) => {
  if (disabled) return buttonStyles.disabledText
  return theme === 'secondary' ? buttonStyles.secondaryText : buttonStyles.primaryText
}
