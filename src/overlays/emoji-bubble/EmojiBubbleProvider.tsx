import {useRef, useState, type PropsWithChildren} from 'react'
import {Animated} from 'react-native'
import {animate} from '@/platform/interactions'
import {useMessageBubble} from '../message-bubble/MessageBubbleContext'
import {useNativeDriver} from '@/platform/nativeDriver'
import {EmojiBubbleContext, type EmojiBubbleRequest} from './EmojiBubbleContext'
import {EmojiRow} from './EmojiRow'
import {emojis} from './emojis'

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
