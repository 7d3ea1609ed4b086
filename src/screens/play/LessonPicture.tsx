import {Box, type BoxProps} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'

/** A picture of the lessons, by its address, fitted into its place; one that its authors forgot leaves it empty. */
export const LessonPicture = ({path, ...place}: BoxProps & {path?: string}) => (
  <Box {...place}>{path ? <Image source={{uri: path}} width="100%" height="100%" /> : null}</Box>
)
