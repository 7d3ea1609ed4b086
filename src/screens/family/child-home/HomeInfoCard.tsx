import type {ReactNode} from 'react'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Box} from '@/design-system/components/Box'
import {Icon} from '@/design-system/components/Icon'
import type {ImageName} from '@/design-system/components/Image'
import {metrics} from '@/design-system/theme/metrics'

/** As high as a full card, so that nothing below moves when its content comes. */
export const HEIGHT = 220
const PADDING = metrics.screenWidth < 360 ? 10 : 20

/** Half a row: a picture and what it stands for. */
export const HomeInfoCard = ({image, children}: {image: ImageName; children: ReactNode}) => (
  <Box width="50%" p={10}>
    <ZuntoCard
      flexGrow={1}
      minHeight={HEIGHT}
      justifyContent="center"
      alignItems="center"
      py={30}
      px={PADDING}
    >
      <Icon source={image} size={50} />
      {children}
    </ZuntoCard>
  </Box>
)
