/*
 * Takes the email address twice and has it looked up before the step is left. Submitting starts
 * the lookup instead of storing anything; SubmitButton gets that request together with goOn, which
 * stores the values and turns the page.
 */
import {useRef} from 'react'
import type {TextInput} from 'react-native'
import {object, ref, string} from 'yup'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useEmailTakenValidation} from '@/core/hooks/useEmailTakenValidation'
import type {SignUpStepProps} from '../sign-up/types'

const EmailInputValidationSchema = object({
  email: string().email('Please enter a valid email address.').required('Required'),
  emailconfirm: string()
    .oneOf([ref('email')], 'The emails do not match. Please check and enter your email address again.')
    .required('Required'),
})

const typing = {
  autoCapitalize: 'none',
  autoComplete: 'off',
  autoCorrect: false,
  inputMode: 'email',
  trimWhiteSpace: true,
} as const

export const EmailInputCard = ({addToFormData, goToNextPage}: SignUpStepProps) => {
  const confirmation = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {email: '', emailconfirm: ''},
    schema: EmailInputValidationSchema,
    validateOnMount: true,
    // The check is declared below because it needs the email read from this form; the closure uses
    // it on submit, after the render has set it.
    onSubmit: () => check.handleEmailValidation(),
  })
  const email = useFormState(form, ({values}) => values.email)
  const check = useEmailTakenValidation(email)

  const goOn = () => {
    // Nothing in this card locks the fields during the lookup, so they are validated again and
    // read afresh. An address that no longer matches its confirmation keeps the parent here.
    if (!form.validate()) return
    addToFormData(form.getState().values)
    goToNextPage()
  }

  return (
    <Form form={form}>
      <PageCard gap={30}>
        <ZuntoInput
          {...typing}
          name="email"
          label="Email"
          placeholder="Enter your email here"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => confirmation.current?.focus()}
        />
        <ZuntoInput
          {...typing}
          name="emailconfirm"
          label="Confirm your Email"
          placeholder="Re-enter your email here"
          textInputRef={confirmation}
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton label="Next" request={check} onDone={goOn} />
      </PageCard>
    </Form>
  )
}
