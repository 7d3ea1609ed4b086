/*
 * Draws a round question mark that opens a bubble with an explanation when pressed. The bubble
 * itself is drawn elsewhere: this component only hands its message, anchor and target to the
 * context.
 */
import {useRef} from 'react'
import type {GestureResponderEvent, View} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {useMessageBubble, type BubbleAnchor} from '@/overlays/message-bubble/MessageBubbleContext'

interface HelpBubbleProps extends Omit<TouchableBoxProps, 'children'> {
  message: string
  /** Chosen by the place on the screen when empty. */
  anchor?: BubbleAnchor | ''
}

export const HelpBubble = ({message, anchor = '', onPress, ...press}: HelpBubbleProps) => {
  // Set on the outer box, not on the button. The box is 50 high and the button 20, which leaves 15
  // above and below it.
  const target = useRef<View>(null)
  const {openMessageBubble} = useMessageBubble()
  const explain = (event: GestureResponderEvent) => {
    openMessageBubble({ref: target, message, anchor, messageBackgroundColor: 'lightGrey'})
    // The caller's handler runs after the bubble has been asked for and doesn't replace it.
    onPress?.(event)
  }
  return (
    <Box ref={target} height={50} justifyContent="center">
      <TouchableBox
        accessibilityLabel="Help"
        hitSlop={12}
        width={20}
        height={20}
        borderRadius={20}
        backgroundColor="lightGrey"
        alignItems="center"
        justifyContent="center"
        {...press}
        onPress={explain}
      >
        <Text fontSize={15} fontFamily="bold" color="black" textAlign="center">
          ?
        </Text>
      </TouchableBox>
    </Box>
  )
}
