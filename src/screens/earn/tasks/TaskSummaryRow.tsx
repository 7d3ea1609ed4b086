import type {ReactNode} from 'react'
import {Box} from '@/design-system/components/Box'
import {Image, type PictureSource} from '@/design-system/components/Image'

/** A picture, and what it stands for. */
export const TaskSummaryRow = ({icon, content}: {icon?: PictureSource; content: ReactNode}) => (
  <Box flexDirection="row" alignItems="center" width="100%" mb={20}>
    <Box width={50} height={50} mr={20}>
      {icon ? <Image source={icon} width={50} height={50} /> : null}
    </Box>
    <Box flex={1}>{content}</Box>
  </Box>
)
