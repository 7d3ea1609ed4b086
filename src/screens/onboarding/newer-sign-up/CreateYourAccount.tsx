/*
 * Takes a parent's email address and new password, and turns the page once the form is valid and
 * the address isn't reported as taken. useAccountForm joins three sources: the form's state, the
 * lookup of the address, and whether the email field has focus. Leaving that field starts the
 * lookup, whose result comes back as the field's error and as part of isReady, which opens the
 * button. Submitting hands email and password to the sign-up data before going on.
 */
import type {TFunction} from 'i18next'
import {object, ref, string} from 'yup'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {TextInput} from 'react-native'
import {passwordValidationRegex} from '@/core/form/passwordValidations'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useEmailTakenValidation} from '@/components/validations/useEmailTakenValidation'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/onboarding-kit/molecules/Button'
import {PasswordValidator} from '@/onboarding-kit/molecules/PasswordValidator'
import {ZuntoInput} from '@/onboarding-kit/organisms/ZuntoInput'
import type {SignUpStepProps} from '../sign-up/types'
import {PageTitle} from './PageTitle'

/** An address and a new password, typed twice. */
const accountSchema = (t: TFunction<['createParentAccount', 'common']>) =>
  object({
    email: string().email(t('createYourAccount.email.isEmailError')).required(t('common:required')),
    password: string().matches(passwordValidationRegex, t('createYourAccount.password.isComplexEnoughError')),
    confirmPassword: string()
      .oneOf([ref('password')], t('createYourAccount.confirmPassword.isMatching'))
      .required(t('common:required')),
  })

/**
 * Keeps the keyboard from changing what is typed: a capital or a correction put in unasked would
 * alter the address or make the two passwords differ.
 */
const asTyped = {autoCapitalize: 'none', autoCorrect: false, spellCheck: false} as const
const newPassword = {...asTyped, secureTextEntry: true, autoComplete: 'new-password'} as const

const useAccountForm = ({addToFormData, goToNextPage}: SignUpStepProps) => {
  const {t} = useTranslation(['createParentAccount', 'common'])
  const form = useForm({
    initialValues: {email: '', password: '', confirmPassword: ''},
    schema: accountSchema(t),
    validateOnMount: true,
    onSubmit: ({email, password}) => {
      // The submit key in the last field gets here without passing the disabled button, so a
      // running lookup or a taken address has to stop it here as well. The check is declared
      // further down, which works because this runs on submit, after the render.
      if (check.isLoading || check.isEmailTaken) return
      addToFormData({email, password})
      goToNextPage()
    },
  })
  const {isValid, email, password, isEmailValid} = useFormState(form, ({values, errors, ...state}) => ({
    ...values,
    isValid: state.isValid,
    isEmailValid: !errors.email,
  }))
  const check = useEmailTakenValidation(email, true)
  const [isTypingEmail, setTypingEmail] = useState(false)

  // Asked as soon as the address is left, so that nobody thinks up a password in vain; only then is it trimmed.
  const checkEmail = useEffectEvent(() => {
    // The first run comes on mount with an empty field, which the required rule makes invalid, so
    // nothing is asked then. Leaving the field at "anne@" starts no lookup either.
    if (isEmailValid) void check.handleEmailValidation()
  })
  // Typing alone doesn't run this again, as isTypingEmail is the one dependency; the effect event
  // still reads the latest validity and address when the field is left.
  useEffect(() => {
    if (!isTypingEmail) checkEmail()
  }, [isTypingEmail])

  return {
    form,
    password,
    setTypingEmail,
    isEmailTaken: check.isEmailTaken,
    isReady: isValid && !isTypingEmail && !check.isLoading && !check.isEmailTaken,
  }
}

export const CreateYourAccount = (page: SignUpStepProps) => {
  const {t} = useTranslation(['createParentAccount', 'common'])
  const {form, password, setTypingEmail, isEmailTaken, isReady} = useAccountForm(page)
  const emailField = useRef<TextInput>(null)
  const passwordField = useRef<TextInput>(null)
  const confirmationField = useRef<TextInput>(null)
  const {isPageShowing} = page

  // Whoever comes back finds all in place, and "Next" ready: it waits while the address is being typed.
  useEffect(() => {
    // Reads the state directly instead of subscribing to it, so clearing the address while the
    // page shows doesn't move the focus. Focusing sets isTypingEmail, which closes the button
    // until the field is left.
    if (isPageShowing && !form.getState().values.email) emailField.current?.focus()
  }, [isPageShowing, form])

  return (
    <Form form={form}>
      <Box p={20}>
        <PageTitle>{t('createYourAccount.title')}</PageTitle>
        <ZuntoInput
          {...asTyped}
          name={form.name('email')}
          label={t('createYourAccount.email.label')}
          disclaimer={t('createYourAccount.email.disclaimer')}
          error={isEmailTaken ? t('createYourAccount.email.isTakenError') : undefined}
          inputMode="email"
          autoComplete="email"
          trimWhiteSpace
          textInputRef={emailField}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
          onFocus={() => setTypingEmail(true)}
          onBlur={() => setTypingEmail(false)}
        />
        <ZuntoInput
          {...newPassword}
          name={form.name('password')}
          label={t('createYourAccount.password.label')}
          textInputRef={passwordField}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => confirmationField.current?.focus()}
        />
        <PasswordValidator password={password || undefined} mb={10} backgroundColor="white" />
        <ZuntoInput
          {...newPassword}
          name={form.name('confirmPassword')}
          label={t('createYourAccount.confirmPassword.label')}
          textInputRef={confirmationField}
          onSubmitEditing={() => void form.submit()}
        />
        <Button mt={20} disabled={!isReady} onPress={() => void form.submit()}>
          {t('common:next')}
        </Button>
      </Box>
    </Form>
  )
}
