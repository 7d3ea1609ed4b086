import {createContext, useContext, type ReactElement, type RefObject} from 'react'
import type {View} from 'react-native'
import type {ColorName} from '@/design-system/theme/theme'

export type BubbleAnchor = 'top-left' | 'top-right' | 'top-center' | 'bottom-left' | 'bottom-right'

export type MessageBubbleParams = {
  /** The element the bubble points at. */
  ref: RefObject<View | null>
  /** Chosen from the element's place on the screen when absent. */
  anchor?: BubbleAnchor | ''
  /** Milliseconds until the bubble hides by itself; absent or 0: it stays until a touch. */
  timeout?: number
  onShow?: () => void
  bubbleWidth?: number
  messageBackgroundColor?: ColorName
  message?: string
  /** Drawn instead of a message. */
  component?: ReactElement
  rounded?: boolean
  /** Awaited before the bubble hides. */
  onDismissAsync?: (closing: boolean) => Promise<void>
}

type MessageBubble = {
  openMessageBubble: (params: MessageBubbleParams) => void
  /** For a choice made without a touch, by a screen reader or a keyboard. */
  closeMessageBubble: () => void
}

export const MessageBubbleContext = createContext<MessageBubble>({
  openMessageBubble: () => {},
  closeMessageBubble: () => {},
})

export const useMessageBubble = () => useContext(MessageBubbleContext)
