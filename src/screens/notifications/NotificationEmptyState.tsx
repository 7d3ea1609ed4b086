import {ZuntoCard} from '@/components/ZuntoCard'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'

export const NotificationEmptyState = () => (
  <ZuntoCard p={30} alignItems="center">
    <Image source="notificationEmptyState" width={150} height={145} />
    <Text variant="h2" accessibilityRole="header" textAlign="center" mt={30}>
      No Activity Yet
    </Text>
    <Text variant="book" textAlign="center" mt={10}>
      Your notifications will appear here.
    </Text>
  </ZuntoCard>
)
