/*
 * Draws a picture in a square Box whose sides are both `size`, whatever width or height the caller
 * passes. While loading, the picture isn't mounted and the Box itself becomes a disc in the
 * skeleton colour.
 */
import {useIsSkeletonLoading} from '../skeleton/SkeletonArea'
import {Box, type BoxProps} from './Box'
import {Image, type PictureSource} from './Image'
import {pictureRole} from './pictureRole'

interface IconProps extends Omit<BoxProps, 'children'> {
  source: PictureSource
  size: number
}

/** A small square picture. */
export const Icon = ({source, size, ...box}: IconProps) => {
  const isLoading = useIsSkeletonLoading()
  return (
    <Box
      {...pictureRole(box.accessibilityLabel)}
      {...box}
      width={size}
      height={size}
      {...(isLoading && {backgroundColor: 'skeleton', borderRadius: size})}
    >
      {isLoading ? null : <Image source={source} width="100%" height="100%" />}
    </Box>
  )
}
