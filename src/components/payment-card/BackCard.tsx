import type {ViewProps} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import type {CardDetails} from '@/store/cards/types'
import {BackgroundCard} from './BackgroundCard'
import {ZUNTO_CARD_HEIGHT, ZUNTO_CARD_WIDTH} from './cardSize'

interface BackCardProps extends ViewProps, Partial<CardDetails> {
  visible: boolean
}

/** On a small phone the groups of the number would run into each other. */
const SCALE = Math.min(1, ZUNTO_CARD_WIDTH / 345)

const Detail = ({label, value}: {label: string; value?: string}) => (
  <Box mr={30}>
    {/* A phone would cut off the figures' tops without the padding. */}
    <Text fontFamily="bold" fontSize={13} lineHeight={13} minHeight={14} pt={1} mt={-1}>
      {value}
    </Text>
    <Text fontFamily="bold" fontSize={10} lineHeight={13}>
      {label}
    </Text>
  </Box>
)

/** The card's back, with all that one needs to pay online. */
export const BackCard = ({
  cardId = '',
  cardholderName = '',
  expiryDate,
  cvv,
  visible,
  ...card
}: BackCardProps) => (
  <BackgroundCard accessibilityLabel={visible ? undefined : 'Enter password to see card details'} {...card}>
    <Box position="absolute" top={ZUNTO_CARD_HEIGHT / 2 - 20} bottom={0} width="100%" px={30}>
      {cardId ? (
        <Box flexDirection="row" justifyContent="space-between">
          {cardId.match(/.{1,4}/g)?.map((group, index) => (
            <Text key={index} fontFamily="regular" fontSize={19 * SCALE} letterSpacing={3.38 * SCALE}>
              {group}
            </Text>
          ))}
        </Box>
      ) : null}
      <Text fontFamily="bold" fontSize={15} letterSpacing={0.81} my={15} numberOfLines={1}>
        {cardholderName.toLocaleUpperCase()}
      </Text>
      <Box flexDirection="row">
        <Detail label="EXPIRES" value={expiryDate} />
        <Detail label="CVV" value={cvv} />
      </Box>
    </Box>
  </BackgroundCard>
)
