import {ScrollView} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/onboarding-kit/atoms/Text'
import {ReferralTermsSection} from './ReferralTermsSection'
import {ReferralTierList} from './ReferralTierList'
import {TIERS, tierTextOf} from './tiers'
import {useReferrals} from './useReferrals'

/** How much every new member earns, and how far one has come. */
export const ReferAFriendSeeDetails = () => {
  const {t} = useTranslation('referAFriend')
  const {referralsData} = useReferrals()
  return (
    <ScrollView>
      <Box p={20}>
        <Text fontSize={14} textAlign="center" mx={10} mb={20}>
          {t(tierTextOf(referralsData.totalNumberReferred))}
        </Text>
      </Box>
      <ReferralTierList data={TIERS} />
      <Box p={20}>
        <Text fontSize={10} weight="bold" opacity={0.6}>
          {t('referSeeDetails.tierInfo')}
        </Text>
      </Box>
      <ReferralTermsSection />
    </ScrollView>
  )
}
