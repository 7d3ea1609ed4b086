import {object, ref, string} from 'yup'
import {passwordValidationRegex} from '@/core/form/passwordValidations'

/** The rule of a new password, the empty one included. */
export const passwordValidation = string().matches(
  passwordValidationRegex,
  'Password must meet complexity requirements.',
)

/** A new password, typed twice. */
export const PasswordInputValidationSchema = object({
  password: passwordValidation,
  passwordconfirm: string()
    .oneOf([ref('password')], 'The passwords do not match. Please check and enter your password again.')
    .required('Required'),
})
