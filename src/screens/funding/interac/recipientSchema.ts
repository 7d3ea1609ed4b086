import {object, string} from 'yup'
import {phoneDigits} from '@/core/format/phone'
import type {InteracRecipient} from '@/store/interac/types'

export const AddFundsInteracRecipientValidationSchema = (recipients: Record<string, InteracRecipient>) => {
  const isNew = (field: 'name' | 'nickName' | 'email') => (value?: string) =>
    !value || !Object.values(recipients).some((recipient) => recipient[field] === value)

  return object({
    name: string()
      .trim()
      .required('Required')
      .test('new', 'Another recipient with this name already exists.', isNew('name')),
    nickName: string()
      .trim()
      .test('new', 'Another recipient with this nickname already exists.', isNew('nickName')),
    email: string()
      .trim()
      .email('Please enter a valid email address')
      .test(
        'contact',
        'Email or phone number is required',
        (email, {parent}) => !!email || !!parent.mobilePhoneNumber,
      )
      .test('new', 'Another recipient with this email already exists.', isNew('email')),
    mobilePhoneNumber: string()
      .test('contact', 'Phone number or email is required', (mobile, {parent}) => !!mobile || !!parent.email)
      .test('digits', 'Phone number not valid', (mobile) => !mobile || phoneDigits(mobile).length === 10),
    notificationType: string()
      .oneOf(['SMS', 'EMAIL', ''])
      .test('choice', 'Required', (type, {parent}) => !!type || !parent.email || !parent.mobilePhoneNumber),
  })
}
