/*
 * Puts together a child's home screen: the lock notice, the allowance and task cards, and the
 * tutorials. One request for the active week serves both cards, and placeOf then gives each its
 * own place, depending on whether its data is already known. That place decides between the card,
 * its skeleton and leaving it out in favour of a retry card. Pulling down runs a different
 * request, for the family news.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {TryAgainCard} from '@/components/notice-cards/TryAgainCard'
import {useRefresh} from '@/core/hooks/useRefresh'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {HOME_LINKS} from '@/routing/links/homeLinks'
import {useDeepLinks} from '@/routing/links/useDeepLinks'
import {PullToRefresh} from '@/platform/refresh'
import {useChildTriviaBookmark} from '@/screens/play/bookmark/useChildTriviaBookmark'
import {useBiometricIntroductionModal} from '@/screens/session/biometrics/useBiometricIntroductionModal'
import {TutorialsSlider} from '@/screens/settings/tutorials/TutorialsSlider'
import {selectIsAllowanceKnown} from '@/store/earn/selectors'
import {fetchActiveWeek} from '@/store/earn/weekActions'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {fetchFamilyNews} from '@/store/members/familyNews'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {useFamily} from '@/store/members/useFamily'
import {useFreshWhenSeen} from '@/store/requests/useFreshWhenSeen'
import {placeOf, useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {selectActiveTaskCount} from '../child-card/activeTasks'
import {AllowanceCard} from './AllowanceCard'
import {CardLockInfoMessage} from './CardLockInfoMessage'
import {HEIGHT} from './HomeInfoCard'
import {TaskCard} from './TaskCard'

/** The child's Home: the next allowance and this week's tasks. */
export const ChildHome = () => {
  const dispatch = useAppDispatch()
  const memberId = useAppSelector(getCurrentUserMemberId)
  const taskCount = useAppSelector((state) => selectActiveTaskCount(state, memberId))
  const isAllowanceKnown = useAppSelector((state) => selectIsAllowanceKnown(state, memberId))
  useFamily()
  // Shared by the two hooks below, so that opening the screen and refreshing 'earn' ask for the
  // same member's week.
  const loadWeek = () => fetchActiveWeek(memberId)
  const week = useLoadOnOpen(memberId, loadWeek)
  useFreshWhenSeen(['earn'], loadWeek)
  const allowance = placeOf(week, isAllowanceKnown)
  // Compared with undefined because a count of 0 is a known answer, for which the card says that
  // no tasks have been set up. The fallback to 0 in the markup only gives the card a number to
  // draw with while the count is unknown.
  const tasks = placeOf(week, taskCount !== undefined)
  const refresh = useRefresh(() => dispatch(fetchFamilyNews()))
  useDeepLinks(HOME_LINKS)
  useBiometricIntroductionModal()
  useChildTriviaBookmark(0, 24)

  // The retry card comes last in the row. If only the allowance is 'lost', row-reverse puts the
  // retry card on the left and the task card stays on the right; if only the tasks are, the plain
  // order keeps the allowance on the left. If both are, a single retry card fills the row, and its
  // reload repeats the one request behind both.
  return (
    <ScrollView contentContainerStyle={styles.content} refreshControl={<PullToRefresh {...refresh} />}>
      <CardLockInfoMessage mx={10} />
      {/* What is known keeps its side. */}
      <Box flexDirection={allowance === 'lost' ? 'row-reverse' : 'row'} alignItems="stretch">
        {allowance === 'lost' ? null : (
          <SkeletonArea connect={allowance === 'grey'}>
            <AllowanceCard childMemberId={memberId} />
          </SkeletonArea>
        )}
        {tasks === 'lost' ? null : (
          <SkeletonArea connect={tasks === 'grey'}>
            <TaskCard amountOfActiveTaskPayouts={taskCount ?? 0} />
          </SkeletonArea>
        )}
        {allowance === 'lost' || tasks === 'lost' ? (
          <Box flex={1} m={10} minHeight={HEIGHT} justifyContent="center">
            <TryAgainCard
              svgSource={undefined}
              body="Looks like something went wrong."
              reload={week.reload}
            />
          </Box>
        ) : null}
      </Box>
      <Text variant="hero" fontSize={14} textAlign="center" mt={20} accessibilityRole="header">
        MY ZUNTO
      </Text>
      <TutorialsSlider mt={20} mx={-10} />
    </ScrollView>
  )
}

/**
 * paddingBottom overrides padding for that edge: 40 at the bottom, 10 on the other three sides.
 * The slider's mx of -10 offsets the side padding, so the two values belong together.
 */
const styles = StyleSheet.create({content: {padding: 10, paddingBottom: 40}})
