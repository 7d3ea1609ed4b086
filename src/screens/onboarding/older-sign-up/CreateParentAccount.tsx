import {useEffect} from 'react'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {EmailInputCard} from '@/components/person-forms/EmailInputCard'
import {NameInputCard} from '@/components/person-forms/NameInputCard'
import {NickNameInputCard} from '@/components/person-forms/NickNameInputCard'
import {analyticsService} from '@/services/analytics/analyticsService'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {AccountCreatedCard} from '../sign-up/AccountCreatedCard'
import {TermsAndConditionsCard} from '../sign-up/TermsAndConditionsCard'
import type {ParentSignUpData, SignUpStepProps} from '../sign-up/types'
import {MarketingPreferenceCard} from './MarketingPreferenceCard'
import {PasswordInputCard} from './PasswordInputCard'
import {WhatToExpectCard} from './WhatToExpectCard'

const OwnName = (page: SignUpStepProps) => (
  <NameInputCard
    {...page}
    firstName={{
      placeholder: 'Enter your legal first name here',
      autoComplete: 'given-name',
      trimWhiteSpace: true,
    }}
    lastName={{
      placeholder: 'Enter your legal last name here',
      autoComplete: 'family-name',
      trimWhiteSpace: true,
    }}
  />
)

const OwnNickName = (page: SignUpStepProps) => {
  useEffect(() => analyticsService.trackAttribution('parent_sign_up_started'), [])
  return <NickNameInputCard {...page} placeholder="What do your kids call you by?" autoComplete="off" />
}

const OwnEmail = (page: SignUpStepProps) => (
  <EmailInputCard
    {...page}
    email={{placeholder: 'Enter your email here', autoComplete: 'off'}}
    confirmEmail={{
      label: 'Confirm your Email',
      placeholder: 'Re-enter your email here',
      autoComplete: 'off',
    }}
    missing="Required"
  />
)

type SignUpStep = Step<Partial<ParentSignUpData>>

const prices: SignUpStep = {stepName: 'WhatToExpect', component: WhatToExpectCard}
const steps: SignUpStep[] = [
  {stepName: 'Name', component: OwnName},
  {stepName: 'NickName', component: OwnNickName},
  {stepName: 'Email', component: OwnEmail},
  {stepName: 'Password', component: PasswordInputCard},
  {stepName: 'Marketing Preferences', component: MarketingPreferenceCard},
  {stepName: 'Terms and Conditions', component: TermsAndConditionsCard},
  {stepName: 'Account Created', component: AccountCreatedCard},
]

/** A parent's sign-up, as the older sign-in screen leads to it. */
export const CreateParentAccount = () => {
  const hasPrices = useFeatureFlag('SUBSCRIPTIONS_FEATURE')
  return <StepFlow title="Create Account" steps={hasPrices ? [prices, ...steps] : steps} />
}
