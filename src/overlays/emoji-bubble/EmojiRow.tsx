import {useEffect, useRef, type Ref, type RefObject} from 'react'
import {Animated, Platform, Pressable, StyleSheet, View} from 'react-native'
import {moveFocusInto, recoverFocus, returnFocus} from '../focus/moveFocus'
import {emojis} from './emojis'

type SmileButtonProps = {
  ref?: Ref<View>
  emoji: string
  /** How far the emoji has popped up, 0 to 1. */
  pop: Animated.Value
  onPress: () => void
}

/** Keeps its size while the emoji pops up or away. */
const SmileButton = ({ref, emoji, pop, onPress}: SmileButtonProps) => (
  <Pressable
    ref={ref}
    accessibilityRole="button"
    accessibilityLabel={`React with ${emoji}`}
    style={styles.button}
    onPress={onPress}
  >
    <Animated.Text
      allowFontScaling={false}
      style={[styles.smilie, {opacity: pop, transform: [{scale: pop}]}]}
    >
      {emoji}
    </Animated.Text>
  </Pressable>
)

type EmojiRowProps = {
  /** The element that the reaction is for. */
  target: RefObject<View | null>
  pops: Animated.Value[]
  onPick: (emoji: string) => void
}

export const EmojiRow = ({target, pops, onPick}: EmojiRowProps) => {
  const first = useRef<View>(null)
  // The bubble is drawn far from its target: a keyboard or a screen reader wouldn't find it.
  useEffect(() => {
    const opener = target.current
    moveFocusInto(first.current)
    return () => {
      recoverFocus(opener)
      // The chosen emoji may have taken the opener's place.
      returnFocus()
    }
  }, [target])

  return (
    <View style={styles.row}>
      {emojis.map((emoji, index) => (
        <SmileButton
          key={emoji}
          ref={index === 0 ? first : undefined}
          emoji={emoji}
          pop={pops[index]}
          onPress={() => onPick(emoji)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingVertical: 5, paddingHorizontal: 15},
  button: {maxHeight: 35, maxWidth: 40, justifyContent: 'center'},
  smilie: {fontSize: Platform.OS === 'android' ? 27 : 30, paddingHorizontal: 2},
})
