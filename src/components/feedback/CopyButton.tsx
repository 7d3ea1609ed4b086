/*
 * Shows a copy icon that puts a given value on the clipboard when pressed. With a message it also
 * opens a bubble over the button for one second.
 */
import {useRef} from 'react'
import type {ImageStyle, StyleProp, View} from 'react-native'
import {Image} from '@/design-system/components/Image'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {useMessageBubble} from '@/overlays/message-bubble/MessageBubbleContext'
import {clipboard} from '@/platform/clipboard'

/**
 * The press belongs to the button, so callers can't pass onPress. Other touchable props are spread
 * last and may replace the defaults, such as the spoken label.
 */
interface CopyButtonProps extends Omit<TouchableBoxProps, 'children' | 'onPress'> {
  value: string
  /** Confirms the copy in a bubble that closes by itself. */
  message?: string
  imageStyle?: StyleProp<ImageStyle>
}

export const CopyButton = ({value, message, imageStyle, ...press}: CopyButtonProps) => {
  // The bubble is given this ref to know which view to stand at.
  const button = useRef<View>(null)
  const {openMessageBubble} = useMessageBubble()

  const copy = () => {
    void clipboard.setText(value)
    if (message)
      openMessageBubble({ref: button, message, anchor: 'top-center', bubbleWidth: 100, timeout: 1000})
  }

  return (
    <TouchableBox ref={button} accessibilityRole="button" accessibilityLabel="Copy" onPress={copy} {...press}>
      <Image source="copy" width={50} height={50} style={imageStyle} />
    </TouchableBox>
  )
}
