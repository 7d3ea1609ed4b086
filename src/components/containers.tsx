import {ScrollView as PlainScrollView, StyleSheet, type ScrollViewProps} from 'react-native'
import {KeyboardAwareScroll, type KeyboardAwareScrollProps} from '@/platform/keyboardAwareScroll'

/** The padded scroll views that whole screens stand in. */
export const ScrollView = ({style, contentContainerStyle, ...props}: ScrollViewProps) => (
  <PlainScrollView
    {...props}
    style={[styles.page, style]}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  />
)

export const KeyboardAwareScrollViewContainer = ({
  style,
  contentContainerStyle,
  ...props
}: KeyboardAwareScrollProps) => (
  <KeyboardAwareScroll
    {...props}
    style={[styles.page, style]}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  />
)

const styles = StyleSheet.create({
  page: {flex: 1},
  // Not around the content: a phone wouldn't scroll to what the padding pushes down.
  content: {padding: 20},
})
