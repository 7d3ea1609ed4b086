import type {FontFace} from '@/design-system/theme/fonts'

/** The faces by the names and the numbers that the older kit's callers give. */
export const weightFaces = {
  regular: 'regular',
  bold: 'bold',
  black: 'black',
  '400': 'regular',
  '700': 'bold',
  '900': 'black',
} as const satisfies Record<string, FontFace>

export type Weight = keyof typeof weightFaces
