/*
 * Shows an offer with a plus button and folds it away when its close control is pressed. Closing
 * takes two steps: the card animates its height and opacity to zero, then calls `onClose`, and the
 * parent answers by setting `isClosed`. From then on the card shows `closedMessage` in its place
 * until it is unmounted. A card that is mounted with `isClosed` already true renders nothing.
 */
import {useState} from 'react'
import {Animated, Easing, StyleSheet} from 'react-native'
import {AnimatedBox, Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {fontFaces} from '@/design-system/theme/fonts'
import {metrics} from '@/design-system/theme/metrics'
import {Pressable} from '@/platform/pressable'
import {InformationMessage} from './InformationMessage'

export interface IAddCardProps {
  title: string
  message: string
  onPress: () => void
  /** Gives the card its close control; runs when the card has collapsed. */
  onClose?: () => void
  isClosed?: boolean
  closedMessage?: string
}

/** A card that offers something new behind a plus button, and can be dismissed. */
export const AddCard = ({
  title,
  message,
  onPress,
  onClose,
  isClosed = false,
  closedMessage,
}: IAddCardProps) => {
  // Keeps `isClosed` as it was at the first render, since `useState` ignores its argument later.
  // This tells a card closed earlier from one closed just now.
  const [wasClosed] = useState(isClosed)
  // A limit, not a height: the content sets the size until the limit falls below it, so a short
  // card starts to shrink only some way into the 500 ms.
  const [maxHeight] = useState(() => new Animated.Value(metrics.screenHeight))
  const [opacity] = useState(() => new Animated.Value(1))

  if (wasClosed) return null
  // Without a `closedMessage` the message renders nothing, and only the margin of the box is left.
  if (isClosed)
    return (
      <Box m={10}>
        <InformationMessage textStyle={styles.closed}>{closedMessage}</InformationMessage>
      </Box>
    )

  const collapse = () => {
    // The native driver can't animate a layout property such as `maxHeight`.
    const timing = {toValue: 0, duration: 500, useNativeDriver: false}
    Animated.parallel([
      Animated.timing(maxHeight, {...timing, easing: Easing.inOut(Easing.ease)}),
      Animated.timing(opacity, {...timing, easing: Easing.ease}),
    ]).start(({finished}) => finished && onClose?.())
  }

  return (
    <AnimatedBox shadow="medium" overflow="hidden" style={[styles.card, {maxHeight, opacity}]}>
      {onClose ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={17}
          onPress={collapse}
          style={styles.close}
        >
          <Image source="closeIcon" width={10} height={10} />
        </Pressable>
      ) : null}
      <Text fontFamily="bold" fontSize={16} lineHeight={20} my={10} mx={20} textAlign="center">
        {title}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        hitSlop={10}
        onPress={onPress}
        style={styles.plus}
      >
        <Svg source="PlusSignBlackBackground" width={35} height={35} />
      </Pressable>
      <Text fontFamily="regular" fontSize={14} lineHeight={20} m={10} textAlign="center">
        {message}
      </Text>
    </AnimatedBox>
  )
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    padding: 20,
    marginBottom: 20,
    alignItems: 'center',
    backgroundColor: 'white',
    borderRadius: 15,
  },
  close: {position: 'absolute', top: 25, right: 25, zIndex: 1},
  plus: {marginHorizontal: 10},
  closed: {fontSize: 12, fontFamily: fontFaces.bold},
})
