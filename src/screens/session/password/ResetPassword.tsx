import {useRef} from 'react'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {StepFlow, type Step, type StepProps} from '@/components/form-flow/StepFlow'
import type {FormData} from '@/components/form-flow/types'
import {TitleHeader} from '@/components/header/TitleHeader'
import {resetToSignIn} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {fateOf} from '@/store/orders/fate'
import {useServerAction} from '@/store/requests/useServerAction'
import {resetPassword} from '@/store/session/actions'
import {NewPasswordForm} from './NewPasswordForm'

interface Shared {
  token: string
}

const REFUSAL = 'Looks like something went wrong.\nPlease try again later.'

const PasswordInputCard = ({token, goToNextPage}: StepProps<FormData, Shared>) => {
  const request = useServerAction(resetPassword)
  const mayHold = useRef(false)
  /** The link works once: after a lost answer it may be refused just because the new password holds. */
  const explain = (failure: unknown) => {
    mayHold.current ||= fateOf(failure) !== 'refused'
    return mayHold.current
      ? `${REFUSAL}\nYour new password may already work: try to log in with it.`
      : REFUSAL
  }
  return (
    <NewPasswordForm
      request={request}
      save={(newPassword) => request.run({recoveryToken: token, newPassword})}
      explain={explain}
      onDone={goToNextPage}
    />
  )
}

const ResetPasswordSuccess = () => (
  <SuccessPage
    iconSource="flagIcon"
    title="Awesome"
    paragraph="You've reset your password."
    // The link may have opened this page alone, with nothing to go back to.
    buttonProps={{label: 'Back to Home', onPress: () => resetToSignIn()}}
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
