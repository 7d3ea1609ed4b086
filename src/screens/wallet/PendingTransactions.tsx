import {ZuntoCard} from '@/components/ZuntoCard'
import {formatAmountToCurrency} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import type {CardProps} from '@/design-system/components/Card'
import {Divider} from '@/design-system/components/Divider'
import {Icon} from '@/design-system/components/Icon'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {interacStatusMap} from '@/store/interac/interacStatus'
import type {InteracLoadRequest} from '@/store/interac/types'

interface PendingTransactionsProps extends Omit<CardProps, 'children'> {
  interacLoadRequests: readonly InteracLoadRequest[]
  onPress?: (requestId: string) => void
}

/** The money that somebody was asked for and that hasn't come yet. */
export const PendingTransactions = ({interacLoadRequests, onPress, ...card}: PendingTransactionsProps) => (
  <ZuntoCard p={20} pb={10} {...card}>
    <Text variant="body1-bold" accessibilityRole="header" textAlign="center">
      PENDING TRANSACTIONS
    </Text>
    {interacLoadRequests.map(({requestId, requestAmount, interacRequestStatus}) => (
      <Box key={requestId}>
        <Divider mt={20} mb={10} />
        <TouchableBox
          accessibilityRole="button"
          flexDirection="row"
          alignItems="center"
          onPress={() => onPress?.(requestId)}
        >
          <Box width="60%">
            <Text variant="body1">Zunto Wallet Load</Text>
            <Text variant="tiny">Status: {interacStatusMap[interacRequestStatus]?.title}</Text>
          </Box>
          <Text variant="body1" flex={1} textAlign="right">
            {formatAmountToCurrency(requestAmount)}
          </Text>
          <Icon source="right" size={35} />
        </TouchableBox>
      </Box>
    ))}
  </ZuntoCard>
)
