import {useEffect} from 'react'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {useScreenParams} from '@/navigation/screen'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useIDVExit} from '@/screens/session/sign-out/useLogout'
import {analyticsService} from '@/services/analytics/analyticsService'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUsersFirstHomeScreenLogin} from '@/store/members/selectors'
import type {ParentOnboardingRequest, UserKYCData} from '@/store/parent/types'
import {TaxQuestionsCard} from '../questions/TaxQuestionsCard'
import {AddressInputCard} from './AddressInputCard'
import {OLBInfoVerificationCard} from './OLBInfoVerificationCard'
import {RegistrationSuccessCard} from './RegistrationSuccessCard'
import {TaxInformationIntroCard} from './TaxInformationIntroCard'
import {VQLTermsCard} from './VQLTermsCard'

const POST_KYC_PATH_STEPS = 5
const noWayOut = {showPrimaryElement: false, showSecondaryElement: false}

const steps: Step<Partial<ParentOnboardingRequest>, {userKYCData: UserKYCData}>[] = [
  {stepName: 'Verify Your Information', component: OLBInfoVerificationCard, showPrimaryElement: false},
  {stepName: 'Address Input', component: AddressInputCard, extraScrollHeight: 150},
  {stepName: 'Tax Information Intro', component: TaxInformationIntroCard},
  {stepName: 'Tax Information Inputs', component: TaxQuestionsCard},
  {stepName: 'Terms & Conditions', component: VQLTermsCard, headerTitle: 'Terms & Conditions'},
  {
    stepName: 'Registration Complete',
    component: RegistrationSuccessCard,
    headerTitle: 'Registration Complete',
    ...noWayOut,
  },
]

const useLeaveQuestion = () => {
  const {openModal} = useModalSlot()
  const {logoutAndExit} = useIDVExit()
  return () =>
    openModal({
      name: 'Leave Zunto Onboarding',
      component: (
        <ConfirmationModal
          title="Leave Zunto Onboarding"
          body="Are you sure you want to leave?"
          onSuccess={() => void logoutAndExit()}
        />
      ),
    })
}

/** The bank has said who the parent is; what it can't say is asked here. */
export const OnboardParentVQLAccount = () => {
  const {userKYCData = {}} = useScreenParams('OnboardParentVQLAccount')
  const isFirstLogin = useAppSelector(isCurrentUsersFirstHomeScreenLogin)
  const askToLeave = useLeaveQuestion()
  useEffect(() => {
    if (isFirstLogin) analyticsService.trackAttribution('parent_account_opened')
  }, [isFirstLogin])

  return (
    <StepFlow
      title="ID Verification"
      steps={steps}
      shared={{userKYCData}}
      totalSteps={POST_KYC_PATH_STEPS}
      onClose={askToLeave}
    />
  )
}
