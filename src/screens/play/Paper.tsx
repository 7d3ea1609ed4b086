import {ZuntoCard} from '@/components/ZuntoCard'
import {Box} from '@/design-system/components/Box'
import type {CardProps} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'

/** The card that calls a child to its next trivia. */
export const Paper = (props: CardProps) => (
  <ZuntoCard shadow="small" justifyContent="center" alignItems="center" m={10} p={30} {...props} />
)

/** A picture of the lessons, by its address; one that its authors forgot leaves its place empty. */
export const PaperPicture = ({path}: {path?: string}) => (
  <Box width="100%" height={100} mt={20} mb={10}>
    {path ? <Image source={{uri: path}} width="100%" height="100%" /> : null}
  </Box>
)
