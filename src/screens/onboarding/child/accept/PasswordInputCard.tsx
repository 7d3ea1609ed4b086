/*
 * Asks an invited child for a new password, typed twice, and passes it on to the sign-up's shared
 * data.
 */
import {PageCard} from '@/components/PageCard'
import {NewPasswordFields} from '@/components/password/NewPasswordFields'
import {SubmitButton} from '@/components/SubmitButton'
import {PasswordInputValidationSchema} from '@/components/validations/PasswordInputValidationSchema'
import {Form, useForm} from '@/core/form/Form'
import type {AcceptStepProps} from './acceptInviteFormData'
import {useConfirmLeaving} from './useConfirmLeaving'

export const PasswordInputCard = ({isPageShowing, addToFormData, goToNextPage}: AcceptStepProps) => {
  useConfirmLeaving(isPageShowing)
  const form = useForm({
    initialValues: {password: '', passwordconfirm: ''},
    schema: PasswordInputValidationSchema,
    validateOnMount: true,
    onSubmit: (passwords) => {
      // Both fields are stored and nothing is sent from here; the VQL terms step later picks
      // password alone for its request.
      addToFormData(passwords)
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard>
        <NewPasswordFields />
        <SubmitButton mt={30} label="Next" />
      </PageCard>
    </Form>
  )
}
