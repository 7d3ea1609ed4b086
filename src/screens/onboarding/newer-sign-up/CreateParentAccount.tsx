import {useState} from 'react'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {NotBuiltYet} from '@/navigation/registry/NotBuiltYet'
import {OTPActivation} from '@/screens/session/passcode/OTPActivation'
import {useAppSelector} from '@/store/hooks'
import {selectCurrentUserRegistrationStatus} from '@/store/members/selectors'
import {RegistrationStatus} from '@/store/members/types'
import {AccountCreatedCard} from './AccountCreatedCard'

const noWayOut = {showPrimaryElement: false, showSecondaryElement: false}

const activationSteps: Step[] = [
  {stepName: 'OTP Activation', component: OTPActivation, ...noWayOut},
  {stepName: 'Account Created', component: AccountCreatedCard, ...noWayOut},
]

const Activation = () => <StepFlow title="Create Account" steps={activationSteps} />

/** A parent's sign-up. Whoever signed in before proving the e-mail address goes on with the passcode. */
export const CreateParentAccount = () => {
  const status = useAppSelector(selectCurrentUserRegistrationStatus)
  // Its last step signs out, which must not start another flow on the way.
  const [isActivating] = useState(status === RegistrationStatus.pendingActivation)
  return isActivating ? <Activation /> : <NotBuiltYet />
}
