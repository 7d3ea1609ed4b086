/*
 * Draws a row for each tier, in the order given, with its name and circles on the left and its
 * price on the right. The rows depend on the tier data and the `referAFriend` texts alone.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/onboarding-kit/atoms/Text'
import {SvgBox} from '@/onboarding-kit/atoms/SvgBox'
import type {ReferralTier} from './tiers'

const Tier = ({title, amount, fullfiled, price}: ReferralTier) => {
  const {t} = useTranslation('referAFriend')
  // The number matters only as zero or not, so a row's circles are all alike: `amount` 2 with
  // `fullfiled` 4 gives two green pairs, `amount` 5 with 0 gives five empty ones.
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
      <Text mr={12}>
        <Text weight="bold" fontSize={20}>{`$${price}`}</Text>
        {t('referSeeDetails.tierPerReferral')}
      </Text>
    </View>
  )
}

/** What each new member is worth, and how many of them. */
export const ReferralTierList = ({data}: {data: readonly ReferralTier[]}) => (
  <>
    {data.map((tier) => (
      <Tier key={tier.title} {...tier} />
    ))}
  </>
)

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
