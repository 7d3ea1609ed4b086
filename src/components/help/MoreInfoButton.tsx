import type {Ref} from 'react'
import type {StyleProp, View, ViewStyle} from 'react-native'
import {Image} from '@/design-system/components/Image'
import {TouchableBox} from '@/design-system/components/TouchableBox'

interface MoreInfoButtonProps {
  /** What it tells more of, for screen readers. */
  about: string
  size?: number
  onPress: () => void
  style?: StyleProp<ViewStyle>
  /** A bubble can point at the button. */
  ref?: Ref<View>
}

export const MoreInfoButton = ({about, size = 50, onPress, style, ref}: MoreInfoButtonProps) => (
  <TouchableBox
    ref={ref}
    accessibilityRole="button"
    accessibilityLabel="More information"
    accessibilityHint={about}
    onPress={onPress}
    style={style}
  >
    <Image source="moreInfo" width={size} height={size} />
  </TouchableBox>
)
