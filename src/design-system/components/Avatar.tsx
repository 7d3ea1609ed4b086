/*
 * Draws a picture inside a bordered Box that clips it to a circle, or a plain disc in the skeleton
 * colour while the area around it is loading.
 */
import {useIsSkeletonLoading} from '../skeleton/SkeletonArea'
import {Box, type BoxProps} from './Box'
import {Image, type PictureSource} from './Image'
import {pictureRole} from './pictureRole'

interface AvatarProps extends Omit<BoxProps, 'children'> {
  source: PictureSource
  size: number
}

/** A round picture of somebody. */
export const Avatar = ({source, size, ...box}: AvatarProps) => {
  // The loading colour is spread after the caller's props so that it wins over their
  // `backgroundColor`, which otherwise replaces the white.
  const isLoading = useIsSkeletonLoading()
  return (
    <Box
      backgroundColor="white"
      {...pictureRole(box.accessibilityLabel)}
      {...box}
      {...(isLoading && {backgroundColor: 'skeleton'})}
      width={size}
      height={size}
      borderRadius={size}
      borderWidth={1}
      borderColor={isLoading ? 'skeleton' : 'black'}
      overflow="hidden"
    >
      {isLoading ? null : <Image source={source} resizeMode="cover" width="100%" height="100%" />}
    </Box>
  )
}
