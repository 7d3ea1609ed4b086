/*
 * Shows the current week: the earnings, the allowance and the tasks by how they stand. Allowance
 * and tasks arrive separately, so each has its own place, which is grey while awaited, known once
 * the store has it, or lost when reading ended without it. The cards follow from these two places,
 * and one half can be shown while the other is missing. A running pay day replaces the whole week
 * with a single card.
 */
import {useListsInReach} from '@/components/lists/useListsInReach'
import {AddCard} from '@/components/notice-cards/AddCard'
import {NoActivityCard} from '@/components/notice-cards/NoActivityCard'
import {TryAgainCard} from '@/components/notice-cards/TryAgainCard'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {selectIsPayDayRunning} from '@/store/earn/historySelectors'
import {
  selectActiveTaskPayoutsLoading,
  selectAllowanceIsLoading,
  selectIsAllowanceKnown,
} from '@/store/earn/selectors'
import type {EarnWeek} from '@/store/earn/weekSelectors'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserParent, isCurrentUserChild} from '@/store/members/selectors'
import {placeOf, type Loading} from '@/store/requests/useLoadOnOpen'
import {AllowanceCard} from '../cards/AllowanceCard'
import {EarnCard} from '../cards/EarnCard'
import {EarningsCard} from '../cards/EarningsCard'
import {openTaskCreation} from '../cards/openTaskCreation'
import {TaskListSection} from '../cards/TaskListSection'
import {useSteadyRows} from '../cards/useSteadyRows'

/** Stands in place of the active week from pay day until it is settled. */
const PayDayProcessingCard = () => {
  const isParent = useAppSelector(isCurrentUserParent)
  return (
    <Card alignItems="center" mb={20}>
      <Svg source="CoinIntoWallet" size={120} />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mt={20} mb={10}>
        We're Working on It
      </Text>
      <Text variant="book" textAlign="center">
        {isParent
          ? "We're working on your child's pay for this week. Please come back later to make changes to tasks or allowance."
          : "We're calculating your Pay Day. Please come back later to see or complete your tasks."}
      </Text>
    </Card>
  )
}

export interface WeekProps {
  childMemberId: string
  week: EarnWeek
  /** Keeps its figures while they are fetched again. */
  isSeen: boolean
}

const NOTHING_YET =
  'It looks like your parent hasn’t set up any allowance or tasks yet. Check back here when you have received a notification that they have.'

/** The tasks by how they stand. The child whom they belong to ticks them off. */
const ActiveTasks = ({
  childMemberId,
  week,
  hasTasks,
}: Pick<WeekProps, 'childMemberId' | 'week'> & {hasTasks: boolean}) => {
  const isParent = useAppSelector(isCurrentUserParent)
  // For a child this stays empty, whatever the week holds.
  const notCompletable = (isParent && week.notCompletableTaskPayoutIds) || []
  const {
    incompleteTaskInstanceIds: incomplete = [],
    overdueTaskInstanceIds = [],
    doneTaskInstanceIds = [],
  } = week
  // The lists are told apart by position from here on. The second holds payout ids and the others
  // instance ids, so their order must match the way rows is read below.
  const {rows, ticking} = useSteadyRows([
    incomplete,
    notCompletable,
    overdueTaskInstanceIds,
    doneTaskInstanceIds,
  ])
  const [active, nextWeek, overdue, done] = useListsInReach(rows[0], rows[1], rows[2], rows[3])
  // True once as many rows are in reach as the two lists hold. With 12 and 3 ids but 10 rows in
  // reach, the button for a new task waits, so that it doesn't appear in the middle of the list.
  const isActiveWhole = active.length + nextWeek.length === incomplete.length + notCompletable.length
  // A parent sees the same sections without the means to tick tasks off.
  const section = {childMemberId, ticking: isParent ? undefined : ticking}
  return (
    <>
      <TaskListSection
        {...section}
        title="ACTIVE"
        taskInstanceIds={active}
        notCompletableTaskPayoutIds={nextWeek}
        showCreateTaskButton={isParent && hasTasks && isActiveWhole}
      />
      <TaskListSection {...section} title="OVERDUE" taskInstanceIds={overdue} overdue />
      <TaskListSection {...section} title="DONE" taskInstanceIds={done} />
    </>
  )
}

