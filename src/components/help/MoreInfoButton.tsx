import type {Ref} from 'react'
import type {StyleProp, View, ViewStyle} from 'react-native'
import {Image} from '@/design-system/components/Image'
import {TouchableBox} from '@/design-system/components/TouchableBox'

interface MoreInfoButtonProps {
  size?: number
  onPress: () => void
  style?: StyleProp<ViewStyle>
  /** A bubble can point at the button. */
  ref?: Ref<View>
}

export const MoreInfoButton = ({size = 50, onPress, style, ref}: MoreInfoButtonProps) => (
  <TouchableBox
    ref={ref}
    accessibilityRole="button"
    accessibilityLabel="More information"
    onPress={onPress}
    style={style}
  >
    <Image source="moreInfo" width={size} height={size} />
  </TouchableBox>
)
