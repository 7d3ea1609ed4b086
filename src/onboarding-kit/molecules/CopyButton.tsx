/*
 * Draws an icon that copies its value when pressed. The copying and the message are left to
 * useCopy, whose ref is put on the touchable.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {analyticsService} from '@/core/analytics/analyticsService'
import {useCopy} from '@/overlays/message-bubble/useCopy'
import {SvgBox} from '../atoms/SvgBox'

interface CopyButtonProps extends Omit<TouchableBoxProps, 'children' | 'onPress'> {
  value: string
  message?: string
  imageStyle?: StyleProp<ViewStyle>
}

/** Copies what a family hands on, such as its referral code, and counts how often that happens. */
export const CopyButton = ({value, message, imageStyle, ...press}: CopyButtonProps) => {
  const {button, copy} = useCopy(value, message, 'top-right')

  const copyAndCount = () => {
    // Counted before the outcome of the copy is known, so the number is one of presses, not of
    // successful copies.
    analyticsService.trackAttribution('copy_button_pressed')
    copy()
  }

  return (
    <TouchableBox ref={button} accessibilityLabel="Copy" onPress={copyAndCount} {...press}>
      <SvgBox source="Copy" style={imageStyle} />
    </TouchableBox>
  )
}
