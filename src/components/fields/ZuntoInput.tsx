/*
 * Ties a one-line text input to a form field, with label, error row, character counter, password
 * eye and icon around it. Typed text goes to the form, formatted first if it is an amount, and
 * comes back as the shown value. Leaving the field trims it and marks it touched, which lets the
 * form's error appear. Only focus and the revealed state of a password are kept here.
 */
import Feather from '@expo/vector-icons/Feather'
import {useState, type ReactNode, type Ref} from 'react'
import {
  Pressable,
  StyleSheet,
  type TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native'
import type {FieldName} from '@/core/form/createFormStore'
import {useFormField, useValidityReport} from '@/core/form/Form'
import {useTrimming} from '@/core/form/useTrimming'
import {Text} from '@/design-system/components/Text'
import {TextBox} from '@/design-system/components/TextBox'
import {colors} from '@/design-system/theme/colors'
import {fontFaces} from '@/design-system/theme/fonts'
import {metrics} from '@/design-system/theme/metrics'
import {useSpokenError} from '@/design-system/components/LiveRegion'
import {formatCurrencyAmount} from '../amounts/formatCurrencyAmount'
import {ZuntoInputErrorLabel} from './FieldError'
import {focusLine} from './focusLine'

/**
 * The value and its changes belong to the form, so callers can't pass them; style goes to the
 * outer view, not to the input.
 */
export interface ZuntoInputProps extends Omit<TextInputProps, 'style' | 'value' | 'onChangeText'> {
  name: FieldName
  label?: string
  style?: StyleProp<ViewStyle>
  onChangeCallback?: () => void
  onBlurCallback?: () => void
  onValidation?: (isValid: boolean) => void
  textInputRef?: Ref<TextInput>
  /**
   * Turns text and line red without a message, whatever the form says.
   */
  showErrorStyle?: boolean
  /** A message from outside the form, such as a refused password. */
  externalError?: string
  isCurrency?: boolean
  trimWhiteSpace?: boolean
  /**
   * Needs maxLength as well: "Leo" with a limit of 20 shows 3/20. It counts as JavaScript's length
   * does, so many an emoji counts as two.
   */
  showCharacterCounter?: boolean
  rightIcon?: ReactNode
}

/** The one-line text field of every form. */
export const ZuntoInput = ({
  name,
  label,
  style,
  onChangeCallback,
  onBlurCallback,
  onFocus,
  onBlur,
  onValidation,
  textInputRef,
  showErrorStyle = false,
  externalError,
  isCurrency = false,
  trimWhiteSpace = false,
  showCharacterCounter = true,
  rightIcon,
  secureTextEntry = false,
  maxLength,
  placeholder,
  ...input
}: ZuntoInputProps) => {
  const {value, error, isInvalid, isTouched, setValue, touch} = useFormField(name)
  const [isRevealed, setRevealed] = useState(false)
  const [isFocused, setFocused] = useState(false)
  useValidityReport(!isInvalid, onValidation)

  // A field without a value yet shows an empty text, which keeps the input controlled.
  const text = value ?? ''
  // The form's error waits for the touch; an external one doesn't. If both exist, the form's is
  // shown. An untouched, valid field with the external error "Wrong password" shows that at once.
  const message = (isInvalid && isTouched) || externalError ? (error ?? externalError) : undefined
  const spoken = useSpokenError(message)
  // An external error alone isn't counted here: it reddens the line, while the typed text stays
  // black.
  const isRed = (isInvalid && isTouched) || showErrorStyle

  // Formatting comes before storing, so the form and the screen hold the same text. The callback
  // runs after the change has been handed to the form.
  const change = (typed: string) => {
    setValue(isCurrency ? formatCurrencyAmount(typed) : typed)
    onChangeCallback?.()
  }

  // The returned function trims on leaving. The tests also expect the blank to be gone on a submit
  // without a blur.
  const trim = useTrimming(name, trimWhiteSpace)

  // Trimming comes before the callback, so a callback that reads the form finds the trimmed value.
  // Touching is what brings out an error that was already there.
  const leave = () => {
    setFocused(false)
    trim()
    touch()
    onBlurCallback?.()
  }

  // The order of the spreads below matters. The caller's props follow the spoken error's and can
  // replace them, but the two password settings follow the caller's and can't be switched back on.
  // What comes after those, such as value and onChangeText, is fixed here.
  return (
    <View style={style}>
      {label ? (
        <Text fontFamily="bold" fontSize={14} lineHeight={20} aria-hidden>
          {label}
        </Text>
      ) : null}
      <View>
        <TextBox
          {...spoken.field}
          {...input}
          // A browser may send what it spell-checks to its maker, and a revealed password is plain text.
          {...(secureTextEntry ? {autoCorrect: false, spellCheck: false} : null)}
          ref={textInputRef}
          accessibilityLabel={input.accessibilityLabel ?? label ?? placeholder}
          value={text}
          maxLength={maxLength}
          placeholder={placeholder}
          secureTextEntry={secureTextEntry && !isRevealed}
          onChangeText={change}
          onFocus={(event) => {
            // onFocus and onBlur are taken out of the other props so that they run here after the
            // field's own work and don't get lost.
            setFocused(true)
            onFocus?.(event)
          }}
          onBlur={(event) => {
            leave()
            onBlur?.(event)
          }}
          style={[
            styles.input,
            {fontFamily: text ? fontFaces.bold : fontFaces.regular},
            message ? styles.redLine : null,
            isRed ? styles.red : null,
            secureTextEntry || rightIcon ? styles.besideIcon : null,
            focusLine(isFocused),
          ]}
        />
        {secureTextEntry ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={isRevealed ? 'Hide password' : 'Show password'}
            onPress={() => setRevealed(!isRevealed)}
            style={[styles.right, styles.eye]}
          >
            <Feather name={isRevealed ? 'eye-off' : 'eye'} size={25} color={colors.black} />
          </Pressable>
        ) : null}
        {rightIcon ? <View style={styles.right}>{rightIcon}</View> : null}
      </View>
      <View style={styles.below}>
        {maxLength !== undefined && showCharacterCounter ? (
          <Text fontFamily="regular" fontSize={10} lineHeight={15.6} textAlign="right" mt={5} ml={5}>
            {`${text.length}/${maxLength}`}
          </Text>
        ) : null}
        <ZuntoInputErrorLabel {...spoken.region} errorMessage={message} style={styles.error} />
      </View>
    </View>
  )
}

/**
 * Later entries in the style list win, so red overrides the plain border. The 50 beside an icon is
 * what the eye takes up: 10 and 15 of padding around a size of 25. The row below is reversed, so
 * the counter, first in the tree, stands at the right and the error fills the rest.
 */
const styles = StyleSheet.create({
  input: {
    height: 30,
    width: '100%',
    marginTop: metrics.isAndroid ? 0 : 5,
    padding: 0,
    fontSize: 14,
    letterSpacing: 0,
    color: colors.black,
    borderBottomWidth: 1,
    borderColor: colors.black,
  },
  redLine: {borderColor: colors.errorRed},
  red: {color: colors.errorRed, borderColor: colors.errorRed},
  besideIcon: {paddingRight: 50},
  right: {position: 'absolute', top: 0, bottom: 0, right: 0, justifyContent: 'center'},
  eye: {paddingRight: 15, paddingLeft: 10},
  below: {flexDirection: 'row-reverse'},
  error: {flex: 1},
})
