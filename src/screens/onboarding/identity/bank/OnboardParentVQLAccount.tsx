/*
 * Takes a parent whom the bank has identified through the questions still open, then the card
 * terms, to a success page. The bank's userKYCData is shared with the steps, while their answers
 * gather in formData. VQLTermsCard hands those answers to CardTerms together with
 * onboardParentVQL, and the success page's button then loads the family. StepFlow reports the page
 * number back through onPage, which ties the leave question to the page it was asked on.
 */
import {useEffect, useState} from 'react'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {normalisePostalCode} from '@/components/validations/AddressValidation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useNoWayBack, useScreenParams} from '@/routing/screen'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useClosedWithPage} from '@/overlays/modal-slot/useClosedWithPage'
import {useIDVExit} from '@/screens/session/sign-out/useLogout'
import {analyticsService} from '@/core/analytics/analyticsService'
import type {Address} from '@/store/addresses/types'
import {loadFamilyWithOwnCard} from '@/store/cards/actions'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUsersFirstHomeScreenLogin} from '@/store/members/selectors'
import {onboardParentVQL} from '@/store/parent/actions'
import type {ParentOnboardingRequest, UserKYCData} from '@/store/parent/types'
import {useServerAction} from '@/store/requests/useServerAction'
import {AddressQuestions} from '../questions/AddressQuestions'
import {CardTerms} from '../questions/CardTerms'
import {QuestionCard} from '../questions/QuestionCard'
import {TaxQuestionsCard} from '../questions/TaxQuestionsCard'
import {OLBInfoVerificationCard} from './OLBInfoVerificationCard'
import type {BankStepProps} from './types'

/**
 * Postal codes are brought into one form before they are stored; an address without one is
 * returned with the key left out.
 */
const normalise = ({postalCode, ...address}: Partial<Address>): Partial<Address> =>
  postalCode ? {...address, postalCode: normalisePostalCode(postalCode)} : address

/**
 * The mailing address is taken as separate only with an id that isn't the address's own: 'b'
 * beside 'a' is another address, 'a' beside 'a' is the same one, and one without an id doesn't
 * count.
 */
const AddressInputCard = ({
  userKYCData: {address, mailingAddress},
  addToFormData,
  goToNextPage,
}: BankStepProps) => (
  <AddressQuestions
    address={address ?? undefined}
    mailingAddress={mailingAddress ?? undefined}
    hasMailingAddress={!!mailingAddress?.addressId && mailingAddress.addressId !== address?.addressId}
    onConfirm={(confirmed) => {
      addToFormData({
        address: normalise(confirmed.address),
        mailingAddress: normalise(confirmed.mailingAddress),
      })
      goToNextPage()
    }}
  />
)

/** The family's next load shows the parent as a customer, and with that the application itself. */
const RegistrationSuccessCard = () => {
  // Loading starts with the button and not on mount, so the parent stays on this page until they
  // choose to go on.
  const {run, isLoading, isFailed} = useServerAction(loadFamilyWithOwnCard)
  useEffect(() => analyticsService.trackAttribution('new_parent_account'), [])
  useNoWayBack()
  return (
    <SuccessPage
      iconSource="flagIconNew"
      title="You're All Set!"
      paragraph="Welcome to Zunto!"
      buttonProps={{label: 'Get Started', isLoading, isFailed, onPress: () => void run()}}
    />
  )
}

const TaxInformationIntroCard = ({goToNextPage}: BankStepProps) => (
  <QuestionCard
    image="taxation"
    title="Tax Information"
    description="We are required by law to collect this information."
  >
    <ZuntoButton label="Next" onPress={goToNextPage} />
  </QuestionCard>
)

const VQLTermsCard = ({formData, goToNextPage}: BankStepProps) => {
  // The cast turns partly filled data into a full request without a check, so the steps that give
  // the address, taxation and occupation must stay before this one.
  const {address, taxation, occupation, mailingAddress} = formData as ParentOnboardingRequest
  return (
    <CardTerms
      onboard={onboardParentVQL}
      declaration={{address, taxation, occupation, mailingAddress}}
      goToNextPage={goToNextPage}
    />
  )
}

/**
 * The steps below have six entries; this is one fewer, which leaves out the closing success page.
 * It is a number kept by hand, so adding a question page means raising it too.
 */
const POST_KYC_PATH_STEPS = 5
/**
 * Spread into the last step alone: by then the registration has been sent, and the page's own
 * button is the way on.
 */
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

const LEAVE = 'Leave Zunto Onboarding'

/**
 * Returns the function that opens the question, to be used as StepFlow's onClose. Nothing is
 * signed out until the parent confirms.
 */
const useLeaveQuestion = (pageNumber: number) => {
  const {openModal} = useModalSlot()
  useClosedWithPage(LEAVE, pageNumber)
  const {logoutAndExit} = useIDVExit()
  return () =>
    openModal({
      name: LEAVE,
      component: (
        <ConfirmationModal
          title={LEAVE}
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
  const [pageNumber, setPageNumber] = useState(0)
  const askToLeave = useLeaveQuestion(pageNumber)
  // Each page turn sets pageNumber and renders this screen again; the dependency on isFirstLogin
  // keeps those renders from sending the event again.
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
      onPage={setPageNumber}
    />
  )
}
