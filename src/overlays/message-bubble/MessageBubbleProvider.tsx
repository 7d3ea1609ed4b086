import {useRef, type PropsWithChildren} from 'react'
import {View} from 'react-native'
import {BubbleWrapper} from './BubbleWrapper'
import {MessageBubbleContext} from './MessageBubbleContext'
import {useBubble} from './useBubble'

/** Shows one speech bubble at a time; the start of any touch beside it closes it and goes on to its target. */
export const MessageBubbleProvider = ({children}: PropsWithChildren) => {
  const {container, openMessageBubble, closeMessageBubble, ...bubble} = useBubble()
  const isTouchOnContent = useRef(false)

  const watchTouch = () => {
    isTouchOnContent.current = false
    queueMicrotask(() => {
      if (!isTouchOnContent.current) closeMessageBubble()
    })
    return false
  }
  const keepOpen = () => {
    isTouchOnContent.current = true
    return true
  }

  return (
    <MessageBubbleContext value={{openMessageBubble, closeMessageBubble}}>
      <View
        ref={container}
        collapsable={false}
        style={{flex: 1}}
        onStartShouldSetResponderCapture={watchTouch}
      >
        {children}
        <BubbleWrapper {...bubble} onTouchContent={keepOpen} />
      </View>
    </MessageBubbleContext>
  )
}
