import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {navigate} from '@/routing/navigation'
import {useAppSelector} from '@/store/hooks'
import {selectLoginErrorAction} from '@/store/members/requestSelectors'
import {currentUserState} from '@/store/members/selectors'
import {RegistrationStatus, UserType, type CurrentUser, type Member} from '@/store/members/types'

const verifyIdentity = ({kyc, idv = []}: Member) => {
  if (kyc) navigate('ParentSignUpStack', {screen: 'OnboardParentVQLAccount', params: {userKYCData: kyc}})
  else if (idv.length > 0) navigate('ParentSignUpStack', {screen: 'IDVerificationScreen'})
  else navigate('ParentSignUpStack', {screen: 'InitialIDVerificationScreen'})
}

/** The sign-ins that have been taken on: whoever comes back to the sign-in screen after one wants to be there. */
const takenOn = new WeakSet<CurrentUser>()

/**
 * Takes a parent who has signed in half-way through the sign-up to where it goes on. Whoever is set up already
 * gets the signed-in stacks by themselves.
 */
export const useSuccessfulSignInNavigation = (activate: (member: Member) => void) => {
  // Every sign-in makes it anew.
  const signIn = useAppSelector((state) => state.currentUser)
  const member = useAppSelector(currentUserState)
  const hasFailed = useAppSelector((state) => selectLoginErrorAction(state) !== undefined)
  const isFocused = useIsFocused()
  const isDue = isFocused && !hasFailed && member?.userType === UserType.Parent

  const goOn = useEffectEvent(() => {
    if (!isDue || takenOn.has(signIn)) return
    takenOn.add(signIn)
    if (member.registrationStatus === RegistrationStatus.activated) verifyIdentity(member)
    else if (member.registrationStatus === RegistrationStatus.pendingActivation) activate(member)
  })

  useEffect(() => {
    // This screen may itself have only just come, when no way leads on from it yet.
    const timer = setTimeout(goOn)
    return () => clearTimeout(timer)
  }, [isDue, signIn])
}
