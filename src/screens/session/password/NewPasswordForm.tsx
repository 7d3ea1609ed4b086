/*
 * Lets the member choose a new password and has the caller save it, so that changing and resetting
 * a password share one card. A valid submit goes to `save`; a good outcome ends in `onDone`
 * through the submit button, a bad one opens a dialog whose text the caller supplies through
 * `explain`.
 */
import {PageCard} from '@/components/PageCard'
import {NewPasswordFields} from '@/components/password/NewPasswordFields'
import {SubmitButton} from '@/components/SubmitButton'
import {PasswordInputValidationSchema} from '@/components/validations/PasswordInputValidationSchema'
import {Form, useForm} from '@/core/form/Form'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {usePageModal} from '@/overlays/modal-slot/usePageModal'
import type {Outcome} from '@/store/requests/serverAction'
import type {ServerActionState} from '@/store/requests/useServerAction'

const UNKNOWN_END =
  'It isn’t known yet whether your password has changed. Please try the new one when you log in.'

interface NewPasswordFormProps {
  /**
   * The state of the very request that `save` starts; with another one the button wouldn't show
   * what is going on.
   */
  request: ServerActionState
  /**
   * Must resolve with an outcome for a failure too: a rejection would pass by the dialog below.
   */
  save: (newPassword: string) => Promise<Outcome<unknown>>
  /** What is told when it wasn't saved. */
  explain: (failure: unknown) => string
  onDone: () => void
}

/** The card on which a new password is chosen. */
export const NewPasswordForm = ({request, save, explain, onDone}: NewPasswordFormProps) => {
  const openModal = usePageModal()
  const form = useForm({
    initialValues: {password: '', passwordconfirm: ''},
    schema: PasswordInputValidationSchema,
    validateOnMount: true,
    // Only `password` is sent on; `passwordconfirm` exists for the validation.
    onSubmit: async ({password}) => {
      const outcome = await save(password)
      if (outcome.ok) return outcome
      // The props after the spread replace those of the standard content, so its title and body
      // give way to the ones given here.
      openModal({
        name: 'Uh Oh!',
        component: (
          <ErrorModal
            {...defaultErrorContent.serviceUnavailable}
            title="Uh Oh!"
            body={explain(outcome.failure)}
            button={{label: 'Try Again'}}
          />
        ),
      })
      // The failure is returned as well as shown, so whoever submitted the form learns that it
      // didn't succeed.
      return outcome
    },
  })

  return (
    <Form form={form}>
      <PageCard>
        <NewPasswordFields />
        <SubmitButton
          mt={30}
          label="Create New Password"
          request={{...request, unknownEnd: UNKNOWN_END}}
          onDone={onDone}
        />
      </PageCard>
    </Form>
  )
}
