import {useRef} from 'react'
import type {View} from 'react-native'
import {clipboard} from '@/platform/clipboard'
import {useMessageBubble, type BubbleAnchor} from './MessageBubbleContext'

/** Puts a text on the clipboard and confirms it, if there is a message, in a bubble that closes by itself. */
export const useCopy = (value: string, message: string | undefined, anchor: BubbleAnchor) => {
  const button = useRef<View>(null)
  const {openMessageBubble} = useMessageBubble()

  const copy = async () => {
    const isCopied = await clipboard.setText(value)
    if (isCopied && message)
      openMessageBubble({ref: button, message, anchor, bubbleWidth: 100, timeout: 1000})
  }

  return {button, copy: () => void copy()}
}
