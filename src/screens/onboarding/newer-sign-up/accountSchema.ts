import {object, ref, string} from 'yup'
import {passwordValidationRegex} from '@/components/password/passwordValidations'
import type {Lookup} from '@/core/texts/keys'

/** An address and a new password, typed twice. */
export const accountSchema = (t: Lookup<'createParentAccount'>) =>
  object({
    email: string().email(t('createYourAccount.email.isEmailError')).required(t('common:required')),
    password: string().matches(passwordValidationRegex, t('createYourAccount.password.isComplexEnoughError')),
    confirmPassword: string()
      .oneOf([ref('password')], t('createYourAccount.confirmPassword.isMatching'))
      .required(t('common:required')),
  })
