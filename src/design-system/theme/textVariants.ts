/*
 * Lists the looks of text by name, each with its face, size and spacing.
 */
import {fontFaces, type FontFace} from './fonts'

/**
 * Without a line height the key is left out altogether, as for `hero`, rather than set to
 * undefined.
 */
const variant = (face: FontFace, fontSize: number, lineHeight?: number) => ({
  fontFamily: fontFaces[face],
  fontSize,
  ...(lineHeight && {lineHeight}),
  letterSpacing: 0,
})

export const textVariants = {
  hero: variant('black', 26),
  h1: variant('bold', 20, 26),
  h2: variant('bold', 16, 21),
  h3: variant('bold', 14, 19),
  book: {fontFamily: fontFaces.regular, fontSize: 14, lineHeight: 21},
  body0: variant('bold', 16, 24),
  'body0-bold': variant('bold', 16, 24),
  'body0-book': variant('regular', 16, 24),
  body1: variant('bold', 14, 19),
  'body1-bold': variant('bold', 14, 19),
  'body1-book': variant('regular', 14, 19),
  body2: variant('bold', 12, 16),
  'body2-bold': variant('bold', 12, 16),
  'body2-book': variant('regular', 12, 16),
  tiny: variant('regular', 10, 16),
  'tiny-bold': variant('bold', 10, 16),
} as const

/**
 * Taken from the keys, so a new entry above is at once an allowed variant.
 */
export type TextVariant = keyof typeof textVariants
