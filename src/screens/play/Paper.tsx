/*
 * Gives the padded, centred card and the picture slot that a call to play is built from; props
 * passed to the card come last and so override its defaults.
 */
import {ZuntoCard} from '@/components/ZuntoCard'
import {Box} from '@/design-system/components/Box'
import type {CardProps} from '@/design-system/components/Card'
import {Image, type PictureSource} from '@/design-system/components/Image'

/** The card that calls a child to its next trivia. */
export const Paper = (props: CardProps) => (
  <ZuntoCard shadow="small" justifyContent="center" alignItems="center" m={10} p={30} {...props} />
)

export const PaperPicture = ({source}: {source: PictureSource}) => (
  <Box width="100%" height={100} mt={20} mb={10}>
    <Image source={source} width="100%" height="100%" />
  </Box>
)
