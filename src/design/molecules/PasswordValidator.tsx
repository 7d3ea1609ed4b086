/*
 * Checks a password against the shared list of rules, draws one row per rule and tells the owner
 * whether all are met. The verdict is worked out afresh on each render, while the report goes out
 * from an effect tied to the password. Each row runs its own fade between white and black.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {Animated} from 'react-native'
import {passwordValidations} from '@/components/password/passwordValidations'
import {Box, type BoxProps} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'
import {PasswordValidatorItem} from '../atoms/PasswordValidatorItem'

interface PasswordValidatorProps extends BoxProps {
  /** Absent until a password has been typed. */
  password?: string
  /**
   * Called after the first render too, with false while the password is absent.
   */
  onValidation?: (isValid: boolean) => void
}

/** The rules of a new password; each sign fills once its rule is met. */
export const PasswordValidator = ({password, onValidation, ...box}: PasswordValidatorProps) => {
  const isValid = password !== undefined && passwordValidations.every(({isMet}) => isMet(password))
  // Reads the newest verdict and callback, so a callback made anew on each render triggers no
  // report.
  const report = useEffectEvent(() => onValidation?.(isValid))
  // The screen hears of every change of the password, not of its own redraws.
  useEffect(() => report(), [password])

  return (
    <Box {...box}>
      <Text fontFamily="regular" fontSize={12} lineHeight={16} mb={5}>
        Passwords must have:
      </Text>
      {passwordValidations.map(({key, label, isMet}, index) => (
        <Rule
          key={key}
          label={label}
          isMet={isMet(password)}
          hasGap={index < passwordValidations.length - 1}
        />
      ))}
    </Box>
  )
}

/**
 * A component of its own, so that each rule keeps its own animated value.
 */
const Rule = ({label, isMet, hasGap}: {label: string; isMet: boolean; hasGap: boolean}) => {
  // Starts at 0, so a rule met from the outset still fades in from white.
  const [fill] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // The native driver can't animate a background colour.
    Animated.timing(fill, {toValue: isMet ? 1 : 0, duration: 250, useNativeDriver: false}).start()
  }, [isMet, fill])
  const backgroundColor = fill.interpolate({inputRange: [0, 1], outputRange: [colors.white, colors.black]})
  return (
    <Box accessible accessibilityLabel={`${label}, ${isMet ? 'met' : 'not met'}`}>
      <PasswordValidatorItem
        label={label}
        isLast={hasGap}
        style={{backgroundColor, borderColor: colors.black}}
      />
    </Box>
  )
}
