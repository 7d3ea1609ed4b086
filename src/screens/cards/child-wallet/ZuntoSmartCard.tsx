/*
 * Draws the child's card with two faces and turns it over when toggleFlipCardAnimation changes.
 * Both faces stay mounted, one on top of the other, and a single animated angle drives them half a
 * turn apart. A press just calls onPress; whether the card turns is up to the owner of the flag.
 * The details come from the store and reach the back while the app is active.
 */
import {type ViewProps, Animated, StyleSheet, type ViewStyle} from 'react-native'
import {useEffect, useState} from 'react'
import {HelpPopover} from '@/components/help/HelpPopover'
import {BackgroundCard} from '@/components/payment-card/BackgroundCard'
import {useCardSize} from '@/components/payment-card/cardSize'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {useSpokenChange} from '@/design-system/components/useSpokenChange'
import {metrics} from '@/design-system/theme/metrics'
import {useIsAppActive} from '@/platform/appState/useIsAppActive'
import {useNativeDriver} from '@/platform/nativeDriver'
import {Pressable} from '@/platform/pressable'
import {getCurrentUserCard, isCurrentUserCardLocked} from '@/store/cards/selectors'
import type {CardDetails} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {lockedLook} from '../statusLooks'

/**
 * The details are partial because the back is also rendered without any: number and name then fall
 * back to empty strings, expiry date and CVV to nothing.
 */
interface BackCardProps extends ViewProps, Partial<CardDetails> {
  /**
   * Changes the spoken label alone. It neither turns the card nor takes the details off it.
   */
  visible: boolean
}

/**
 * The label is drawn even without a value, and minHeight keeps the empty value's line open, so the
 * labels don't move when the details arrive.
 */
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
const BackCard = ({cardId = '', cardholderName = '', expiryDate, cvv, visible, ...card}: BackCardProps) => {
  // The width also sets the size of the number, measured against 345: a card 276 wide gives a
  // scale of 0.8 and a font size of 15.2 instead of 19. Wider cards stay at 1.
  const {width, height} = useCardSize()
  // On a small phone the groups of the number would run into each other.
  const scale = Math.min(1, width / 345)
  // The number is cut into groups of up to four characters, so 16 digits make four groups and a
  // leftover makes a shorter last one. While the back is turned away its label asks for the
  // password; once it shows, the label is undefined and doesn't stand in for the content.
  return (
    <BackgroundCard accessibilityLabel={visible ? undefined : 'Enter password to see card details'} {...card}>
      <Box position="absolute" top={height / 2 - 20} bottom={0} width="100%" px={30}>
        {cardId ? (
          <Box flexDirection="row" justifyContent="space-between">
            {cardId.match(/.{1,4}/g)?.map((group, index) => (
              <Text key={index} fontFamily="regular" fontSize={19 * scale} letterSpacing={3.38 * scale}>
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
}

interface FrontCardProps extends ViewProps {
  /**
   * Missing or empty, it leaves out the four dots too, so they never stand there without digits.
   */
  lastFourDigits?: string
  cardLocked?: boolean
}

/** The card's face: the last digits of its number, and a padlock while it can't be used. */
const FrontCard = ({lastFourDigits, cardLocked = false, ...card}: FrontCardProps) => {
  const {width, height} = useCardSize()
  // Grows with the card: 89 on a card 345 wide, which puts the padlock 128 from the left, at (345
  // - 89) / 2.
  const lockSize = (89 / 345) * width
  return (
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
          source={lockedLook.seal}
          position="absolute"
          width={lockSize}
          height={lockSize}
          left={(width - lockSize) / 2}
          top={(height - lockSize) / 2}
        />
      ) : null}
    </BackgroundCard>
  )
}

/**
 * Damping is far above the critical value, 2 × √(200 × 0.5) = 20, so the card comes to rest
 * without swinging past its end, although overshootClamping is off.
 */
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
  // Made once by the lazy initializer. A new value on a later render would lose the angle that the
  // card has reached.
  const [angle] = useState(() => new Animated.Value(0))
  // Both faces follow this one value. If the flag changes during a turn, the new spring sets out
  // from the angle reached so far, not from an end.
  useEffect(() => {
    Animated.spring(angle, {...SPRING, toValue: isFlipped ? 180 : 0}).start()
  }, [isFlipped, angle])
  // Maps the shared angle of 0 to 180 onto a face's own half turn, beginning at `from`.
  const turned = (from: number) => ({
    transform: [
      // Without it a card only grows narrow; with it the near edge comes forward.
      {perspective: 1200},
      {rotateY: angle.interpolate({inputRange: [0, 180], outputRange: [`${from}deg`, `${from + 180}deg`]})},
    ],
  })
  // At rest the front is at 0° and the back at 180°, facing away. Halfway they stand at 90° and
  // 270°, both edge-on, and at the end at 180° and 360°. The hidden back faces in the styles make
  // the change at that halfway point.
  return {front: turned(0), back: turned(180)}
}

interface ZuntoSmartCardProps {
  /**
   * Runs for a press anywhere on the card, whichever face shows; the help button lies outside the
   * Pressable.
   */
  onPress: () => void
  /** The back shows, with the details. */
  toggleFlipCardAnimation: boolean
}

/** The child's own card. It turns over to show its details. */
export const ZuntoSmartCard = ({onPress, toggleFlipCardAnimation}: ZuntoSmartCardProps) => {
  // Without a card in the store both are undefined, and the faces are drawn blank. When
  // lastFourDigits is missing, the front takes the last four characters of the card's number
  // instead.
  const {cardDetails, lastFourDigits} = useAppSelector(getCurrentUserCard) ?? {}
  const isLocked = useAppSelector(isCurrentUserCardLocked)
  // While this is false the back gets no details, even when it is turned to the front: spreading
  // false adds no props. They return once the app is active again.
  const isInFront = useIsAppActive()
  const {front, back} = useFlip(toggleFlipCardAnimation)
  // A turning card is something to look at, so the change is also put into words for a screen
  // reader.
  useSpokenChange(`Card details are ${toggleFlipCardAnimation ? 'shown' : 'hidden'}`)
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

/**
 * The front stays in the layout and gives the card its height; the back lies over it and takes up
 * no room. Without the hidden back faces, each side would show through mirrored when turned away.
 */
const styles = StyleSheet.create({
  face: {width: '100%', alignItems: 'center', backfaceVisibility: 'hidden'} as ViewStyle,
  over: {position: 'absolute', top: 0},
})
