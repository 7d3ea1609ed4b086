/*
 * Builds a parent's sign-up as a list of steps and hands it to StepFlow. A new parent goes through
 * the account steps first; one who is still pending activation starts at the passcode. A promo
 * code step follows if referrals are on, and the confirmation comes last. The choice of steps is
 * fixed at the first render, and leaving the flow while resuming an activation signs the person
 * out.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {Trans} from 'react-i18next'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {GradientTitleHeader} from '@/components/header/GradientTitleHeader'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Divider} from '@/design-system/components/Divider'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {List, ListItem} from '@/onboarding-kit/atoms/List'
import {Button} from '@/onboarding-kit/molecules/Button'
import {OTPActivation} from '@/screens/session/passcode/OTPActivation'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId, selectCurrentUserRegistrationStatus} from '@/store/members/selectors'
import {RegistrationStatus} from '@/store/members/types'
import {logoutUser} from '@/store/session/actions'
import {AccountCreatedCard} from '../sign-up/AccountCreatedCard'
import {Footnotes} from '../sign-up/Footnotes'
import {TermsAndConditionsCard} from '../sign-up/TermsAndConditionsCard'
import type {SignUpStepProps, ParentSignUpData} from '../sign-up/types'
import {useMarketingPreference} from '../sign-up/useMarketingPreference'
import {useWhatToExpect} from '../sign-up/useWhatToExpect'
import {CreateYourAccount} from './CreateYourAccount'
import {NameInputCard} from './NameInputCard'
import {PageTitle} from './PageTitle'
import {PromoCodeInputCard} from './PromoCodeInputCard'

/**
 * Trans puts the Link component where the translated message has a tag of that name, so the key
 * here and the tag in the text must stay the same.
 */
const MarketingPreferenceCard = (page: SignUpStepProps) => {
  const {t} = useTranslation('createParentAccount')
  const {allow, openWebsite} = useMarketingPreference(page)
  return (
    <Box p={20}>
      <Svg source="KeepMeInLoop" width={160} height={160} mb={20} />
      <PageTitle>{t('marketingPreferences.title')}</PageTitle>
      <Text variant="body1-book" mb={30}>
        <Trans
          ns="createParentAccount"
          i18nKey="marketingPreferences.message"
          components={{Link: <Text fontFamily="bold" accessibilityRole="link" onPress={openWebsite} />}}
        />
      </Text>
      <Button onPress={allow}>{t('marketingPreferences.buttonText')}</Button>
    </Box>
  )
}

/**
 * Takes a single string as its child, which is why the list below builds a number and its dot as
 * one string, such as "1.".
 */
const Bold = ({children}: {children: string}) => (
  <Text fontFamily="bold" fontSize={18} lineHeight={24}>
    {children}
  </Text>
)

/**
 * The numbers come from the position in the list. Each text is also its item's key, so two equal
 * texts would clash.
 */
const WhatToExpectCard = (page: SignUpStepProps) => {
  const {t} = useTranslation('common')
  const {gettingStarted, steps, fees, footnotes} = useWhatToExpect(page)
  return (
    <>
      <Box p={20}>
        <Text variant="body1-book">{gettingStarted}</Text>
        <Divider my={20} />
        <List
          name="what-to-expect"
          items={steps.map((step, index) => (
            <ListItem key={step} bullet={<Bold>{`${index + 1}.`}</Bold>} style={{marginBottom: 15}}>
              <Bold>{step}</Bold>
            </ListItem>
          ))}
        />
        <Divider mt={5} mb={20} />
        <Text variant="body1-book" mb={30}>
          {fees}
        </Text>
        <Button onPress={page.goToNextPage}>{t('next')}</Button>
      </Box>
      <Footnotes texts={footnotes} />
    </>
  )
}

/**
 * Partial, since the data fills up page by page and a resumed sign-up skips the account pages.
 */
type SignUpStep = Step<Partial<ParentSignUpData>>

/**
 * Goes with the passcode and the last page, where neither of the two elements is shown.
 */
const noWayOut = {showPrimaryElement: false, showSecondaryElement: false}
const waysOut = {showPrimaryElement: true, showSecondaryElement: true}

/**
 * Left out as a whole for a parent who resumes with an activation pending.
 */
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
const useSignOutWhenLeft = (isActivating: boolean) => {
  const dispatch = useAppDispatch()
  // An empty member id stands for nobody signed in, so no second logout is dispatched once the
  // last page has signed the person out.
  const isSignedIn = useAppSelector((state) => getCurrentUserMemberId(state) !== '')
  // Reads the values current at unmount although the effect below has no dependencies. With
  // isSignedIn as a dependency, the cleanup would also run when it changes, in the middle of the
  // flow.
  const leave = useEffectEvent(() => {
    if (isActivating && isSignedIn) void dispatch(logoutUser())
  })
  useEffect(() => () => leave(), [])
}

/** A parent's sign-up. Whoever signed in before proving the e-mail address goes on with the passcode. */
export const CreateParentAccount = () => {
  const status = useAppSelector(selectCurrentUserRegistrationStatus)
  const hasReferrals = useFeatureFlag('REFERRAL_FEATURE')
  // Its last step signs out, which must not start another flow on the way.
  const [isActivating] = useState(status === RegistrationStatus.pendingActivation)
  // Only the flag's first value counts; one that changed halfway would otherwise add or remove a
  // page under the parent's hands.
  const [hasPromoCode] = useState(hasReferrals)
  useSignOutWhenLeft(isActivating)

  // With promo codes on, a new parent gets 5 + 1 + 1 + 1 = 8 pages and a resuming one 3; with them
  // off it is 7 and 2.
  const steps = [...(isActivating ? [] : account), activation, ...(hasPromoCode ? [promoCode] : []), created]
  return <StepFlow title="Create Account" steps={steps} Header={GradientTitleHeader} />
}
