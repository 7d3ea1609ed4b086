import {useEffect} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {useRefresh} from '@/core/hooks/useRefresh'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {useSkeletonData} from '@/design-system/skeleton/useSkeletonData'
import {HOME_LINKS} from '@/navigation/links/homeLinks'
import {useDeepLinks} from '@/navigation/links/useDeepLinks'
import {PullToRefresh} from '@/platform/refresh'
import {useBiometricIntroductionModal} from '@/screens/session/biometrics/useBiometricIntroductionModal'
import {TutorialsSlider} from '@/screens/settings/tutorials/TutorialsSlider'
import {getChildAllowance} from '@/store/earn/allowanceActions'
import {selectActiveTaskPayoutsLoading} from '@/store/earn/selectors'
import {getActiveTaskPayouts} from '@/store/earn/taskActions'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import type {AppThunk} from '@/store/types'
import {selectActiveTaskCount} from '../child-card/activeTasks'
import {AllowanceCard} from './AllowanceCard'
import {CardLockInfoMessage} from './CardLockInfoMessage'
import {TaskCard} from './TaskCard'

const fetchWeek =
  (memberId: string): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    Promise.all([dispatch(getChildAllowance(memberId)), dispatch(getActiveTaskPayouts(memberId))])

/** The child's Home: the next allowance and this week's tasks. */
export const ChildHome = () => {
  const dispatch = useAppDispatch()
  const memberId = useAppSelector(getCurrentUserMemberId)
  const taskCount = useAppSelector((state) => selectActiveTaskCount(state, memberId))
  const isLoadingTasks = useAppSelector(selectActiveTaskPayoutsLoading)
  const refresh = useRefresh(() => dispatch(fetchWeek(memberId)))
  const {connector, data = 0} = useSkeletonData(
    {
      realData: taskCount,
      placeHolderData: 0,
      isLoadingPredicate: ({attempts}) => attempts === 0 || isLoadingTasks,
    },
    [isLoadingTasks],
  )
  useDeepLinks(HOME_LINKS)
  useBiometricIntroductionModal()

  useEffect(() => {
    if (memberId) void dispatch(fetchWeek(memberId))
  }, [memberId, dispatch])

  return (
    <ScrollView contentContainerStyle={styles.content} refreshControl={<PullToRefresh {...refresh} />}>
      <CardLockInfoMessage mx={10} />
      <Box flexDirection="row" alignItems="stretch">
        <AllowanceCard childMemberId={memberId} />
        <SkeletonArea connect={connector}>
          <TaskCard amountOfActiveTaskPayouts={data} />
        </SkeletonArea>
      </Box>
      <Text variant="hero" fontSize={14} textAlign="center" mt={20} accessibilityRole="header">
        MY ZUNTO
      </Text>
      <TutorialsSlider mt={20} mx={-10} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({content: {padding: 10, paddingBottom: 40}})
