import {useEffect, useEffectEvent, useRef, type PropsWithChildren} from 'react'
import {View} from 'react-native'
import {followFocusOut} from '../focus/moveFocus'
import {BubbleWrapper} from './BubbleWrapper'
import {MessageBubbleContext} from './MessageBubbleContext'
import {useBubble} from './useBubble'

/** Shows one speech bubble at a time; any touch or key that goes on beside it closes it, and still does its work. */
export const MessageBubbleProvider = ({children}: PropsWithChildren) => {
  const {container, openMessageBubble, closeMessageBubble, ...bubble} = useBubble()
  const layer = useRef<View>(null)
  const isTouchOnContent = useRef(false)

  const close = useEffectEvent(() => void closeMessageBubble())
  useEffect(() => {
    if (bubble.isShown) return followFocusOut(layer.current, () => close())
  }, [bubble.isShown])

  const watchTouch = () => {
    isTouchOnContent.current = false
    queueMicrotask(() => {
      if (!isTouchOnContent.current) closeMessageBubble()
    })
    return false
  }
  const keepOpen = () => {
    isTouchOnContent.current = true
  }

  /** The page would scroll away from below the bubble. React Native's types don't know a mouse's wheel. */
  const mouse = {onWheel: closeMessageBubble}

  return (
    <MessageBubbleContext value={{openMessageBubble, closeMessageBubble}}>
      <View
        ref={container}
        collapsable={false}
        style={{flex: 1}}
        {...mouse}
        onStartShouldSetResponderCapture={watchTouch}
      >
        {children}
        <BubbleWrapper ref={layer} {...bubble} onTouchContent={keepOpen} />
      </View>
    </MessageBubbleContext>
  )
}
