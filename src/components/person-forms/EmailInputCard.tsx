/*
 * Renders a form page with an email field and a confirmation field, and passes both values to the
 * surrounding flow. Submitting the form doesn't turn the page by itself: it starts the check made
 * by `useEmailTakenValidation`, which is given the email as it stands in the form. The button gets
 * that check as its request and `goOn` as its completion callback, and `goOn` is what stores the
 * values and moves on.
 */
import {useRef} from 'react'
import type {TextInput} from 'react-native'
import {object, ref, string} from 'yup'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useEmailTakenValidation} from '../validations/useEmailTakenValidation'
import {ZuntoInput, type ZuntoInputProps} from '../fields/ZuntoInput'
import type {IFormFlowComponentProps} from '../form-flow/types'
import {PageCard} from '../PageCard'
import {SubmitButton} from '../SubmitButton'

const INVALID = 'Please enter a valid email address.'
const DIFFERENT = 'The emails do not match. Please check and enter your email address again.'

/** An empty field is as wrong as a mistyped one, unless there are words for it. */
const EmailInputValidationSchema = (missing?: string) =>
  object({
    email: string()
      .required(missing ?? INVALID)
      .email(INVALID),
    confirmEmail: string()
      .oneOf([ref('email')], DIFFERENT)
      .required(missing ?? DIFFERENT),
  })

const typing = {
  autoCapitalize: 'none',
  autoCorrect: false,
  inputMode: 'email',
  spellCheck: false,
  trimWhiteSpace: true,
  returnKeyType: 'next',
  submitBehavior: 'submit',
} as const

type Page = Pick<
  IFormFlowComponentProps<{email: string; confirmEmail: string}>,
  'addToFormData' | 'goToNextPage'
>

interface EmailInputCardProps extends Page {
  email: Partial<ZuntoInputProps>
  confirmEmail: Partial<ZuntoInputProps>
  /** Shown under a field that was left empty. */
  missing?: string
}

/** Asks twice for an address that has no account yet. */
export const EmailInputCard = ({addToFormData, goToNextPage, missing, ...fields}: EmailInputCardProps) => {
  const confirmation = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {email: '', confirmEmail: ''},
    schema: EmailInputValidationSchema(missing),
    validateOnMount: true,
    // `check` is declared further down, which works because this arrow reads it on submission and
    // not while rendering. The order can't be turned round: `check` needs the email, and the email
    // comes from `form`.
    onSubmit: () => check.handleEmailValidation(),
  })
  const email = useFormState(form, ({values}) => values.email)
  const check = useEmailTakenValidation(email)

  const goOn = () => {
    // The values are read from the form at this moment, not from when the check began, so they
    // have to pass the schema again before they are stored.
    if (!form.validate()) return
    addToFormData(form.getState().values)
    goToNextPage()
  }

  return (
    <Form form={form}>
      <PageCard gap={30}>
        <ZuntoInput
          {...typing}
          name={form.name('email')}
          label="Email"
          onSubmitEditing={() => confirmation.current?.focus()}
          {...fields.email}
        />
        <ZuntoInput
          {...typing}
          name={form.name('confirmEmail')}
          textInputRef={confirmation}
          onSubmitEditing={() => void form.submit()}
          {...fields.confirmEmail}
        />
        <SubmitButton label="Next" request={check} onDone={goOn} holdsPage={false} />
      </PageCard>
    </Form>
  )
}
