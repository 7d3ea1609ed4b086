/*
 * Places the bubble's layer beside its target and draws the bubble in it. The bubble's measured
 * layout flows back into state here, and placeBubble turns it into a position, so a new size leads
 * to a second render. The offset and opacity come from the caller, who animates them, while the
 * text is also handed to a live region for screen readers.
 */
import {StyleSheet, View, type ViewProps, Animated} from 'react-native'
import {useState, type Ref} from 'react'
import {Text} from '@/design-system/components/Text'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {theme} from '@/design-system/theme/theme'
import {LiveRegion} from '@/design-system/components/LiveRegion'
import type {BubbleAnchor} from './MessageBubbleContext'
import {placeBubble} from './placement'
import {type ShownBubble, defaultBubbleWidth} from './useBubble'

type BubbleProps = ShownBubble & {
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

const Bubble = ({
  anchor,
  component,
  message,
  rounded,
  messageBackgroundColor = 'white',
  height,
  onLayout,
  onTouchContent,
}: BubbleProps) => {
  // Either a pill or one square corner, never both: the pill's radius would otherwise leave a
  // pointed end.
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
          // Runs in the capture phase, ahead of the provider's microtask that would close the
          // bubble.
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

type BubbleWrapperProps = {
  /**
   * The provider watches the focus within this view, so it must be the layer itself.
   */
  ref: Ref<View>
  bubble: ShownBubble
  isShown: boolean
  offset: Animated.Value
  opacity: Animated.Value
  onTouchContent: () => void
}

/** The layer that slides and fades. It stays in place, empty, while no bubble shows. */
export const BubbleWrapper = ({
  ref,
  bubble,
  isShown,
  offset,
  opacity,
  onTouchContent,
}: BubbleWrapperProps) => {
  // Zero until the first layout. A bubble above a target at top 400 is first placed at 400 and,
  // once measured 90 high, at 310.
  const [measured, setMeasured] = useState({width: 0, height: 0})
  // A component sets its own width. For a message, a bubbleWidth that is absent or 0 gives the
  // default of 220.
  const width = bubble.component ? undefined : bubble.bubbleWidth || defaultBubbleWidth
  // The height is known only by measuring; the width is taken from the layout only for a
  // component.
  const size = {height: measured.height, width: width ?? measured.width}
  const place = placeBubble(bubble, size, useScreenWidth())

  return (
    <LiveRegion
      style={StyleSheet.absoluteFill}
      // What can be pressed in a bubble is read when the focus comes to it.
      aria-live={bubble.component ? 'off' : 'polite'}
      announcement={isShown && bubble.message}
    >
      <Animated.View
        ref={ref}
        pointerEvents="box-none"
        style={[styles.layer, place, {width, opacity, transform: [{translateY: offset}]}]}
      >
        {isShown && (
          <Bubble
            {...bubble}
            height={measured.height}
            onLayout={(event) => setMeasured(event.nativeEvent.layout)}
            onTouchContent={onTouchContent}
          />
        )}
      </Animated.View>
    </LiveRegion>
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
  layer: {position: 'absolute'},
})
