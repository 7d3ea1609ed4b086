import {ScrollView as PlainScrollView, StyleSheet, type ScrollViewProps} from 'react-native'
import {KeyboardAwareScroll, type KeyboardAwareScrollProps} from '@/platform/keyboardAwareScroll'

/** The padded scroll views that whole screens stand in. */
export const ScrollView = ({style, ...props}: ScrollViewProps) => (
  <PlainScrollView {...props} style={[styles.padded, style]} />
)

export const KeyboardAwareScrollViewContainer = ({style, ...props}: KeyboardAwareScrollProps) => (
  <KeyboardAwareScroll {...props} style={[styles.padded, style]} />
)

const styles = StyleSheet.create({padded: {flex: 1, padding: 20}})
