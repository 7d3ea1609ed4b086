import {useState} from 'react'
import {FormFlow} from '@/components/form-flow/FormFlow'
import type {FormFlowStep} from '@/components/form-flow/types'
import {useFormFlowMetaData} from '@/components/header/useFormFlowMetaData'
import {useTitleHeaderWithProgressBar} from '@/components/header/useTitleHeaderWithProgressBar'
import {NotBuiltYet} from '@/navigation/registry/NotBuiltYet'
import {OTPActivation} from '@/screens/session/passcode/OTPActivation'
import {useAppSelector} from '@/store/hooks'
import {selectCurrentUserRegistrationStatus} from '@/store/members/selectors'
import {RegistrationStatus} from '@/store/members/types'
import {AccountCreatedCard} from './AccountCreatedCard'

const noWayOut = {showPrimaryElement: false, showSecondaryElement: false}

const activationSteps: FormFlowStep[] = [
  {stepName: 'OTP Activation', component: OTPActivation, ...noWayOut},
  {stepName: 'Account Created', component: AccountCreatedCard, ...noWayOut},
]

const Activation = () => {
  const {
    ref: {formFlowRef},
    state,
    setState,
  } = useFormFlowMetaData({defaultState: {headerTitle: 'Create Account'}})
  useTitleHeaderWithProgressBar({
    componentData: activationSteps,
    formFlowMetaData: {formFlowRef, ...state, totalSteps: activationSteps.length},
  })
  return (
    <FormFlow
      ref={formFlowRef}
      componentData={activationSteps}
      setPageNumber={setState.setPageNumber}
      renderSwipePage={({ItemComponent, ...page}) => (
        <ItemComponent {...page} setHeaderTitle={setState.setHeaderTitle} />
      )}
    />
  )
}

/** A parent's sign-up. Whoever signed in before proving the e-mail address goes on with the passcode. */
export const CreateParentAccount = () => {
  const status = useAppSelector(selectCurrentUserRegistrationStatus)
  // Its last step signs out, which must not start another flow on the way.
  const [isActivating] = useState(status === RegistrationStatus.pendingActivation)
  return isActivating ? <Activation /> : <NotBuiltYet />
}
