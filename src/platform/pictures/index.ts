import type {ImageSourcePropType} from 'react-native'

/** A phone picks the file for its screen's density by itself. */
export const atScreenDensity = <Name extends string>(
  pictures: Record<Name, ImageSourcePropType>,
): Record<Name, ImageSourcePropType> => pictures

/** A phone has all of them. */
export const keepAtHand = (_pictures: () => ImageSourcePropType[]) => {}
