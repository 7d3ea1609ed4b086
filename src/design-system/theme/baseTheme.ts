/*
 * Joins the older kit's palette, font faces and sizes into one constant theme. Its colours are
 * looked up by name, and the application's theme spreads its own over them.
 */
import {fontFaces} from './fonts'
import {metrics} from './metrics'

/**
 * A name that `designColors` has too, such as `grey`, takes its value from there in the joined
 * theme; one found only here, such as `yellow`, keeps this value. `as const` keeps the values as
 * literal types.
 */
export const colors = {
  black: '#000000',
  white: '#ffffff',
  grey: '#f3f3f3',
  lightGrey: '#ededed',
  errorRed: '#e02020',
  textDisabled: 'rgba(0, 0, 0, 0.38)',
  skeleton: '#ededed',
  transparent: 'transparent',
  borderColor: '#8E8E8E',
  progressBarEmptySpace: '#ededed',
  /** The main button's, in both kits. */
  buttonPrimary: '#000000',
  buttonDisabledText: '#767676',
  buttonSecondaryDisabled: '#cfcfcf',
  childActionDisabled: '#9b9b9b',
  headerBorderColor: '#ededed',
  yellow: '#feda4a',
  green: '#ccff33',
  blue: '#13d1fb',
  yellowLight: '#fff0b3',
  yellowLightest: '#fff9e3',
  yellowDark: '#c79f0a',
  greenLightest: '#f7ffe0',
  greenLight: '#e6ff99',
  greenDark: '#567300',
  pink: '#FF007A',
  pinkLightest: '#ffe5f1',
  pinkLight: '#ff99ca',
  pinkDark: '#b30056',
  turquoise: '#13d1fb',
  turquoiseLightest: '#e4f9ff',
  turquoiseLight: '#a1edfd',
  turquoiseDark: '#0b84a0',
  greyLight: '#e3e3e3',
  greyLightest: '#f8f8f8',
  greyDark: '#5c5c5c',
} as const

/** The older kit's theme; the application's theme is laid over it. */
export const baseTheme = {colors, fonts: fontFaces, metrics} as const
