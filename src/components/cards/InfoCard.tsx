import {Box} from '@/design-system/components/Box'
import {Card, type CardProps} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'

/** A dark card for what one must know before going on. */
export const InfoCard = ({children, ...card}: CardProps) => (
  <Card p={15} backgroundColor="textHighEmphasis" shadow="none" flexDirection="row" {...card}>
    <Image source="infoIconWhite" width={30} height={30} />
    <Box pl={10} pr={30} flexShrink={1}>
      {children}
    </Box>
  </Card>
)
