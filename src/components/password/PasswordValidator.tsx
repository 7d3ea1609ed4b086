/*
 * Checks a password against the list in `passwordValidations` and draws a row for each rule. The
 * same validators serve twice: taken together they give the verdict for `onValidation`, and one by
 * one they colour the rows.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'
import {metrics} from '@/design-system/theme/metrics'
import {passwordValidations} from '@/core/form/passwordValidations'
import {useSpokenRule} from '@/design-system/components/useSpokenRule'

interface PasswordValidatorProps {
  password?: string
  onValidation?: (isValid: boolean) => void
}

/** The rules of a new password; each turns green once it is met. */
export const PasswordValidator = ({password, onValidation}: PasswordValidatorProps) => {
  // An undefined password is invalid without asking the validators. The rows below still call them
  // with it, so a validator must accept undefined.
  const isValid = password !== undefined && passwordValidations.every(({validator}) => validator(password))
  // Reads the latest `isValid` and `onValidation` without making them dependencies of the effect,
  // which also reports once on mounting.
  const report = useEffectEvent(() => onValidation?.(isValid))
  // The screen hears of every change of the password, not of its own redraws.
  useEffect(() => report(), [password])

  return (
    <View>
      <Text variant="body2" my={10}>
        Passwords must have:
      </Text>
      {passwordValidations.map(({key, label, validator}) => (
        <Rule key={key} label={label} isMet={validator(password)} />
      ))}
    </View>
  )
}

const Rule = ({label, isMet}: {label: string; isMet: boolean}) => {
  // Starts at 0 even for a rule that is already met, so its circle turns green just after
  // mounting.
  const [met] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(met, {toValue: isMet ? 1 : 0, duration: 250, useNativeDriver: false}).start()
  }, [isMet, met])
  // Blends a starting colour into green: at 0.5 the fill is halfway from white and the border
  // halfway from black.
  const between = (from: string) => met.interpolate({inputRange: [0, 1], outputRange: [from, colors.green]})

  return (
    <View style={styles.rule} {...useSpokenRule(label, isMet)}>
      <Animated.View
        style={[styles.circle, {backgroundColor: between(colors.white), borderColor: between(colors.black)}]}
      />
      <Text variant="body2" lineHeight={metrics.isAndroid ? 12 : undefined}>
        {label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  rule: {flexDirection: 'row', alignItems: 'center', paddingVertical: 2},
  circle: {width: 10, height: 10, borderRadius: 5, borderWidth: 1, marginRight: 5},
})
