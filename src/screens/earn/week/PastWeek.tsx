/*
 * Shows a closed week as its earnings, followed by a tumbleweed when it had no tasks, and its done
 * and incomplete lists. The figures arrive through the `week` prop, while useLoadOnOpen asks for
 * the results of the pay date and tells whether they are missing. That answer and `isSeen`
 * together choose between placeholders and real content.
 */
import {useListsInReach} from '@/components/lists/useListsInReach'
import {Image} from '@/design-system/components/Image'
import {getPayoutChildResultsForPreviousPayoutDate} from '@/store/earn/taskActions'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {EarnCard} from '../cards/EarnCard'
import {EarningsCard} from '../cards/EarningsCard'
import {TaskListSection} from '../cards/TaskListSection'
import type {WeekProps} from './ActiveWeek'

/** What a past week brought, what it didn't, and why. */
export const PastWeek = ({childMemberId, week, payoutDate, isSeen}: WeekProps) => {
  const {isMissing} = useLoadOnOpen(
    payoutDate.format(),
    () =>
      getPayoutChildResultsForPreviousPayoutDate({memberId: childMemberId, previousPayoutDate: payoutDate}),
    {insists: true},
  )
  const {doneTaskInstanceIds: done = [], incompleteTaskInstanceIds: incomplete = []} = week
  const [doneInReach, incompleteInReach] = useListsInReach(done, incomplete)
  // Tests the prop and not `done`, whose default is an array and so truthy. A seen week whose list
  // is [] therefore counts as loaded and gets the tumbleweed.
  const isLoading = isMissing && !(isSeen && week.doneTaskInstanceIds)
  return (
    <>
      <EarningsCard {...week} isLoading={isLoading} />
      {!isLoading && done.length + incomplete.length === 0 ? (
        <Image source="tumbleweed" width={150} height={150} alignSelf="center" mt={20} />
      ) : null}
      {isLoading ? (
        <EarnCard title="DONE" isLoading />
      ) : (
        <>
          <TaskListSection childMemberId={childMemberId} title="DONE" taskInstanceIds={doneInReach} />
          <TaskListSection
            childMemberId={childMemberId}
            title="INCOMPLETE"
            taskInstanceIds={incompleteInReach}
          />
        </>
      )}
    </>
  )
}
