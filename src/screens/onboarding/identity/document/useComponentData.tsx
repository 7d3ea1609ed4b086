/*
 * Puts together the pages of the identity flow and defines three of them here: the address, the
 * card terms and the success page. Form data gathered on one page is read by later ones, so the
 * order of the lists matters: scans and selfie before processing, address, employment and tax
 * before the terms. The hook chooses between the licence road, the passport road and the questions
 * alone.
 */
import {useEffect, useState} from 'react'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {navigate} from '@/routing/navigation'
import {useNoWayBack} from '@/routing/screen'
import {MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {analyticsService} from '@/core/analytics/analyticsService'
import {useAppSelector} from '@/store/hooks'
import {selectUsersLatestIDVData, currentUserState} from '@/store/members/selectors'
import {onboardParentIdv} from '@/store/parent/actions'
import type {ParentOnboardingRequest} from '@/store/parent/types'
import {AddressQuestions} from '../questions/AddressQuestions'
import {CardTerms} from '../questions/CardTerms'
import {TaxQuestionsCard} from '../questions/TaxQuestionsCard'
import {InfoDLBackCard, InfoDLFrontCard, InfoPassportFrontCard} from './capture/infoCards'
import {TakeSelfieCard} from './capture/TakeSelfieCard'
import {EmploymentQuestionsCard} from './EmploymentQuestionsCard'
import {IDVerificationChoiceCard} from './IDVerificationChoiceCard'
import {NextStepsCard} from './NextStepsCard'
import {ProcessIDVDataCard} from './ProcessIDVDataCard'
import {ReviewInfoCard} from './ReviewInfoCard'
import type {DocumentStepProps, DocumentStep} from './types'

/**
 * Fits the shared address questions to the flow: earlier answers go in, and the confirmed ones are
 * stored before the page turns.
 */
const AddressInputCard = ({formData, addToFormData, goToNextPage}: DocumentStepProps) => (
  <AddressQuestions
    address={formData.address}
    mailingAddress={formData.mailingAddress}
    onConfirm={(confirmed) => {
      addToFormData(confirmed)
      goToNextPage()
    }}
  />
)

/**
 * Sends off the declaration, gathered from the answers of the pages before it.
 */
const IDVVQLTermsCard = ({formData, goToNextPage}: DocumentStepProps) => {
  const record = useAppSelector(selectUsersLatestIDVData)
  // The cast checks nothing: form data is partial by type, and these four fields are there only
  // because the address, employment and tax pages come earlier in the list.
  const {address, mailingAddress, occupation, taxation} = formData as ParentOnboardingRequest
  return (
    <CardTerms
      onboard={onboardParentIdv}
      declaration={{idvId: record?.idvId ?? formData.idvId, address, mailingAddress, occupation, taxation}}
      goToNextPage={goToNextPage}
    />
  )
}

/** The next sign-in finds a customer, and opens the application itself. */
const IDVerificationSuccessCard = () => {
  // The address is passed on to the sign-in page as its username; it is undefined when the store
  // has no current user.
  const username = useAppSelector((state) => currentUserState(state)?.email)
  // The empty list makes this count once for each mount, not for each render.
  useEffect(() => analyticsService.trackAttribution('new_parent_account'), [])
  useNoWayBack()
  return (
    <SuccessPage
      iconSource="flagIconNew"
      title="Success"
      paragraph="Your ID has been verified!"
      buttonProps={{label: 'Done', onPress: () => navigate('SignIn', {username})}}
    />
  )
}

/**
 * The step lists spread these after their own keys, so a step can't override them by writing the
 * same key earlier.
 */
const withBack = {showPrimaryElement: true, showSecondaryElement: false}
/**
 * Hides both elements; used from the back of the licence onwards wherever a page should not offer
 * them.
 */
const noWayOut = {showPrimaryElement: false, showSecondaryElement: false}

const beginning: DocumentStep[] = [
  {stepName: 'Next Steps', component: NextStepsCard, showPrimaryElement: true, showSecondaryElement: true},
  {stepName: 'ID Verification Choice', component: IDVerificationChoiceCard, ...withBack},
]

/**
 * A licence needs two scans: the front gives a picture, the back a barcode.
 */
const licence: DocumentStep[] = [
  {stepName: 'DL Front Info', component: InfoDLFrontCard, progressKey: 'scan', ...withBack},
  {stepName: 'DL Back Info', component: InfoDLBackCard, ...noWayOut},
]

const passport: DocumentStep[] = [
  {stepName: 'Passport Front Info', component: InfoPassportFrontCard, progressKey: 'scan', ...withBack},
]

/**
 * The processing page sends what the scans and the selfie left in the form data, so it has to stay
 * last here.
 */
const check: DocumentStep[] = [
  {stepName: 'Selfie Start Capture', component: TakeSelfieCard, progressKey: 'selfie', ...noWayOut},
  {stepName: 'Processing IDV Data', component: ProcessIDVDataCard, ...noWayOut},
]

/**
 * Must also work as a flow of its own, for a parent whose document was checked before. Such a
 * parent never passes the processing page, so the terms page takes the idvId from the stored
 * record first and from the form data otherwise.
 */
const questions: DocumentStep[] = [
  {stepName: 'Review Info', component: ReviewInfoCard, progressKey: 'about', ...noWayOut},
  {stepName: 'Address Input', component: AddressInputCard, extraScrollHeight: 150, ...withBack},
  {stepName: 'Employment Questions', component: EmploymentQuestionsCard, ...withBack},
  {stepName: 'Tax Questions', component: TaxQuestionsCard, ...withBack},
  {
    stepName: 'VQL Terms',
    component: IDVVQLTermsCard,
    showProgressStepper: false,
    scrollDisabled: true,
    ...withBack,
  },
  {stepName: 'IDV Success', component: IDVerificationSuccessCard, ...noWayOut},
]

/**
 * Joined once, so the hook returns the same array on each render. A licence makes 2 + 2 + 2 + 6 =
 * 12 pages, a passport 11, and the first two are common to both.
 */
const licenceRoad = [...beginning, ...licence, ...check, ...questions]
const passportRoad = [...beginning, ...passport, ...check, ...questions]

/** The pages that a parent gets. Whose document has been checked before goes on with the questions. */
export const useComponentData = (verificationPath: string) => {
  // Later changes of the record don't switch the road: the state below keeps what was true on the
  // first render.
  const record = useAppSelector(selectUsersLatestIDVData)
  // A family that is fetched meanwhile takes nobody's pages away.
  const [isChecked] = useState(record !== undefined)
  if (isChecked) return {componentData: questions}
  // Until a choice is made the passport road stands in; the change to the licence road only
  // affects pages after the second.
  const isLicence = verificationPath === MiSnapDocTypes.DRIVERS_FRONT_DOCTYPE
  return {componentData: isLicence ? licenceRoad : passportRoad}
}
