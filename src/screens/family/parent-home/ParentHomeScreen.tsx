import {useDeferredValue} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useRefresh} from '@/core/hooks/useRefresh'
import {PaddingView} from '@/design-system/components/PaddingView'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {HOME_LINKS} from '@/navigation/links/homeLinks'
import {useDeepLinks} from '@/navigation/links/useDeepLinks'
import {navigate} from '@/navigation/navigation'
import {PullToRefresh} from '@/platform/refresh'
import {AnnouncementCard} from '@/screens/settings/announcements/AnnouncementCard'
import {useBiometricIntroductionModal} from '@/screens/session/biometrics/useBiometricIntroductionModal'
import {TutorialsSlider} from '@/screens/settings/tutorials/TutorialsSlider'
import {fetchChildrensTasks} from '@/store/earn/weekActions'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {fetchFamilyNews} from '@/store/members/familyNews'
import {currentUserState} from '@/store/members/selectors'
import {getReferrals} from '@/store/referrals/actions'
import {loadInTurn} from '@/store/requests/loadInTurn'
import {ChildrenCards} from './ChildrenCards'
import {InvitationCard} from './InvitationCard'
import {ReferralOffer} from './ReferralOffer'

const ParentHomeScreenBody = () => {
  const dispatch = useAppDispatch()
  const hasOffer = useDeferredValue(true, false)
  useDeepLinks(HOME_LINKS)
  useBiometricIntroductionModal()

  const refresh = useRefresh(() =>
    Promise.all([
      dispatch(fetchFamilyNews()),
      dispatch(loadInTurn(fetchChildrensTasks)),
      dispatch(loadInTurn(getReferrals)),
    ]),
  )

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} refreshControl={<PullToRefresh {...refresh} />}>
        <AnnouncementCard />
        <ZuntoButton label="Add funds to Wallet" onPress={() => navigate('AddFundsStack')} />
        <PaddingView factor={2} />
        <ChildrenCards>
          <Text fontFamily="black" textAlign="center" mt={20} accessibilityRole="header">
            MY ZUNTO
          </Text>
          <TutorialsSlider my={20} mx={-20} />
          <InvitationCard />
        </ChildrenCards>
      </ScrollView>
      {hasOffer ? <ReferralOffer /> : null}
    </View>
  )
}

/** The parent's Home: the family at a glance. */
export const ParentHomeScreen = () => {
  const isSignedIn = useAppSelector((state) => currentUserState(state) !== undefined)
  return isSignedIn ? <ParentHomeScreenBody /> : null
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  // The offer's tag, 40 high, floats over the end of the page.
  content: {padding: 20, paddingBottom: 70},
})
