/*
 * Runs the older sign-up as a StepFlow over a list of pages. Seven steps are fixed, and a page
 * with prices is put among them when the subscription flag is on. The state pricesAt holds the
 * place of that page, and page holds the index that StepFlow reports. When the flag changes during
 * the sign-up, the render notices it by comparing with wasSubscribed, and decides from the current
 * page and from what is typed where the prices go.
 */
import {useEffect, useState} from 'react'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {NumberedList} from '@/components/lists/markedLists'
import {PageCard} from '@/components/PageCard'
import {EmailInputCard} from '@/components/person-forms/EmailInputCard'
import {NameInputCard} from '@/components/person-forms/NameInputCard'
import {NickNameInputCard} from '@/components/person-forms/NickNameInputCard'
import {areWordsTyped} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Divider} from '@/design-system/components/Divider'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {analyticsService} from '@/core/analytics/analyticsService'
import {useIsHeld} from '@/routing/StayingScreen'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {AccountCreatedCard} from '../sign-up/AccountCreatedCard'
import {Footnotes} from '../sign-up/Footnotes'
import {TermsAndConditionsCard} from '../sign-up/TermsAndConditionsCard'
import type {SignUpStepProps, ParentSignUpData} from '../sign-up/types'
import {useMarketingPreference} from '../sign-up/useMarketingPreference'
import {useWhatToExpect} from '../sign-up/useWhatToExpect'
import {PasswordInputCard} from './PasswordInputCard'

/**
 * The first part of the sentence is a string in braces to keep its trailing blank; JSX drops
 * blanks at the end of a line, and the link would stick to the word before it.
 */
const MarketingPreferenceCard = (page: SignUpStepProps) => {
  const {allow, openWebsite} = useMarketingPreference(page)
  return (
    <PageCard alignItems="center">
      <Image source="giftIconNew" width={100} height={100} />
      <Text variant="h2" textAlign="center" my={20} accessibilityRole="header">
        Keep me in the loop!
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        {"We'll send you exclusive offers and other marketing messages from "}
        <Text variant="body1-bold" textDecoration="underline" accessibilityRole="link" onPress={openWebsite}>
          Zunto
        </Text>
        . If you need a break, you can unsubscribe at anytime.
      </Text>
      <ZuntoButton label="Allow" width="100%" onPress={allow} />
    </PageCard>
  )
}

const WhatToExpectCard = (page: SignUpStepProps) => {
  const {t} = useTranslation('common')
  const {gettingStarted, steps, fees, footnotes} = useWhatToExpect(page)
  return (
    <>
      <PageCard mb={0}>
        <Text variant="body1-book">{gettingStarted}</Text>
        <Divider my={20} />
        <NumberedList
          name="what-to-expect"
          items={steps.map((step) => (
            <Text key={step} variant="body1-bold">
              {step}
            </Text>
          ))}
        />
        <Divider my={20} />
        <Text variant="body1-book" mb={30}>
          {fees}
        </Text>
        <ZuntoButton label={t('continue')} onPress={page.goToNextPage} />
      </PageCard>
      <Footnotes texts={footnotes} />
    </>
  )
}

/**
 * The step components stand outside CreateParentAccount so that they stay the same between
 * renders. Created inside, they would be new types each time, and React would mount the card again
 * and lose what was typed.
 */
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
  // Sent when the nickname step mounts, which is the second entry in steps, and not repeated by
  // later renders.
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

/**
 * Searched by component, so the place stays right when steps are added or moved. With the list
 * above it is 5.
 */
const TERMS = steps.findIndex(({component}) => component === TermsAndConditionsCard)

/** A parent's sign-up, as the older sign-in screen leads to it. */
export const CreateParentAccount = () => {
  const isSubscribed = useFeatureFlag('SUBSCRIPTIONS_FEATURE')
  const [wasSubscribed, setSubscribed] = useState(isSubscribed)
  const [pricesAt, setPricesAt] = useState(isSubscribed ? 0 : undefined)
  const [page, setPage] = useState(0)
  const isHeld = useIsHeld()

  // The configuration may come late. It turns no page that something is typed on, and nobody agrees without the prices.
  if (isSubscribed !== wasSubscribed && !isHeld) {
    // Setting state during a render is fine here because this line makes the condition false for
    // the next pass. While the screen is held nothing is set, so the difference remains and a
    // later render deals with it.
    setSubscribed(isSubscribed)
    // On an untouched first page the prices come or go at the front. Otherwise a late flag puts
    // them at 5, before the terms: a parent on page 2 meets them later, and one already on page 5
    // sees them in place of the terms, which move to 6. The ?? keeps a place of 0 that is already
    // set. Beyond the untouched first page, switching the flag off doesn't take the prices out.
    if (page === 0 && !areWordsTyped()) setPricesAt(isSubscribed ? 0 : undefined)
    else if (isSubscribed && page <= TERMS) setPricesAt(pricesAt ?? TERMS)
  }

  // Tested against undefined because 0 is a real place: it puts the prices first and the name
  // second. Both slices are copies, so the shared steps array stays as it is.
  const pages =
    pricesAt === undefined ? steps : [...steps.slice(0, pricesAt), prices, ...steps.slice(pricesAt)]
  return <StepFlow title="Create Account" steps={pages} onPage={setPage} />
}
