/*
 * Lays two optional things over the blank card: four dots with the last digits at the bottom left,
 * and a padlock in the middle. All other view props go to `BackgroundCard`.
 */
import type {ViewProps} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {metrics} from '@/design-system/theme/metrics'
import {BackgroundCard} from './BackgroundCard'
import {ZUNTO_CARD_HEIGHT, ZUNTO_CARD_WIDTH} from './cardSize'

interface FrontCardProps extends ViewProps {
  /**
   * Printed as given, without being cut to four characters. When it is missing or empty, the dots
   * go too.
   */
  lastFourDigits?: string
  cardLocked?: boolean
}

/**
 * Grows with the screen: 89 at a width of 354, 178 at 708. It is worked out once, when the module
 * loads.
 */
const LOCK_SIZE = (89 / 354) * metrics.screenWidth

/** The card's face: the last digits of its number, and a padlock while it can't be used. */
export const FrontCard = ({lastFourDigits, cardLocked = false, ...card}: FrontCardProps) => (
  <BackgroundCard {...card}>
    {lastFourDigits ? (
      <Box position="absolute" left={20} bottom={20} flexDirection="row" alignItems="center">
        {[0, 1, 2, 3].map((dot) => (
          <Box key={dot} width={7} height={7} borderRadius={7} mr={5} backgroundColor="black" />
        ))}
        <Text fontFamily="regular" fontSize={16} lineHeight={21}>
          {lastFourDigits}
        </Text>
      </Box>
    ) : null}
    {cardLocked ? (
      <Image
        source="cardLock"
        position="absolute"
        width={LOCK_SIZE}
        height={LOCK_SIZE}
        left={(ZUNTO_CARD_WIDTH - LOCK_SIZE) / 2}
        top={(ZUNTO_CARD_HEIGHT - LOCK_SIZE) / 2}
      />
    ) : null}
  </BackgroundCard>
)
