import {useEffect, useEffectEvent, useState} from 'react'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {GradientTitleHeader} from '@/components/header/GradientTitleHeader'
import {OTPActivation} from '@/screens/session/passcode/OTPActivation'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId, selectCurrentUserRegistrationStatus} from '@/store/members/selectors'
import {RegistrationStatus} from '@/store/members/types'
import {logoutUser} from '@/store/session/actions'
import {AccountCreatedCard} from '../sign-up/AccountCreatedCard'
import {TermsAndConditionsCard} from '../sign-up/TermsAndConditionsCard'
import type {ParentSignUpData} from '../sign-up/types'
import {CreateYourAccount} from './CreateYourAccount'
import {MarketingPreferenceCard} from './MarketingPreferenceCard'
import {NameInputCard} from './NameInputCard'
import {PromoCodeInputCard} from './PromoCodeInputCard'
import {WhatToExpectCard} from './WhatToExpectCard'

type SignUpStep = Step<Partial<ParentSignUpData>>

const noWayOut = {showPrimaryElement: false, showSecondaryElement: false}
const waysOut = {showPrimaryElement: true, showSecondaryElement: true}

const account: SignUpStep[] = [
  {stepName: 'WhatToExpect', component: WhatToExpectCard, ...waysOut},
  {stepName: 'Name', component: NameInputCard, backgroundImage: 'FormFlowDefault', ...waysOut},
  {stepName: 'Create Your Account', component: CreateYourAccount, ...waysOut},
  {stepName: 'Marketing Preferences', component: MarketingPreferenceCard, ...waysOut},
  {stepName: 'Terms and Conditions', component: TermsAndConditionsCard, ...waysOut},
]
const activation: SignUpStep = {stepName: 'OTP Activation', component: OTPActivation, ...noWayOut}
/** Behind it lies the passcode, which is used up and would hold whoever went back. */
const promoCode: SignUpStep = {
  stepName: 'Promo Code',
  component: PromoCodeInputCard,
  showPrimaryElement: false,
  showSecondaryElement: true,
}
const created: SignUpStep = {stepName: 'Account Created', component: AccountCreatedCard, ...noWayOut}

/** Who leaves an unfinished sign-up isn't a member yet; the next person on this phone must not go on with it. */
const useSignOutWhenLeft = () => {
  const dispatch = useAppDispatch()
  const isSignedIn = useAppSelector((state) => getCurrentUserMemberId(state) !== '')
  const leave = useEffectEvent(() => {
    if (isSignedIn) void dispatch(logoutUser())
  })
  useEffect(() => () => leave(), [])
}

/** A parent's sign-up. Whoever signed in before proving the e-mail address goes on with the passcode. */
export const CreateParentAccount = () => {
  const status = useAppSelector(selectCurrentUserRegistrationStatus)
  const hasReferrals = useFeatureFlag('REFERRAL_FEATURE')
  // Its last step signs out, which must not start another flow on the way.
  const [isActivating] = useState(status === RegistrationStatus.pendingActivation)
  const [hasPromoCode] = useState(hasReferrals)
  useSignOutWhenLeft()

  const steps = [...(isActivating ? [] : account), activation, ...(hasPromoCode ? [promoCode] : []), created]
  return <StepFlow title="Create Account" steps={steps} Header={GradientTitleHeader} />
}
