import {useEffect, useRef, type Ref, type RefObject, useState, type PropsWithChildren} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/components/Text'
import {metrics} from '@/design-system/theme/metrics'
import {animate} from '@/platform/interactions'
import {useNativeDriver} from '@/platform/nativeDriver'
import {Pressable} from '@/platform/pressable'
import {moveFocusInto, recoverFocus, returnFocus} from '../focus/moveFocus'
import {useMessageBubble} from '../message-bubble/MessageBubbleContext'
import {EmojiBubbleContext, type EmojiBubbleRequest} from './EmojiBubbleContext'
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
    <Animated.View style={{opacity: pop, transform: [{scale: pop}]}}>
      <Text style={styles.smilie}>{emoji}</Text>
    </Animated.View>
  </Pressable>
)

type EmojiRowProps = {
  /** The element that the reaction is for. */
  target: RefObject<View | null>
  pops: Animated.Value[]
  onPick: (emoji: string) => void
}

const EmojiRow = ({target, pops, onPick}: EmojiRowProps) => {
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

const emojiAnimationConfig = {duration: 30, useNativeDriver}

export const EmojiBubbleProvider = ({children}: PropsWithChildren) => {
  const {openMessageBubble, closeMessageBubble} = useMessageBubble()
  const [pops] = useState(() => emojis.map(() => new Animated.Value(0)))
  const running = useRef<Animated.CompositeAnimation>(undefined)

  /** The emojis come up one after another, and go from the last to the first. */
  const popEmojis = (closing: boolean) =>
    new Promise<void>((resolve) => {
      const runs = pops.map((pop) =>
        Animated.timing(pop, {...emojiAnimationConfig, toValue: closing ? 0 : 1}),
      )
      running.current?.stop()
      running.current = Animated.stagger(emojiAnimationConfig.duration, closing ? runs.reverse() : runs)
      animate(running.current, () => resolve())
    })

  const openEmojiBubble = ({ref, onEmojiSelected}: EmojiBubbleRequest) => {
    let isPicked = false
    const pick = (emoji: string) => {
      // The emojis take a moment to go.
      if (isPicked) return
      isPicked = true
      onEmojiSelected(emoji)
      closeMessageBubble()
    }
    openMessageBubble({
      ref,
      anchor: 'top-left',
      rounded: true,
      component: <EmojiRow target={ref} pops={pops} onPick={pick} />,
      onShow: () => popEmojis(false),
      onDismissAsync: popEmojis,
    })
  }

  return <EmojiBubbleContext value={{openEmojiBubble}}>{children}</EmojiBubbleContext>
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingVertical: 5, paddingHorizontal: 15},
  button: {maxHeight: 35, maxWidth: 40, justifyContent: 'center'},
  smilie: {fontSize: metrics.isAndroid ? 27 : 30, paddingHorizontal: 2},
})
