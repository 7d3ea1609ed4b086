import {StyleSheet, Animated} from 'react-native'
import {useEffect, useEffectEvent, useState} from 'react'
import {passwordValidations} from '@/core/form/passwordValidations'
import {useSpokenRule} from '@/design-system/components/useSpokenRule'
import {interpolateAnimation} from '@/design-system/animation'
import {AnimatedBox, Box, type AnimatedBoxProps, type BoxProps} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'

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

interface PasswordValidatorProps extends Omit<BoxProps, 'children'> {
  /** Absent until a password has been typed. */
  password?: string
  onValidation?: (isValid: boolean) => void
}

/** The rules of a new password; each sign fills once its rule is met. */
export const PasswordValidator = ({password, onValidation, ...box}: PasswordValidatorProps) => {
  const isValid = password !== undefined && passwordValidations.every(({validator}) => validator(password))
  const report = useEffectEvent(() => onValidation?.(isValid))
  // The screen hears of every change of the password, not of its own redraws.
  useEffect(() => report(), [password])

  return (
    <Box {...box}>
      <Text fontFamily="regular" fontSize={12} lineHeight={16} mb={5}>
        Passwords must have:
      </Text>
      {passwordValidations.map(({key, label, validator}, index) => (
        <Rule
          key={key}
          label={label}
          isMet={password === undefined ? undefined : validator(password)}
          hasGap={index < passwordValidations.length - 1}
        />
      ))}
    </Box>
  )
}

interface RuleProps {
  label: string
  /** Nothing is marked before there is a password. */
  isMet?: boolean
  hasGap: boolean
}

const Rule = ({label, isMet, hasGap}: RuleProps) => {
  const [fill] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(fill, {toValue: isMet ? 1 : 0, duration: 250, useNativeDriver: false}).start()
  }, [isMet, fill])
  const sign = {
    backgroundColor: interpolateAnimation(fill, [colors.white, colors.black]),
    borderColor: colors.black,
  }
  return (
    <Box {...useSpokenRule(label, !!isMet)}>
      <PasswordValidatorItem label={label} isLast={hasGap} style={isMet === undefined ? undefined : sign} />
    </Box>
  )
}

const styles = StyleSheet.create({
  sign: {width: 10, height: 10, borderRadius: 5, borderWidth: 1},
})
