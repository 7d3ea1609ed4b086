import {SuccessCard} from '@/components/cards/SuccessCard'
import {StepFlow, type Step, type StepProps} from '@/components/form-flow/StepFlow'
import type {FormData} from '@/components/form-flow/types'
import {TitleHeader} from '@/components/header/TitleHeader'
import {NewPasswordFields} from '@/components/password/NewPasswordFields'
import {SubmitButton} from '@/components/SubmitButton'
import {PasswordInputValidationSchema} from '@/components/validations/PasswordInputValidationSchema'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Form, useForm} from '@/core/form/Form'
import {popToTop} from '@/navigation/navigation'
import {useScreenParams} from '@/navigation/screen'
import {defaultErrorContent, ErrorModal} from '@/overlays/modal-contents'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useServerAction} from '@/store/requests/useServerAction'
import {resetPassword} from '@/store/session/actions'

interface Shared {
  token: string
}

const refusal = (
  <ErrorModal
    {...defaultErrorContent.serviceUnavailable}
    title="Uh Oh!"
    body={'Looks like something went wrong.\nPlease try again later.'}
    button={{label: 'Try Again'}}
  />
)

const PasswordInputCard = ({token, goToNextPage}: StepProps<FormData, Shared>) => {
  const {openModal} = useModalSlot()
  const request = useServerAction(resetPassword)
  const form = useForm({
    initialValues: {password: '', passwordconfirm: ''},
    schema: PasswordInputValidationSchema,
    validateOnMount: true,
    onSubmit: async ({password}) => {
      const outcome = await request.run({recoveryToken: token, newPassword: password})
      if (!outcome.ok) openModal({name: 'Uh Oh!', component: refusal})
      return outcome
    },
  })

  return (
    <Form form={form}>
      <ZuntoCard m={10} p={30}>
        <NewPasswordFields />
        <SubmitButton mt={30} label="Create New Password" request={request} onDone={goToNextPage} holdsFlow />
      </ZuntoCard>
    </Form>
  )
}

const ResetPasswordSuccess = () => (
  <SuccessCard
    iconSource="flagIcon"
    title="Awesome"
    paragraph="You've reset your password."
    buttonProps={{label: 'Back to Home', onPress: popToTop}}
  />
)

const steps: Step<FormData, Shared>[] = [
  {
    stepName: 'Password',
    component: PasswordInputCard,
    showSecondaryElement: false,
    backgroundImage: 'FormFlowDefault',
  },
  {stepName: 'Reset Password Success', component: ResetPasswordSuccess},
]

/** Where the mailed link leads: a new password for whoever holds its token. */
export const ResetPassword = () => {
  const {token} = useScreenParams('ResetPassword')
  return <StepFlow title="Reset Password" steps={steps} shared={{token}} Header={TitleHeader} />
}
