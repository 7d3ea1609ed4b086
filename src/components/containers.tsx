import {ScrollView as PlainScrollView, StyleSheet, type ScrollViewProps} from 'react-native'
import {Image, type ImageProps} from '@/design-system/components/Image'
import {KeyboardAwareScroll, type KeyboardAwareScrollProps} from '@/platform/keyboardAwareScroll'

export const ScrollView = ({style, ...props}: ScrollViewProps) => (
  <PlainScrollView {...props} style={[styles.padded, style]} />
)

export const KeyboardAwareScrollViewContainer = ({style, ...props}: KeyboardAwareScrollProps) => (
  <KeyboardAwareScroll {...props} style={[styles.padded, style]} />
)

/** Marks the next thing to play, at a corner of its tile. */
export const BadgeNext = ({style, ...picture}: ImageProps) => (
  <Image width={30} height={30} {...picture} style={[styles.badge, style]} />
)

const styles = StyleSheet.create({
  padded: {flex: 1, padding: 20},
  badge: {position: 'absolute', top: -3, right: 15, zIndex: 999},
})
