/*
 * Defines the text styles as multiples of one base size, so that line height and bottom margin
 * scale along with the font.
 */
import type {TextStyle} from 'react-native'

const BASE = 13

type Weight = 300 | 400 | 500 | 600

/**
 * h1 comes out with fontSize 13 * 2 = 26, lineHeight 26 * 1.167 = 30.3 and marginBottom 26 * 0.35
 * = 9.1. more is spread last and may replace any of them.
 */
const sized = (factor: number, fontWeight: Weight, lineRatio: number, more?: TextStyle): TextStyle => {
  const fontSize = BASE * factor
  return {fontSize, fontWeight, lineHeight: fontSize * lineRatio, marginBottom: fontSize * 0.35, ...more}
}

export const textVariants = {
  h1: sized(2, 600, 1.167, {letterSpacing: 3}),
  h2: sized(1.88, 600, 1.2, {letterSpacing: 2}),
  h3: sized(1.76, 600, 1.167),
  h4: sized(1.64, 500, 1.235, {letterSpacing: 0.5}),
  h5: sized(1.5, 400, 1.334, {letterSpacing: 0.5}),
  h6: sized(1.38, 500, 1.6),
  subtitle1: sized(1.26, 300, 1.3),
  subtitle2: sized(1, 500, 1.57),
  body1: sized(1.26, 400, 1.3),
  body2: sized(1.14, 300, 1.43),
  button: sized(1.14, 500, 1.75, {letterSpacing: 1.5, textTransform: 'uppercase'}),
  caption: sized(1, 400, 1.66),
  overline: sized(1, 300, 2.66, {letterSpacing: 2, textTransform: 'uppercase'}),
  link: {textDecorationLine: 'underline', textDecorationStyle: 'solid', backgroundColor: 'transparent'},
} satisfies Record<string, TextStyle>

export type TextVariant = keyof typeof textVariants
