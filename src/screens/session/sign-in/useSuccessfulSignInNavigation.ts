import {useEffect, useEffectEvent} from 'react'
import {navigate} from '@/navigation/navigation'
import {useAppSelector} from '@/store/hooks'
import {selectLoginErrorAction} from '@/store/members/requestSelectors'
import {currentUserState} from '@/store/members/selectors'
import {RegistrationStatus, UserType, type Member} from '@/store/members/types'

const verifyIdentity = ({kyc, idv = []}: Member) => {
  if (kyc) navigate('ParentSignUpStack', {screen: 'OnboardParentVQLAccount', params: {userKYCData: kyc}})
  else if (idv.length > 0) navigate('ParentSignUpStack', {screen: 'IDVerificationScreen'})
  else navigate('ParentSignUpStack', {screen: 'InitialIDVerificationScreen'})
}

/**
 * Takes a parent who has signed in half-way through the sign-up to where it goes on. Whoever is set up already
 * gets the signed-in stacks by themselves.
 */
export const useSuccessfulSignInNavigation = (activate: (member: Member) => void) => {
  const member = useAppSelector(currentUserState)
  const hasFailed = useAppSelector((state) => selectLoginErrorAction(state) !== undefined)

  const goOn = useEffectEvent(() => {
    if (hasFailed || member?.userType !== UserType.Parent) return
    if (member.registrationStatus === RegistrationStatus.activated) verifyIdentity(member)
    else if (member.registrationStatus === RegistrationStatus.pendingActivation) activate(member)
  })

  useEffect(() => {
    goOn()
  }, [hasFailed, member?.registrationStatus, member?.userType, member?.kyc, member?.idv, member?.email])
}
