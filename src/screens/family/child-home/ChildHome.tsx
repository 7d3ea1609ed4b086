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
import {getChildAllowance} from '@/store/earn/allowanceActions'
import {selectActiveTaskPayoutsLoading} from '@/store/earn/selectors'
import {getActiveTaskPayouts} from '@/store/earn/taskActions'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {fetchFamilyNews} from '@/store/members/familyNews'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {useFamily} from '@/store/members/useFamily'
import {useFreshWhenSeen} from '@/store/requests/useFreshWhenSeen'
import {together, useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {selectActiveTaskCount} from '../child-card/activeTasks'
import {AllowanceCard} from './AllowanceCard'
import {CardLockInfoMessage} from './CardLockInfoMessage'
import {TaskCard} from './TaskCard'

/** The child's Home: the next allowance and this week's tasks. */
export const ChildHome = () => {
  const dispatch = useAppDispatch()
  const memberId = useAppSelector(getCurrentUserMemberId)
  const taskCount = useAppSelector((state) => selectActiveTaskCount(state, memberId)) ?? 0
  const isLoadingTasks = useAppSelector(selectActiveTaskPayoutsLoading)
  useFamily()
  const allowance = useLoadOnOpen(memberId, () => getChildAllowance(memberId))
  const tasks = useLoadOnOpen(memberId, () => getActiveTaskPayouts(memberId))
  const week = together(allowance, tasks)
  useFreshWhenSeen(['earn'], () => getActiveTaskPayouts(memberId))
  const areTasksUnknown = tasks.isMissing || isLoadingTasks
  const refresh = useRefresh(() => Promise.all([week.reload(), dispatch(fetchFamilyNews())]))
  useDeepLinks(HOME_LINKS)
  useBiometricIntroductionModal()
  useChildTriviaBookmark(0, 24)

  return (
    <ScrollView contentContainerStyle={styles.content} refreshControl={<PullToRefresh {...refresh} />}>
      <CardLockInfoMessage mx={10} />
      <Box flexDirection="row" alignItems="stretch">
        <AllowanceCard childMemberId={memberId} isMissing={allowance.isMissing} />
        <SkeletonArea connect={areTasksUnknown}>
          <TaskCard amountOfActiveTaskPayouts={areTasksUnknown ? 0 : taskCount} />
        </SkeletonArea>
      </Box>
      {week.isLost ? (
        <Box m={10}>
          <TryAgainCard reload={week.reload} />
        </Box>
      ) : null}
      <Text variant="hero" fontSize={14} textAlign="center" mt={20} accessibilityRole="header">
        MY ZUNTO
      </Text>
      <TutorialsSlider mt={20} mx={-10} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({content: {padding: 10, paddingBottom: 40}})
