/*
 * Draws a referral button whose wording, look and click event all follow from one variant key.
 * That key comes from the accepter's referral status and is also handed to the screen the press
 * opens, so the two agree.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {ReferralButton} from '@/onboarding-kit/molecules/ReferralButton'
import {navigate} from '@/navigation/navigation'
import {useReferrals} from '@/screens/settings/referrals/useReferrals'
import {analyticsService} from '@/services/analytics/analyticsService'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'

const OFFERS = {
  secondary: {label: 'earnTen', selectedButton: 'EarnTen'},
  primary: {label: 'earnUpToFourHundred', selectedButton: 'EarnUpToFourHundred'},
} as const

/** Floats above the home screen while referrals are on. */
export const ReferralOffer = () => {
  const {t} = useTranslation('parentHome')
  const hasReferrals = useFeatureFlag('REFERRAL_FEATURE')
  const {referralsData} = useReferrals()
  // Stands below the hooks because React needs the same hooks called in the same order on every
  // render, whatever the flag says.
  if (!hasReferrals) return null
  const isPending = referralsData.accepterReferralStatus === 'REFERRED_PENDING_CRITERIA'
  // A pending status gives 'secondary', hence the label 'earnTen' and the tracked name 'EarnTen';
  // other statuses give 'primary'.
  const variantType = isPending ? 'secondary' : 'primary'
  const {label, selectedButton} = OFFERS[variantType]

  const press = () => {
    navigate('ReferAFriendStack', {screen: 'ReferAndEarnCash', params: {variantType}})
    analyticsService.trackEvent('earn_referral_button_clicked', {selectedButton})
  }

  return (
    <ReferralButton variant={variantType} onPress={press}>
      {t(label)}
    </ReferralButton>
  )
}
