import {StyleSheet} from 'react-native'
import {AnimatedBox, Box, type AnimatedBoxProps} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'

interface PasswordValidatorItemProps {
  label: string
  style?: AnimatedBoxProps['style']
  /** A gap follows the row. */
  isLast?: boolean
}

/** One rule of a new password, with the sign that shows whether it is met. */
export const PasswordValidatorItem = ({label, style, isLast = false}: PasswordValidatorItemProps) => (
  <>
    <Box flexDirection="row" alignItems="center">
      <AnimatedBox style={[styles.sign, style as object]} />
      <Text fontFamily="regular" fontSize={12} lineHeight={16} ml={5}>
        {label}
      </Text>
    </Box>
    {isLast ? <Box py={2} /> : null}
  </>
)

const styles = StyleSheet.create({sign: {width: 10, height: 10, borderRadius: 5, borderWidth: 1}})
