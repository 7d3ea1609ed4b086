/*
 * Shows what each tier of referrals pays, under a text that depends on how many members were
 * referred. The rows are drawn from the TIERS list, while the number comes from useReferrals and
 * only chooses the text. Tier draws its amount as pairs of circles.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {SvgBox} from '@/onboarding-kit/atoms/SvgBox'
import {Text} from '@/onboarding-kit/atoms/Text'
import {ReferralPage} from './ReferralPage'
import {type ReferralTier, TIERS, tierTextOf} from './tiers'
import {useReferrals} from './useReferrals'

/**
 * The title is also the end of a translation key and the key of the row in the list, so a new tier
 * needs a title of its own and a text under referSeeDetails.
 */
const Tier = ({title, amount, fullfiled, price}: ReferralTier) => {
  const {t} = useTranslation('referAFriend')
  // One colour serves the whole tier: with an amount of 3 there are three pairs, so six circles,
  // all green or all empty.
  const circle = fullfiled ? 'greenCircle' : 'emptyCircle'
  return (
    <View style={styles.row}>
      <Box flexShrink={1}>
        <Text weight="bold" px={12}>
          {t(`referSeeDetails.${title}`)}
        </Text>
        <Box flexDirection="row" flexWrap="wrap" pl={15}>
          {Array.from({length: amount}, (_, pair) => (
            <Box key={pair} flexDirection="row" p={5}>
              <SvgBox source={circle} mr={3} />
              <SvgBox source={circle} />
            </Box>
          ))}
        </Box>
      </Box>
      <Text mr={12} flexShrink={0}>
        <Text weight="bold" fontSize={20}>{`$${price}`}</Text>
        {t('referSeeDetails.tierPerReferral')}
      </Text>
    </View>
  )
}

/** What each new member is worth, and how many of them. */
const ReferralTierList = ({data}: {data: readonly ReferralTier[]}) => (
  <>
    {data.map((tier) => (
      <Tier key={tier.title} {...tier} />
    ))}
  </>
)

/** How much every new member earns, and how far one has come. */
export const ReferAFriendSeeDetails = () => {
  const {t} = useTranslation('referAFriend')
  // tierTextOf turns the number into a translation key, not into the text itself, so its result
  // still has to pass through t.
  const {referralsData} = useReferrals()
  return (
    <ReferralPage>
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
    </ReferralPage>
  )
}

/**
 * The title may shrink and its circles wrap, while the price keeps its width, so a tier with many
 * pairs grows in height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: 'white',
    borderBottomWidth: 0.3,
    borderColor: 'rgba(0, 0, 0, 0.2)',
    paddingTop: 10,
    paddingBottom: 10,
  },
})
