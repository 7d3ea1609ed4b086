import {useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/components/Text'
import {theme} from '@/design-system/theme/theme'
import {LiveRegion} from '../LiveRegion'
import type {BubbleAnchor} from './MessageBubbleContext'
import {placeBubble} from './placement'
import {defaultBubbleWidth, type ShownBubble} from './useBubble'

type BubbleWrapperProps = {
  bubble: ShownBubble
  isShown: boolean
  offset: Animated.Value
  opacity: Animated.Value
  onTouchContent: () => boolean
}

/** The corner that points at the target. */
const squareCorner: Record<BubbleAnchor, object> = {
  'top-left': {borderBottomLeftRadius: 0},
  'top-right': {borderBottomRightRadius: 0},
  'top-center': {},
  'bottom-left': {borderTopLeftRadius: 0},
  'bottom-right': {borderTopRightRadius: 0},
}

export const BubbleWrapper = ({bubble, isShown, offset, opacity, onTouchContent}: BubbleWrapperProps) => {
  const [measured, setMeasured] = useState({width: 0, height: 0})
  const {anchor, component, message, rounded, messageBackgroundColor = 'white'} = bubble
  const width = component ? undefined : bubble.bubbleWidth || defaultBubbleWidth
  const place = placeBubble(bubble, {height: measured.height, width: width ?? measured.width})
  const corners = rounded ? {borderRadius: measured.height / 2} : squareCorner[anchor]
  const backgroundColor = theme.colors[messageBackgroundColor]

  return (
    <LiveRegion style={StyleSheet.absoluteFill} announcement={isShown && message}>
      <Animated.View
        pointerEvents="box-none"
        style={[styles.layer, place, {width, opacity, transform: [{translateY: offset}]}]}
      >
        {isShown && (
          <View
            style={[styles.bubble, !component && styles.message, {backgroundColor}, corners]}
            onLayout={(event) => setMeasured(event.nativeEvent.layout)}
            onStartShouldSetResponder={onTouchContent}
          >
            {component ?? (
              <Text variant="body2-book" fontSize={anchor === 'top-center' ? 14 : 12}>
                {message}
              </Text>
            )}
          </View>
        )}
      </Animated.View>
    </LiveRegion>
  )
}

const styles = StyleSheet.create({
  layer: {position: 'absolute'},
  bubble: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    borderRadius: 10,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
  },
  message: {padding: 20},
})
