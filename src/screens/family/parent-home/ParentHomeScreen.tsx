/*
 * Builds the signed-in parent's home: announcements, the wallet button, the children's cards and,
 * beneath them, tutorials and the offer to invite. ParentHomeScreen mounts the body only while
 * there is a current user, so its loaders, deep links and modal hook do not run without one.
 * ChildrenCards holds back the content nested in it until its own list has settled, and the
 * referral button is drawn over the scrolling page.
 */
import {useDeferredValue, useState, type PropsWithChildren} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {AddCard} from '@/components/notice-cards/AddCard'
import {TryAgainCard} from '@/components/notice-cards/TryAgainCard'
import {useInvitationText} from '@/components/notice-cards/useInvitationText'
import {useRefresh} from '@/core/hooks/useRefresh'
import {useTranslation} from '@/core/hooks/useTranslation'
import {PaddingView} from '@/design-system/components/PaddingView'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {HOME_LINKS} from '@/routing/links/homeLinks'
import {useDeepLinks} from '@/routing/links/useDeepLinks'
import {navigate} from '@/routing/navigation'
import {ReferralButton} from '@/onboarding-kit/molecules/ReferralButton'
import {PullToRefresh} from '@/platform/refresh'
import {useBiometricIntroductionModal} from '@/screens/session/biometrics/useBiometricIntroductionModal'
import {AnnouncementCard} from '@/screens/settings/announcements/AnnouncementCard'
import {useReferrals} from '@/screens/settings/referrals/useReferrals'
import {TutorialsSlider} from '@/screens/settings/tutorials/TutorialsSlider'
import {analyticsService} from '@/core/analytics/analyticsService'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {fetchChildrensTasks} from '@/store/earn/weekActions'
import {useAppSelector, useAppDispatch} from '@/store/hooks'
import {fetchFamilyNews} from '@/store/members/familyNews'
import {sortedChildrenState, hasChildren, currentUserState} from '@/store/members/selectors'
import {useFamily} from '@/store/members/useFamily'
import {getReferrals} from '@/store/referrals/actions'
import {useFreshWhenSeen} from '@/store/requests/useFreshWhenSeen'
import {placeOf, useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {useStorage} from '@/store/storage/useStorage'
import {ChildCard} from '../child-card/ChildCard'
import {ChildConnectedCard, PLACEHOLDER} from '../child-card/ChildConnectedCard'

/**
 * One card a child; a grey one until the first loading has ended. What lies below comes a moment after them: they
 * would push it down from under a reader's eyes.
 */
const ChildrenCards = ({children: rest}: PropsWithChildren) => {
  const children = useAppSelector(sortedChildrenState)
  const ids = children.map(({memberId}) => memberId)
  const family = useFamily()
  // The joined ids, such as "a,b" for two children, form a string that changes when a child is
  // added, removed or reordered, but not when a new array holds the same ids.
  const tasks = useLoadOnOpen(ids.join(), fetchChildrensTasks)
  useFreshWhenSeen(['earn'], fetchChildrensTasks)
  const place = placeOf(family, ids.length > 0)
  // Tasks count only when there are children to show them for. With the family known and no ids,
  // loading is over at once; with two ids it lasts until the tasks have left the waiting stage.
  const isLoading = place !== 'known' || (ids.length > 0 && tasks.stage === 'waiting')
  // Once drawn, the list takes in a first child at once.
  const [isWaiting, setWaiting] = useState(isLoading)
  // Setting state during render makes React start again before it draws the cards. The check on
  // isWaiting stops a loop, and as nothing sets it back to true, later loading does not bring the
  // grey card back.
  if (isWaiting && !isLoading) setWaiting(false)
  // False on the first render, even if nothing is loading; the real value follows in a deferred
  // render, after the cards.
  const hasRest = useDeferredValue(!isWaiting, false)
  // Has to stay below the hooks, which must run on every render. The nested content is left out
  // too in this case.
  if (place === 'lost') return <TryAgainCard reload={family.reload} />

  return (
    <>
      <SkeletonArea connect={isWaiting}>
        {isWaiting ? (
          <ChildCard {...PLACEHOLDER} />
        ) : (
          ids.map((memberId, index) => (
            <ChildConnectedCard key={memberId} childMemberId={memberId} index={index} />
          ))
        )}
      </SkeletonArea>
      {hasRest ? rest : null}
    </>
  )
}

/** Offers to invite a child; a parent who has one may put it away. */
const InvitationCard = () => {
  // A parent without children gets no onClose, so the offer stays open to them.
  const canClose = useAppSelector(hasChildren)
  const hasInviteCodes = useFeatureFlag('INVITE_CODE_FEATURE')
  const {storage, setValue, StorageType} = useStorage()
  const invitation = useInvitationText(
    hasInviteCodes ? 'Invite your child' : 'Send an email invite to your child',
  )
  return (
    <AddCard
      title="Invite a child"
      message={invitation}
      closedMessage="If you want to invite more children you can do so by going to Settings - Invite a Child."
      isClosed={storage.isChildInviteHidden}
      onPress={() => navigate('InviteAChildStack')}
      onClose={canClose ? () => setValue({key: StorageType.HIDE_INVITE_CHILD, value: true}) : undefined}
    />
  )
}

/**
 * Keyed by the button's variant: label is a translation key, selectedButton the value reported to
 * analytics.
 */
const OFFERS = {
  secondary: {label: 'earnTen', selectedButton: 'EarnTen'},
  primary: {label: 'earnUpToFourHundred', selectedButton: 'EarnUpToFourHundred'},
} as const

/** Floats above the home screen while referrals are on. */
const ReferralOffer = () => {
  const {t} = useTranslation('parentHome')
  const hasReferrals = useFeatureFlag('REFERRAL_FEATURE')
  const {referralsData} = useReferrals()
  if (!hasReferrals) return null
  // A pending referral gives the secondary variant, so "earnTen" is shown and "EarnTen" is
  // tracked. Every other status falls to the primary one.
  const isPending = referralsData.accepterReferralStatus === 'REFERRED_PENDING_CRITERIA'
  const variantType = isPending ? 'secondary' : 'primary'
  const {label, selectedButton} = OFFERS[variantType]

  const press = () => {
    // The variant goes along as a param, so the page that opens knows which offer was pressed.
    navigate('ReferAFriendStack', {screen: 'ReferAndEarnCash', params: {variantType}})
    analyticsService.trackEvent('earn_referral_button_clicked', {selectedButton})
  }

  return (
    <ReferralButton variant={variantType} onPress={press}>
      {t(label)}
    </ReferralButton>
  )
}

const ParentHomeScreenBody = () => {
  const dispatch = useAppDispatch()
  // The first render leaves the offer out, and a deferred one adds it, so it does not hold up the
  // first drawing of the page.
  const hasOffer = useDeferredValue(true, false)
  useDeepLinks(HOME_LINKS)
  useBiometricIntroductionModal()

  // Both requests start together, and the combined promise is fulfilled only when both have
  // succeeded.
  const refresh = useRefresh(() => Promise.all([dispatch(fetchFamilyNews()), dispatch(getReferrals())]))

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
  // Reduced to a boolean, so changes to the user's details do not redraw this component; only
  // signing in or out does.
  const isSignedIn = useAppSelector((state) => currentUserState(state) !== undefined)
  return isSignedIn ? <ParentHomeScreenBody /> : null
}

/**
 * The bottom padding of 70 leaves 30 clear beyond the tag's 40. The slider's horizontal margin of
 * -20 cancels the padding of 20, so it reaches the edges; change the two together.
 */
const styles = StyleSheet.create({
  screen: {flex: 1},
  // The offer's tag, 40 high, floats over the end of the page.
  content: {padding: 20, paddingBottom: 70},
})
