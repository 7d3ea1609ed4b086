import {useState} from 'react'
import {useBankSignIn} from '@/components/bank-sign-in/useBankSignIn'
import {navigate} from '@/routing/navigation'
import {useIsStillShown} from '@/routing/screen'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppSelector} from '@/store/hooks'
import {bodyOf} from '@/store/http/RequestFailure'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {getUserData, validateParentOnboarding} from '@/store/members/userService'
import {validateVQLAccountUsedToKYC} from '@/store/parent/kyc'
import {KYC_USER_ERROR_STATES} from './kycErrors'

const {uhoh} = defaultErrorContent
const noProfile: ErrorModalContent = {
  ...uhoh,
  body: 'Unable to retrieve user information',
  button: {label: 'Close'},
}

const explain = (failure: unknown): ErrorModalContent => {
  const {type} = (bodyOf(failure) ?? {}) as {type?: string}
  return (type && KYC_USER_ERROR_STATES[type]) || uhoh
}

/**
 * The bank's word for who a parent is: a sign-in there leads to the questions that remain. It ends with the page on
 * which it was begun.
 */
export const useVQLLoginIDVModal = () => {
  const memberId = useAppSelector(getCurrentUserMemberId)
  const {signIn, sheet} = useBankSignIn('kyc')
  const isStillShown = useIsStillShown()
  const {openModal} = useModalSlot()
  const [state, setState] = useState<'idle' | 'loading' | 'failed'>('idle')

  /** Gives what stands in the way, if anything does. */
  const verify = async (): Promise<ErrorModalContent | 'closed' | undefined> => {
    if (!(await validateParentOnboarding())) return KYC_USER_ERROR_STATES.MAX_USER_LIMIT_REACHED
    if (!(await signIn())) return 'closed'
    const {onboardingDeepLink} = await validateVQLAccountUsedToKYC()
    if (!onboardingDeepLink) return uhoh
    const profile = await getUserData(memberId).catch(() => undefined)
    if (!profile?.kyc) return noProfile
    if (!isStillShown()) return 'closed'
    navigate('OnboardParentVQLAccount', {userKYCData: profile.kyc})
    return undefined
  }

  const handleNavigateToVQLLoginWebView = async () => {
    if (state === 'loading') return
    setState('loading')
    const problem = await verify().catch(explain)
    setState(problem ? 'failed' : 'idle')
    // Whoever has signed out, gone on or closed the bank's page meanwhile wants to hear no more of it.
    if (problem && problem !== 'closed' && isStillShown())
      openModal({name: problem.title ?? '', component: <ErrorModal {...problem} />})
  }

  /** The caller draws `VQLAuthModal` anywhere on its screen; its button shows how the sign-in ended. */
  return {
    isLoading: state === 'loading',
    isFailed: state === 'failed',
    VQLAuthModal: sheet,
    handleNavigateToVQLLoginWebView,
  }
}
