/*
 * Draws the bubble's box with its message or component, and tells the owner of a touch inside it.
 * The box reports its layout through onLayout and gets the height back as a prop, which the pill
 * shape needs.
 */
import {StyleSheet, View, type ViewProps} from 'react-native'
import {Text} from '@/design-system/components/Text'
import {theme} from '@/design-system/theme/theme'
import type {BubbleAnchor} from './MessageBubbleContext'
import type {ShownBubble} from './useBubble'

type BubbleProps = ShownBubble & {
  /**
   * The height last reported by onLayout; it matters only when rounded is set.
   */
  height: number
  onLayout: ViewProps['onLayout']
  onTouchContent: () => void
}

/** The corner that points at the target. */
const squareCorner: Record<BubbleAnchor, object> = {
  'top-left': {borderBottomLeftRadius: 0},
  'top-right': {borderBottomRightRadius: 0},
  'top-center': {},
  'bottom-left': {borderTopLeftRadius: 0},
  'bottom-right': {borderTopRightRadius: 0},
}

export const Bubble = ({
  anchor,
  component,
  message,
  rounded,
  messageBackgroundColor = 'white',
  height,
  onLayout,
  onTouchContent,
}: BubbleProps) => {
  // A pill takes half its height as radius, 45 for a height of 90, and has no square corner.
  // Coming last in the style list, this overrides the radius of 10.
  const corners = rounded ? {borderRadius: height / 2} : squareCorner[anchor]
  const backgroundColor = theme.colors[messageBackgroundColor]
  return (
    <View
      style={[styles.bubble, !component && styles.padded, {backgroundColor}, corners]}
      onLayout={onLayout}
    >
      <View
        style={styles.content}
        onStartShouldSetResponderCapture={() => {
          // Capture runs before the children are asked, so even a touch that a button inside takes
          // is reported. Returning false leaves the touch to that button.
          onTouchContent()
          return false
        }}
        // What isn't pressed in here presses nothing beneath.
        onStartShouldSetResponder={() => true}
      >
        {component ?? (
          <Text variant="body2-book" fontSize={anchor === 'top-center' ? 14 : 12} color="black">
            {message}
          </Text>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    borderRadius: 10,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
  },
  padded: {padding: 20},
  content: {flexShrink: 1},
})
