import {ScrollView as PlainScrollView, StyleSheet, type ScrollViewProps} from 'react-native'
import {Image} from '@/design-system/components/Image'
import {KeyboardAwareScroll, type KeyboardAwareScrollProps} from '@/platform/keyboardAwareScroll'
import {PopIn} from './celebration/PopIn'

export const ScrollView = ({style, ...props}: ScrollViewProps) => (
  <PlainScrollView {...props} style={[styles.padded, style]} />
)

export const KeyboardAwareScrollViewContainer = ({style, ...props}: KeyboardAwareScrollProps) => (
  <KeyboardAwareScroll {...props} style={[styles.padded, style]} />
)

/** Marks the next thing to play, at a corner of its tile. */
export const BadgeNext = () => (
  <PopIn style={styles.badge}>
    <Image source="badgeNext" width={30} height={30} accessibilityLabel="Next" />
  </PopIn>
)

const styles = StyleSheet.create({
  padded: {flex: 1, padding: 20},
  // The tile's shadow lifts it above its neighbours on Android, whatever their order.
  badge: {position: 'absolute', top: -3, right: 15, zIndex: 999, elevation: 3},
})
