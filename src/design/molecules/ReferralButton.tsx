/*
 * Draws a yellow button 40 high in the corner of its container; the caller's props come last and
 * may replace its place, size and colour.
 */
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'

interface ReferralButtonProps extends Omit<TouchableBoxProps, 'children'> {
  /**
   * Both the words shown and the accessibility label.
   */
  children: string
  /**
   * Sets only the width: 156 for "primary", 116 for "secondary".
   */
  variant: 'primary' | 'secondary'
}

/** Floats at the bottom right and leads to the referral offer. */
export const ReferralButton = ({children, variant, ...press}: ReferralButtonProps) => (
  <TouchableBox
    accessibilityLabel={children}
    position="absolute"
    bottom={0}
    right={0}
    borderRadius={0}
    p={10}
    height={40}
    width={variant === 'primary' ? 156 : 116}
    backgroundColor="yellow"
    {...press}
  >
    <Text fontSize={14} fontFamily="black" textAlign="center">
      {children}
    </Text>
  </TouchableBox>
)
