import {useState, type Ref} from 'react'
import {Animated, StyleSheet, type View} from 'react-native'
import {LiveRegion} from '../LiveRegion'
import {Bubble} from './Bubble'
import {placeBubble} from './placement'
import {defaultBubbleWidth, type ShownBubble} from './useBubble'

type BubbleWrapperProps = {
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
  const [measured, setMeasured] = useState({width: 0, height: 0})
  const width = bubble.component ? undefined : bubble.bubbleWidth || defaultBubbleWidth
  const place = placeBubble(bubble, {height: measured.height, width: width ?? measured.width})

  return (
    <LiveRegion style={StyleSheet.absoluteFill} announcement={isShown && bubble.message}>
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

const styles = StyleSheet.create({layer: {position: 'absolute'}})
