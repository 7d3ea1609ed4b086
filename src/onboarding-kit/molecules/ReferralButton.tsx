/*
 * Builds the referral button in two layers: an outer touchable that holds place, size and colour,
 * and a text version on top that hands all its other props down to it.
 */
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'

/** The least size: a translated label may need more. */
const LOOKS = {
  primary: {backgroundColor: 'yellow', minWidth: 156, minHeight: 40},
  secondary: {backgroundColor: 'yellow', minWidth: 116, minHeight: 40},
}

interface ReferralStyledButtonProps extends TouchableBoxProps {
  variant: keyof typeof LOOKS
}

/**
 * The order of the spreads decides who wins: the look comes after the fixed props, and the
 * caller's props come last and can replace either. `hitSlop` adds 4 above the least height of 40,
 * so a finger has 44.
 */
export const ReferralStyledButton = ({variant, ...press}: ReferralStyledButtonProps) => (
  <TouchableBox
    position="absolute"
    bottom={0}
    right={0}
    borderRadius={0}
    p={10}
    hitSlop={{top: 4}}
    {...LOOKS[variant]}
    {...press}
  />
)

interface ReferralButtonProps extends Omit<ReferralStyledButtonProps, 'children'> {
  /**
   * Only a string, because it's also the accessibility label.
   */
  children: string
}

/** Floats at the bottom right and leads to the referral offer. */
export const ReferralButton = ({children, ...press}: ReferralButtonProps) => (
  <ReferralStyledButton accessibilityLabel={children} {...press}>
    <Text fontSize={14} fontFamily="black" textAlign="center">
      {children}
    </Text>
  </ReferralStyledButton>
)
