/** The faces of the one typeface, by the names that styles give them. */
export const fontFaces = {
  regular: 'Nunito-Regular',
  bold: 'Nunito-Bold',
  black: 'Nunito-Black',
} as const

export type FontFace = keyof typeof fontFaces
