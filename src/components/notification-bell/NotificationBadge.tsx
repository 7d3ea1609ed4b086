/*
 * Draws a bell with a count over it, both animated from the `count` in the shared context. Each
 * change of the count runs both effects: above zero the bell swings and the count fades in, at
 * zero the bell stands still and the badge fades out. A press first sets the shared count to zero,
 * which starts that second path, and then calls `onPress`.
 */
import {useEffect, useState} from 'react'
import {Animated, Easing, StyleSheet} from 'react-native'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {colors} from '@/design-system/theme/colors'
import {useNativeDriver} from '@/platform/nativeDriver'
import {useNotificationCountContext} from './NotificationCountContext'

const ease = {duration: 350, easing: Easing.ease, useNativeDriver}

/** Swings once for new notifications. */
const useAnimatedIconStyle = (count: number) => {
  const [swing] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // Goes back to the start before each swing. The value rests at 1 after the last one, and an
    // animation from 1 to 1 would move nothing.
    swing.setValue(0)
    if (count > 0) Animated.timing(swing, {...ease, toValue: 1}).start()
  }, [count, swing])
  // One run from 0 to 1 is a whole swing: 15° one way at 0.25, upright at 0.5, 15° the other way
  // at 0.75. Both ends are upright, so the reset from 1 to 0 doesn't show.
  const rotate = swing.interpolate({
    inputRange: [0, 0.25, 0.5, 0.75, 1],
    outputRange: ['0deg', '15deg', '0deg', '-15deg', '0deg'],
  })
  return {transform: [{rotate}]}
}

const useAnimatedCountStyle = (count: number) => {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // A change from 2 to 3 fades in afresh. At zero there is no reset, so the badge fades out from
    // the opacity it has.
    if (count > 0) opacity.setValue(0)
    Animated.timing(opacity, {...ease, toValue: count > 0 ? 1 : 0}).start()
  }, [count, opacity])
  return {opacity}
}

/** The bell, with the number of unread notifications. */
export const NotificationBadge = ({onPress}: {onPress: () => void}) => {
  const {count, setCount} = useNotificationCountContext()
  const iconStyle = useAnimatedIconStyle(count)
  const countStyle = useAnimatedCountStyle(count)

  const press = () => {
    setCount(0)
    onPress()
  }

  return (
    <TouchableBox
      accessibilityLabel="Notification"
      accessibilityHint={count > 0 ? `${count} unread` : undefined}
      onPress={press}
    >
      <Animated.View style={iconStyle}>
        <Image source="notificationIcon" width={44} height={44} />
      </Animated.View>
      <Animated.View style={[styles.count, countStyle]}>
        <Text fontFamily="bold" fontSize={11} lineHeight={18} color="white">
          {count > 0 ? count : ''}
        </Text>
      </Animated.View>
    </TouchableBox>
  )
}

const styles = StyleSheet.create({
  count: {
    position: 'absolute',
    top: 5,
    right: 5,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.errorRed,
  },
})
