/*
 * Takes the child's email address twice and checks that it is free before moving on. Submitting
 * the form does not change the page: it starts the check for a taken address, and the button's
 * onDone then calls goOn, which stores the values and advances. The form and the check refer to
 * each other, so their order in the component matters.
 */
import {useRef} from 'react'
import type {TextInput} from 'react-native'
import {object, ref, string} from 'yup'
import {ZuntoInput, type ZuntoInputProps} from '@/components/fields/ZuntoInput'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useEmailTakenValidation} from '@/core/hooks/useEmailTakenValidation'
import type {InviteStepProps} from './inviteChildFormData'

const INVALID = 'Please enter a valid email address.'
const DIFFERENT = 'The emails do not match. Please check and enter your email address again.'

/**
 * The second address must equal the first exactly, capitals included. Two empty fields do match
 * each other, so it is required that turns down an empty confirmation, with the same message.
 */
const EmailInputValidationSchema = object({
  email: string().required(INVALID).email(INVALID),
  confirmEmail: string()
    .oneOf([ref('email')], DIFFERENT)
    .required(DIFFERENT),
})

/**
 * Shared by both inputs and spread first, so a prop written after it wins. The submit behaviour
 * keeps the keyboard up while the focus moves from one field to the other.
 */
const field: Partial<ZuntoInputProps> = {
  autoCapitalize: 'none',
  autoComplete: 'email',
  autoCorrect: false,
  inputMode: 'email',
  spellCheck: false,
  trimWhiteSpace: true,
  returnKeyType: 'next',
  submitBehavior: 'submit',
  style: {marginBottom: 30},
}

export const EmailInputCard = ({addToFormData, goToNextPage}: InviteStepProps) => {
  const confirmation = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {email: '', confirmEmail: ''},
    schema: EmailInputValidationSchema,
    validateOnMount: true,
    // check is declared further down, which works because this callback runs on submit, after the
    // render has assigned it.
    onSubmit: () => check.handleEmailValidation(),
  })
  const email = useFormState(form, ({values}) => values.email)
  const check = useEmailTakenValidation(email)

  const goOn = () => {
    // This runs after the check and not inside the submit, so the form is validated once more; if
    // that fails, the page stays.
    if (!form.validate()) return
    // Reads the form's present state, not values captured by an earlier render.
    addToFormData(form.getState().values)
    goToNextPage()
  }

  return (
    <Form form={form}>
      <PageCard>
        <ZuntoInput
          {...field}
          name="email"
          label="Email"
          placeholder="Enter your child's email"
          onSubmitEditing={() => confirmation.current?.focus()}
        />
        <ZuntoInput
          {...field}
          name="confirmEmail"
          label="Confirm Email"
          placeholder="Re-enter your child's email"
          textInputRef={confirmation}
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton label="Next" request={check} onDone={goOn} />
      </PageCard>
    </Form>
  )
}
