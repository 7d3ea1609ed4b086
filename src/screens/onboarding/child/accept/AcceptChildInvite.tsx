import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {useScreenParams} from '@/navigation/screen'
import type {AcceptInviteFormData, Invitation} from './acceptInviteFormData'
import {DOBCard} from './DOBCard'
import {PasswordInputCard} from './PasswordInputCard'
import {RegistrationCompleteCard} from './RegistrationCompleteCard'
import {useFetchChildEmail} from './useFetchChildEmail'
import {VqlTermsOfUseCard} from './VqlTermsOfUseCard'
import {ZuntoTermsOfUseCard} from './ZuntoTermsOfUseCard'

const steps: Step<AcceptInviteFormData, Invitation>[] = [
  {stepName: 'DOB', component: DOBCard},
  {stepName: 'Password', component: PasswordInputCard},
  {stepName: 'Terms of Use', component: ZuntoTermsOfUseCard},
  {stepName: 'VQL Terms of Use', component: VqlTermsOfUseCard},
  {stepName: 'Registration Complete', component: RegistrationCompleteCard},
]

interface AcceptanceProps {
  memberId: string
  email?: string
  dateOfBirth?: string
}

const Acceptance = ({memberId, email: givenEmail, dateOfBirth}: AcceptanceProps) => {
  const email = useFetchChildEmail(memberId, givenEmail)
  return (
    <StepFlow
      title="Create Account"
      steps={steps}
      shared={{memberId, email, childDateOfBirth: dateOfBirth}}
      leavesByBackButton
    />
  )
}

/** An invited child makes an account. */
export const AcceptChildInvite = () => {
  const {memberId, email, dateOfBirth} = useScreenParams('ChildAcceptInvitationScreen')
  // The link of another invitation starts afresh.
  return <Acceptance key={memberId} {...{memberId, email, dateOfBirth}} />
}
