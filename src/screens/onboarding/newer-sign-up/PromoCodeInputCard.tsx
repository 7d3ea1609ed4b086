/*
 * Lets a new parent apply a friend's promo code or skip the step. The main button runs the server
 * action, and when its loading display finishes after a success, goOn turns the page. Until then
 * isBusy keeps the skip button closed, so that the page isn't turned a second time.
 */
import {useState} from 'react'
import {useStay} from '@/components/useStay'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {Button} from '@/onboarding-kit/molecules/Button'
import {InputCode} from '@/onboarding-kit/molecules/InputCode'
import {applyReferralPromoCode} from '@/store/parent/actions'
import {useServerAction} from '@/store/requests/useServerAction'
import type {SignUpStepProps} from '../sign-up/types'
import {PageTitle} from './PageTitle'

/**
 * Counts a failure as a wrong code when it carries a non-empty errorReason: {errorReason:
 * 'EXPIRED'} gives true. A plain Error gives false, and then the button alone shows the failure.
 */
const isRefusedCode = (error: unknown) =>
  typeof error === 'object' && error !== null && 'errorReason' in error && !!error.errorReason

/** A friend's code, or none. */
export const PromoCodeInputCard = ({goToNextPage}: SignUpStepProps) => {
  const {t} = useTranslation('referAFriend')
  const {run, status, isLoading, isFailed, error, reset} = useServerAction(applyReferralPromoCode)
  // Also while the button still shows that the code is good.
  const isBusy = isLoading || status === 'succeeded'
  const {letGo} = useStay({isLoading}, isBusy)
  const [promoCode, setPromoCode] = useState('')
  const goOn = () => {
    // The status is still 'succeeded' here, so isBusy is still true; the hold is released before
    // the page turns.
    letGo()
    goToNextPage()
  }

  // In the title, replace with a string changes the first blank alone: "Refer a friend" becomes
  // "REFER" on one line and "A FRIEND" on the next.
  return (
    <Box p={20}>
      <PageTitle>{t('promoCodeParentOnboardingScreen.title').toUpperCase().replace(' ', '\n')}</PageTitle>
      <Text variant="body1-book" mb={20}>
        {t('promoCodeParentOnboardingScreen.main')}
      </Text>
      <InputCode
        accessibilityLabel={t('promoCodeParentOnboardingScreen.accessibilityLabel')}
        value={promoCode}
        onChangeText={(typed) => {
          setPromoCode(typed)
          // The outcome belongs to the code that was sent, so its error mustn't stand under a
          // changed one.
          reset()
        }}
        isChecked={isBusy}
        autoCapitalize="characters"
        autoCorrect={false}
        error={isFailed && isRefusedCode(error) ? 'Invalid Code. Please try again.' : undefined}
      />
      <Box mt={30} gap={10}>
        <Button
          isLoading={isLoading}
          isFailed={isFailed}
          onPress={() => void run(promoCode)}
          onLoadingFinish={() => status === 'succeeded' && goOn()}
        >
          {t('promoCodeParentOnboardingScreen.primaryCta')}
        </Button>
        <Button variant="secondary" disabled={isBusy} onPress={goToNextPage}>
          {t('promoCodeParentOnboardingScreen.secondaryCta')}
        </Button>
      </Box>
    </Box>
  )
}
