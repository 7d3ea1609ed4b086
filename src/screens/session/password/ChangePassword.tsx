import {SuccessCard} from '@/components/cards/SuccessCard'
import {StepFlow, type Step, type StepProps} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {NewPasswordFields} from '@/components/password/NewPasswordFields'
import {SubmitButton} from '@/components/SubmitButton'
import {PasswordInputValidationSchema} from '@/components/validations/PasswordInputValidationSchema'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Form, useForm} from '@/core/form/Form'
import {navigate, resetToTabs} from '@/navigation/navigation'
import {defaultErrorContent, ErrorModal} from '@/overlays/modal-contents'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useServerAction} from '@/store/requests/useServerAction'
import {changePassword} from '@/store/session/actions'
import {CurrentPasswordInputCard, type PasswordChange} from './CurrentPasswordInputCard'

const refusal = (
  <ErrorModal
    {...defaultErrorContent.serviceUnavailable}
    title="Uh Oh!"
    body="Looks like something went wrong. We were unable to change your password."
    button={{label: 'Try Again'}}
  />
)

const NewPasswordInputCard = ({formData, goToNextPage}: StepProps<PasswordChange>) => {
  const {openModal} = useModalSlot()
  const request = useServerAction(changePassword)
  const form = useForm({
    initialValues: {password: '', passwordconfirm: ''},
    schema: PasswordInputValidationSchema,
    validateOnMount: true,
    onSubmit: async ({password}) => {
      const outcome = await request.run({oldPassword: formData.oldPassword, newPassword: password})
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

const ChangePasswordSuccess = () => (
  <SuccessCard
    iconSource="flagIcon"
    title="Awesome"
    paragraph="You've reset your password."
    buttonProps={{label: 'Back to Home', onPress: () => navigate('SettingScreen')}}
  />
)

const steps: Step<PasswordChange>[] = [
  {
    stepName: 'Current Password',
    component: CurrentPasswordInputCard,
    showSecondaryElement: false,
    backgroundImage: 'FormFlowDefault',
  },
  {stepName: 'New Password', component: NewPasswordInputCard},
  {stepName: 'Change Password', component: ChangePasswordSuccess},
]

/** A new password for whoever knows the present one. */
export const ChangePassword = () => (
  <StepFlow title="Password Reset" steps={steps} Header={TitleHeader} onClose={resetToTabs} />
)
