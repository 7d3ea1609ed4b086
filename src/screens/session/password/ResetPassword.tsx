import {SuccessCard} from '@/components/cards/SuccessCard'
import {StepFlow, type Step, type StepProps} from '@/components/form-flow/StepFlow'
import type {FormData} from '@/components/form-flow/types'
import {TitleHeader} from '@/components/header/TitleHeader'
import {popToTop} from '@/navigation/navigation'
import {useScreenParams} from '@/navigation/screen'
import {useServerAction} from '@/store/requests/useServerAction'
import {resetPassword} from '@/store/session/actions'
import {NewPasswordForm} from './NewPasswordForm'

interface Shared {
  token: string
}

const PasswordInputCard = ({token, goToNextPage}: StepProps<FormData, Shared>) => {
  const request = useServerAction(resetPassword)
  return (
    <NewPasswordForm
      request={request}
      save={(newPassword) => request.run({recoveryToken: token, newPassword})}
      refusal={'Looks like something went wrong.\nPlease try again later.'}
      onDone={goToNextPage}
    />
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
