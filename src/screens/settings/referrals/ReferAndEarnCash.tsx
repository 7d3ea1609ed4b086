import {ScrollView} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {navigate} from '@/navigation/navigation'
import {useScreenParams} from '@/navigation/screen'
import {Text} from '@/onboarding-kit/atoms/Text'
import {Link} from '@/onboarding-kit/molecules/Link'
import {analyticsService} from '@/services/analytics/analyticsService'
import {GiftAnimation} from './GiftAnimation'
import {ReferralCode} from './ReferralCode'
import {ReferralTermsSection} from './ReferralTermsSection'
import {hasReferredMost} from './tiers'
import {useReferralModals} from './useReferralModals'
import {useReferrals} from './useReferrals'

const seeDetails = () => {
  navigate('ReferAFriendSeeDetails')
  analyticsService.trackAttribution('RAF_see_tier_details_clicked')
}

/** The parent's code for friends, and what it earns both. */
export const ReferAndEarnCash = () => {
  const {t} = useTranslation('referAFriend')
  const {variantType} = useScreenParams('ReferAndEarnCash')
  const {referralsData, ...progress} = useReferrals()
  useReferralModals(progress, variantType)
  const offer = hasReferredMost(referralsData.totalNumberReferred) ? 'maximumReferred' : 'main'

  return (
    <ScrollView>
      <GiftAnimation />
      <Box p={20}>
        <Text weight="900" fontSize={24} textTransform="uppercase" accessibilityRole="header">
          {t('referAndEarnCash.title')}
        </Text>
        <Text weight="700" fontSize={18} pb={20}>
          {t('referAndEarnCash.subtitle')}
        </Text>
        <Text pb={40}>
          {`${t(`referAndEarnCash.${offer}`)} `}
          <Link fontFamily="bold" onPress={seeDetails}>
            {t('referAndEarnCash.link')}
          </Link>
        </Text>
        <ReferralCode code={referralsData.referralCode} />
      </Box>
      <ReferralTermsSection />
    </ScrollView>
  )
}
