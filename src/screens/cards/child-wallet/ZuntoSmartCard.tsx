import {useEffect, useState} from 'react'
import {Animated, StyleSheet, type ViewStyle} from 'react-native'
import {HelpPopover} from '@/components/help/HelpPopover'
import {BackCard} from '@/components/payment-card/BackCard'
import {FrontCard} from '@/components/payment-card/FrontCard'
import {Box} from '@/design-system/components/Box'
import {metrics} from '@/design-system/theme/metrics'
import {useIsAppActive} from '@/platform/appState/useIsAppActive'
import {useNativeDriver} from '@/platform/nativeDriver'
import {Pressable} from '@/platform/pressable'
import {getCurrentUserCard, isCurrentUserCardLocked} from '@/store/cards/selectors'
import {useAppSelector} from '@/store/hooks'

const SPRING = {
  stiffness: 200,
  mass: 0.5,
  damping: 100,
  overshootClamping: false,
  restSpeedThreshold: 0.001,
  restDisplacementThreshold: 0.001,
  useNativeDriver,
}

const HELP = 'Click the Card Details button to see card information for online purchases.'
const WALLET_HELP = `Add the Smart Card to your Apple Wallet to make purchases in store. ${HELP}`

/** Turns the card as far as `isFlipped` says. */
const useFlip = (isFlipped: boolean) => {
  const [angle] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.spring(angle, {...SPRING, toValue: isFlipped ? 180 : 0}).start()
  }, [isFlipped, angle])
  const turned = (from: number) => ({
    transform: [
      // Without it a card only grows narrow; with it the near edge comes forward.
      {perspective: 1200},
      {rotateY: angle.interpolate({inputRange: [0, 180], outputRange: [`${from}deg`, `${from + 180}deg`]})},
    ],
  })
  return {front: turned(0), back: turned(180)}
}

interface ZuntoSmartCardProps {
  onPress: () => void
  /** The back shows, with the details. */
  toggleFlipCardAnimation: boolean
}

/** The child's own card. It turns over to show its details. */
export const ZuntoSmartCard = ({onPress, toggleFlipCardAnimation}: ZuntoSmartCardProps) => {
  const {cardDetails, lastFourDigits} = useAppSelector(getCurrentUserCard) ?? {}
  const isLocked = useAppSelector(isCurrentUserCardLocked)
  const isInFront = useIsAppActive()
  const {front, back} = useFlip(toggleFlipCardAnimation)
  return (
    <Box>
      <Pressable accessibilityRole="button" onPress={onPress}>
        <Animated.View aria-hidden={toggleFlipCardAnimation} style={[styles.face, front]}>
          <FrontCard lastFourDigits={lastFourDigits || cardDetails?.cardId.slice(-4)} cardLocked={isLocked} />
        </Animated.View>
        <Animated.View style={[styles.face, styles.over, back]}>
          <BackCard {...(isInFront && cardDetails)} visible={toggleFlipCardAnimation} />
        </Animated.View>
      </Pressable>
      <Box position="absolute" top={15} right={15}>
        <HelpPopover anchor="bottom-right" message={metrics.isAndroid ? HELP : WALLET_HELP} />
      </Box>
    </Box>
  )
}

const styles = StyleSheet.create({
  face: {width: '100%', alignItems: 'center', backfaceVisibility: 'hidden'} as ViewStyle,
  over: {position: 'absolute', top: 0},
})
