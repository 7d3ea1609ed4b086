import type {ReactNode} from 'react'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Box} from '@/design-system/components/Box'
import {Icon} from '@/design-system/components/Icon'
import type {ImageName} from '@/design-system/components/Image'

/** Half a row: a picture and what it stands for. */
export const HomeInfoCard = ({image, children}: {image: ImageName; children: ReactNode}) => (
  <Box width="50%" p={10}>
    <ZuntoCard flexGrow={1} alignItems="center" py={30} px={20}>
      <Icon source={image} size={50} />
      {children}
    </ZuntoCard>
  </Box>
)