/** This week: what it may bring, the allowance, and the tasks. */
export const ActiveWeek = ({childMemberId, week, isSeen, loading}: WeekProps & {loading: Loading}) => {
  const isParent = useAppSelector(isCurrentUserParent)
  const isChild = useAppSelector(isCurrentUserChild)
  const isPayDayRunning = useAppSelector(selectIsPayDayRunning)
  const isAllowanceKnown = useAppSelector((state) => selectIsAllowanceKnown(state, childMemberId))
  const isAllowanceLoading = useAppSelector(selectAllowanceIsLoading)
  const areTasksLoading = useAppSelector(selectActiveTaskPayoutsLoading)
  const allowance = placeOf(loading, isAllowanceKnown)
  // A list without entries still counts as known. It is the absence of the list that means no
  // answer has come.
  const tasks = placeOf(loading, !!week.incompleteTaskInstanceIds)
  const isLost = allowance === 'lost' || tasks === 'lost'
  // Stays below the hooks, since React needs them to run in the same order at each render.
  if (isPayDayRunning) return <PayDayProcessingCard />

  // The lists that can be absent are skipped by the check below. A child is not counted as having
  // tasks on the strength of those that only a parent is shown.
  const lists = [
    week.incompleteTaskInstanceIds,
    week.overdueTaskInstanceIds,
    week.doneTaskInstanceIds,
    isParent ? week.notCompletableTaskPayoutIds : undefined,
  ]
  const hasTasks = lists.some((ids) => !!ids?.length)
  const hasAllowance = !!week.allowancePayoutAmount?.gt(0)
  // From the first frame: what other screens have read would show, and turn grey at once.
  const isFirstReading = loading.stage === 'waiting'
  // A seen week turns grey only for want of an answer. An unseen one also waits out the first
  // reading and later fetches, even if the store already has figures: an allowance known during
  // the waiting stage is shown at once if seen, and as a placeholder if not.
  const isAllowanceComing = allowance === 'grey' || (!isSeen && (isFirstReading || isAllowanceLoading))
  // The first reading needs no mention here, because the earnings card joins both flags and the
  // allowance flag already covers it.
  const areTasksComing = tasks === 'grey' || (!isSeen && areTasksLoading)

  return (
    <>
      {/* Half of the figures would make a wrong sum. */}
      {isLost ? null : (
        <EarningsCard {...week} isActiveTask isLoading={isAllowanceComing || areTasksComing} />
      )}
      {isChild && allowance === 'known' && tasks === 'known' && !hasTasks && !hasAllowance ? (
        <NoActivityCard source="childEarnNoActivity" paragraphs={[NOTHING_YET]} />
      ) : null}
      {allowance === 'lost' ? null : (
        <AllowanceCard
          childMemberId={childMemberId}
          hasTasks={tasks === 'grey' ? undefined : hasTasks}
          isAllowanceLoading={isAllowanceComing}
        />
      )}
      {isParent && !hasTasks ? (
        <AddCard
          title="Add a Task"
          message="Help your kids be more responsible and earn some cash by doing things around the house."
          onPress={() => openTaskCreation(childMemberId)}
        />
      ) : null}
      {tasks === 'grey' ? <EarnCard title="ACTIVE" isLoading /> : null}
      {tasks === 'known' ? (
        <ActiveTasks childMemberId={childMemberId} week={week} hasTasks={hasTasks} />
      ) : null}
      {isLost ? <TryAgainCard reload={loading.reload} /> : null}
    </>
  )
}
