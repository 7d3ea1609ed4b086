/*
 * Draws a round question mark that opens a message bubble when pressed. The circle's ref goes
 * along with the message, so that the bubble can be placed by it.
 */
import {useRef} from 'react'
import {StyleSheet, type GestureResponderEvent, type PressableProps, type View} from 'react-native'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'
import {useMessageBubble, type BubbleAnchor} from '@/overlays/message-bubble/MessageBubbleContext'
import {Pressable} from '@/platform/pressable'

export const HelpPopoverColorOptions = {yellow: 'yellow', white: 'white'} as const

/**
 * Children and style are left out because the component sets both itself.
 */
interface HelpPopoverProps extends Omit<PressableProps, 'children' | 'style'> {
  message: string
  anchor?: BubbleAnchor
  color?: keyof typeof HelpPopoverColorOptions
}

/** A question mark that explains what stands beside it. */
export const HelpPopover = ({
  message,
  anchor = 'top-left',
  color = 'white',
  onPress,
  ...press
}: HelpPopoverProps) => {
  const circle = useRef<View>(null)
  const {openMessageBubble} = useMessageBubble()
  const isWhite = color === 'white'

  const explain = (event: GestureResponderEvent) => {
    openMessageBubble({
      ref: circle,
      message,
      anchor,
      messageBackgroundColor: isWhite ? 'white' : 'zuntoYellow',
    })
    // The caller's own handler runs after the bubble has been asked for, and doesn't replace it.
    onPress?.(event)
  }

  // The order of props matters: the caller may override the label or the hit slop, but not the
  // press handler or the style, which come after the spread. The slop of 12 on each side makes the
  // circle of 20 pressable over 44.
  return (
    <Pressable
      ref={circle}
      accessibilityRole="button"
      accessibilityLabel="Help"
      hitSlop={12}
      {...press}
      onPress={explain}
      style={[styles.circle, {backgroundColor: isWhite ? colors.white40 : colors.zuntoYellow}]}
    >
      <Text fontFamily="bold" fontSize={15}>
        ?
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  circle: {width: 20, height: 20, borderRadius: 20, alignItems: 'center', justifyContent: 'center'},
})
