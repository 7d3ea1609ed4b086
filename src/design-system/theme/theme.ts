import {baseTheme} from './baseTheme'
import {textVariants} from './textVariants'

export const designColors = {
  black: '#000000',
  black10: 'rgba(0, 0, 0, 0.1)',
  black20: 'rgba(0, 0, 0, 0.2)',
  black30: 'rgba(0, 0, 0, 0.3)',
  black63: 'rgba(0, 0, 0, 0.63)',
  black70: 'rgba(0, 0, 0, 0.70)',
  zuntoYellow: '#feda4a',
  zuntoBlue: '#13d1fb',
  zuntoGreen: '#ccff33',
  zuntoGreenShadow: '#abd62a',
  zuntoHotPink: '#FF007A',
  childPurple: '#6c4cc4',
  errorRed: '#e02020',
  childMaroon: '#db5c54',
  childGreen: '#06c042',
  childPink: '#e35ae3',
  childBlue: '#3b89da',
  confirmGreen: '#00a943',
  correctGreen: 'rgb(0, 123, 97)',
  incorrectPurple: 'rgb(158, 51, 152)',
  textHighEmphasis: '#000000',
  textHighEmphasis87: 'rgba(0, 0, 0, 0.87)',
  textMediumEmphasis: 'rgba(0, 0, 0, 0.6)',
  textDisabled: 'rgba(0, 0, 0, 0.38)',
  white: '#ffffff',
  grey: '#f3f3f3',
  lightGrey: '#ededed',
  mediumGrey: '#CFCFCF',
  darkGrey: '#8E8E8E',
  textGrey: '#7f7f7f',
  skeleton: '#ededed',
  shadow: 'rgba(0, 0, 0, 0.16)',
  transparent: 'transparent',
  grey70: 'rgba(180, 180, 180, 0.7)',
} as const

const shadow = (width: number, height: number, radius: number, elevation: number) => ({
  shadowOffset: {width, height},
  shadowRadius: radius,
  shadowColor: designColors.shadow,
  shadowOpacity: 1,
  elevation,
})

const shadows = {
  none: {shadowOffset: {width: 0, height: 0}, shadowRadius: 0, shadowOpacity: 0, elevation: 0},
  small: shadow(0, 1, 1, 1),
  medium: shadow(0, 1, 2, 2),
  large: shadow(1, 2, 4, 2),
  xLarge: shadow(3, 4, 4, 4),
} as const

/** What every styled view of both kits reads: the older kit's theme with the design system's laid over it. */
export const theme = {
  ...baseTheme,
  colors: {...baseTheme.colors, ...designColors},
  textVariants,
  shadows,
  // No steps: a view's spacings and radii are pixels.
  space: [0],
  radii: [0],
} as const

export type ColorName = keyof typeof theme.colors
export type ShadowName = keyof typeof shadows
/** A colour of the theme by its name, or any other colour as it is written. */
export type Color = ColorName | (string & {})
