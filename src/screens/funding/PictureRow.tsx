/*
 * Lays out a picture at the left with text taking up the rest of the row.
 */
import type {ReactNode} from 'react'
import {Box} from '@/design-system/components/Box'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'

/** One line of what is about to happen, beside its picture. */
export const PictureRow = ({
  picture,
  size,
  children,
}: {
  picture: ImageName
  /**
   * Serves as both width and height; when left out, neither prop is passed on to the image.
   */
  size?: number
  children: ReactNode
}) => (
  <Box flexDirection="row" alignItems="center" mt={30}>
    <Image source={picture} mr={10} {...(size && {width: size, height: size})} />
    <Text variant="body1-book" lineHeight={21} flex={1}>
      {children}
    </Text>
  </Box>
)
