/*
 * Draws an icon that copies a given value when pressed. `useCopy` supplies both the press handler
 * and the ref, which has to sit on the touchable because the confirming bubble belongs to this
 * button.
 */
import type {ImageStyle, StyleProp} from 'react-native'
import {Image} from '@/design-system/components/Image'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {useCopy} from '@/overlays/message-bubble/useCopy'

interface CopyButtonProps extends Omit<TouchableBoxProps, 'children' | 'onPress'> {
  value: string
  /** Confirms the copy in a bubble that closes by itself. */
  message?: string
  /**
   * Goes to the icon; a `style` among the other props goes to the touchable around it.
   */
  imageStyle?: StyleProp<ImageStyle>
}

export const CopyButton = ({value, message, imageStyle, ...press}: CopyButtonProps) => {
  const {button, copy} = useCopy(value, message, 'top-center')
  // The remaining props come last, so a caller can replace the label "Copy" with a more telling
  // one.
  return (
    <TouchableBox ref={button} accessibilityLabel="Copy" onPress={copy} {...press}>
      <Image source="copy" width={50} height={50} style={imageStyle} />
    </TouchableBox>
  )
}
