import {useEffect} from 'react'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {StepFlow, type Step, type StepProps} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {navigate, resetToTabs} from '@/navigation/navigation'
import {fateOf} from '@/store/orders/fate'
import {useServerAction} from '@/store/requests/useServerAction'
import {changePassword} from '@/store/session/actions'
import {CurrentPasswordInputCard, type PasswordChange} from './CurrentPasswordInputCard'
import {NewPasswordForm} from './NewPasswordForm'

const NewPasswordInputCard = ({
  formData: {oldPassword},
  goToNextPage,
  setSecondaryHeaderElement,
}: StepProps<PasswordChange>) => {
  const request = useServerAction(changePassword)
  // After a refusal there is only the way back.
  useEffect(() => {
    setSecondaryHeaderElement(request.isFailed ? <></> : undefined)
  }, [request.isFailed, setSecondaryHeaderElement])
  return (
    <NewPasswordForm
      request={request}
      save={(newPassword) => request.run({oldPassword, newPassword})}
      explain={(failure) =>
        fateOf(failure) === 'refused'
          ? 'Looks like something went wrong. We were unable to change your password.'
          : 'Looks like something went wrong. It isn’t known yet whether your password has changed. Please try again.'
      }
      onDone={goToNextPage}
    />
  )
}

const ChangePasswordSuccess = () => (
  <SuccessPage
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
