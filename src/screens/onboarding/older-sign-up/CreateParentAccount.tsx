import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {AccountCreatedCard} from '../sign-up/AccountCreatedCard'
import {TermsAndConditionsCard} from '../sign-up/TermsAndConditionsCard'
import type {ParentSignUpData} from '../sign-up/types'
import {EmailInputCard} from './EmailInputCard'
import {MarketingPreferenceCard} from './MarketingPreferenceCard'
import {NameInputCard} from './NameInputCard'
import {NickNameInputCard} from './NickNameInputCard'
import {PasswordInputCard} from './PasswordInputCard'
import {WhatToExpectCard} from './WhatToExpectCard'

type SignUpStep = Step<Partial<ParentSignUpData>>

const prices: SignUpStep = {stepName: 'WhatToExpect', component: WhatToExpectCard}
const steps: SignUpStep[] = [
  {stepName: 'Name', component: NameInputCard},
  {stepName: 'NickName', component: NickNameInputCard},
  {stepName: 'Email', component: EmailInputCard},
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
