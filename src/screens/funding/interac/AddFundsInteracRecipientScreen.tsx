/*
 * Collects a new Interac recipient, saves it on the server and goes straight on to asking that
 * person for money. The schema compares the entries with the recipients already in the store. A
 * successful save keeps the returned recipient in state, and the button's onDone uses that record
 * to prefill the request form. A refusal opens an error modal instead.
 */
import {object, string} from 'yup'
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {ModalSelectPicker} from '@/components/fields/ModalSelectPicker'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {phoneDigits, formatPhoneNumber} from '@/core/format/phone'
import {Card} from '@/design-system/components/Card'
import {reset} from '@/routing/navigation'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {useAppSelector} from '@/store/hooks'
import {createInteracRecipient} from '@/store/interac/actions'
import {interacRecipientsState} from '@/store/interac/selectors'
import type {InteracRecipient, InteracRecipientNotificationType} from '@/store/interac/types'
import {useServerAction} from '@/store/requests/useServerAction'
import {notificationTypes} from './notificationTypes'

/**
 * Email and phone stand in for each other: one is enough, and each rule reads the other field
 * through parent. With both filled in, a notification type is required as well. An email alone
 * passes with phone and type blank, while an email plus a ten-digit number fails until SMS or
 * EMAIL is set.
 */
const AddFundsInteracRecipientValidationSchema = (recipients: Record<string, InteracRecipient>) => {
  // Blank values pass, so two recipients without a nickname don't clash. The comparison is exact,
  // so "Ann" and "ann" count as different names.
  const isNew = (field: 'name' | 'nickName' | 'email') => (value?: string) =>
    !value || !Object.values(recipients).some((recipient) => recipient[field] === value)

  // The either-or test sits on both contact fields, so leaving both blank marks both. The phone is
  // judged by its digits, exactly ten of them, which lets the field hold a formatted number.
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

/**
 * Keeps the rest of the general error content and replaces only the body and the button.
 */
const NOT_SAVED = {
  ...defaultErrorContent.uhoh,
  body: "We couldn't save recipient. Please try again.",
  button: {label: 'Back'},
}

/**
 * Depends on the order of the list: SMS first, email second. Reordering it would swap the default
 * selection in the picker below.
 */
const [sms, email] = notificationTypes

/** Somebody new whom the parent can ask for money. */
export const AddFundsInteracRecipientScreen = () => {
  const recipients = useAppSelector(interacRecipientsState)
  const creation = useServerAction(createInteracRecipient)
  const openError = useErrorModal()
  // The recipient as the server returned it, undefined until a save succeeds.
  const [created, setCreated] = useState<InteracRecipient>()

  // After a save the duplicate checks get an empty list. Otherwise, once the store holds the new
  // recipient, the entries still on screen would fail as duplicates of themselves.
  const form = useForm({
    initialValues: {name: '', nickName: '', email: '', mobilePhoneNumber: '', notificationType: ''},
    schema: AddFundsInteracRecipientValidationSchema(created ? {} : recipients),
    validateOnMount: true,
    // A blank nickname or phone is sent as undefined rather than as an empty entry, and the phone
    // goes out as digits without its formatting.
    onSubmit: async (values) => {
      const outcome = await creation.run({
        name: values.name,
        email: values.email,
        nickName: values.nickName || undefined,
        mobilePhoneNumber: phoneDigits(values.mobilePhoneNumber) || undefined,
        notificationType: values.notificationType as InteracRecipientNotificationType,
      })
      if (outcome.ok) setCreated(outcome.value)
      return outcome
    },
  })
  // Together these two flags steer the notification picker. It can be used only when both contacts
  // are given. Otherwise there is nothing to choose: a phone alone defaults to SMS, anything else
  // to email.
  const hasEmail = useFormState(form, ({values}) => !!values.email)
  const hasMobile = useFormState(form, ({values}) => !!values.mobilePhoneNumber)

  // Passes the phone field through its digits: on focus they are put back bare for easy editing,
  // on blur they are formatted. Eleven digits stay bare on blur and then fail the ten-digit rule,
  // so the parent sees what to correct. If write gives undefined, the field becomes blank.
  const changeMobile = (write: (digits: string) => string | undefined) => {
    const digits = phoneDigits(form.getState().values.mobilePhoneNumber)
    form.setValue('mobilePhoneNumber', write(digits) ?? '')
  }
  // A number with too many digits stays as it is, to be put right: shortened it would be somebody else's.
  const showNumber = (digits: string) => (digits.length > 10 ? digits : formatPhoneNumber(digits))

  const askForMoney = () => {
    if (!created) return
    const {recipientId, notificationType} = created
    // Puts the landing page beneath the request form, so going back doesn't return to this
    // filled-in form and save the same person again.
    reset({name: 'AddFundsLanding'}, {name: 'AddFundsInterac', params: {recipientId, notificationType}})
  }

  return (
    <Form form={form}>
      <KeyboardAwareScroll contentContainerStyle={styles.content}>
        <Card gap={30}>
          <ZuntoInput name={form.name('name')} label="Name" placeholder="Enter name" trimWhiteSpace />
          <ZuntoInput
            name={form.name('nickName')}
            label="Nickname (Optional)"
            placeholder="Enter nickname"
            trimWhiteSpace
          />
          <ZuntoInput
            name={form.name('email')}
            label="Email"
            placeholder="Enter email"
            inputMode="email"
            autoCapitalize="none"
            spellCheck={false}
            trimWhiteSpace
          />
          <ZuntoInput
            name={form.name('mobilePhoneNumber')}
            label="Mobile (Optional)"
            placeholder="Enter mobile number"
            inputMode="tel"
            autoComplete="tel"
            autoCorrect={false}
            onFocus={() => changeMobile((digits) => digits)}
            onBlurCallback={() => changeMobile(showNumber)}
          />
          <ModalSelectPicker
            name={form.name('notificationType')}
            label="Notify Recipient By"
            placeholder="Choose notification method"
            options={notificationTypes}
            defaultSelection={hasMobile && !hasEmail ? sms : email}
            disabled={!hasEmail || !hasMobile}
          />
          <SubmitButton
            label="Save"
            request={creation}
            onDone={askForMoney}
            onRefused={() => openError(NOT_SAVED)}
          />
        </Card>
      </KeyboardAwareScroll>
    </Form>
  )
}

const styles = StyleSheet.create({
  content: {padding: 20},
})
