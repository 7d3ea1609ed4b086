/*
 * Decides which pages the identity flow has and in what order. The steps are kept in short lists
 * that are joined into a licence road and a passport road, which differ only in their scans. The
 * hook picks one from the chosen document, or just the questions for a parent who already had a
 * verification record when the hook first ran.
 */
import {useState} from 'react'
import {useAppSelector} from '@/store/hooks'
import {selectUsersLatestIDVData} from '@/store/members/selectors'
import {TaxQuestionsCard} from '../questions/TaxQuestionsCard'
import {AddressInputCard} from './AddressInputCard'
import {InfoDLBackCard} from './capture/InfoDLBackCard'
import {InfoDLFrontCard} from './capture/InfoDLFrontCard'
import {InfoPassportFrontCard} from './capture/InfoPassportFrontCard'
import {MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {TakeSelfieCard} from './capture/TakeSelfieCard'
import {EmploymentQuestionsCard} from './EmploymentQuestionsCard'
import {IDVerificationChoiceCard} from './IDVerificationChoiceCard'
import {IDVerificationSuccessCard} from './IDVerificationSuccessCard'
import {IDVVQLTermsCard} from './IDVVQLTermsCard'
import {NextStepsCard} from './NextStepsCard'
import {ProcessIDVDataCard} from './ProcessIDVDataCard'
import {ReviewInfoCard} from './ReviewInfoCard'
import type {DocumentStep} from './types'

/**
 * Spread last in a step, these settings win over the same keys written before them.
 */
const withBack = {showPrimaryElement: true, showSecondaryElement: false}
const noWayOut = {showPrimaryElement: false, showSecondaryElement: false}

const beginning: DocumentStep[] = [
  {stepName: 'Next Steps', component: NextStepsCard, showPrimaryElement: true, showSecondaryElement: true},
  {stepName: 'ID Verification Choice', component: IDVerificationChoiceCard, ...withBack},
]

/**
 * The front comes first and the back second; the selfie follows in either road.
 */
const licence: DocumentStep[] = [
  {stepName: 'DL Front Info', component: InfoDLFrontCard, progressKey: 'scan', ...withBack},
  {stepName: 'DL Back Info', component: InfoDLBackCard, ...noWayOut},
]

const passport: DocumentStep[] = [
  {stepName: 'Passport Front Info', component: InfoPassportFrontCard, progressKey: 'scan', ...withBack},
]

/**
 * Both the scans and the selfie must come before the processing page, which sends them off.
 */
const check: DocumentStep[] = [
  {stepName: 'Selfie Start Capture', component: TakeSelfieCard, progressKey: 'selfie', ...noWayOut},
  {stepName: 'Processing IDV Data', component: ProcessIDVDataCard, ...noWayOut},
]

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
 * Built once at module level, so a render gets the same array as the one before. This road has 2 +
 * 2 + 2 + 6 = 12 pages, the passport's 11.
 */
const licenceRoad = [...beginning, ...licence, ...check, ...questions]
const passportRoad = [...beginning, ...passport, ...check, ...questions]

/** The pages that a parent gets. Whose document has been checked before goes on with the questions. */
export const useComponentData = (verificationPath: string) => {
  // Read on every render, but only the first value counts: useState below ignores its argument
  // after that.
  const record = useAppSelector(selectUsersLatestIDVData)
  // A family that is fetched meanwhile takes nobody's pages away.
  const [isChecked] = useState(record !== undefined)
  if (isChecked) return {componentData: questions}
  // Anything but the front of a licence takes the passport road, also before a choice is made.
  // Both roads begin with the same two pages, so choosing on the second doesn't shift the page
  // that is showing.
  const isLicence = verificationPath === MiSnapDocTypes.DRIVERS_FRONT_DOCTYPE
  return {componentData: isLicence ? licenceRoad : passportRoad}
}
