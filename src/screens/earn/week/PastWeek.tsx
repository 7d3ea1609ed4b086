import {Image} from '@/design-system/components/Image'
import {selectPayoutChildResultsLoading} from '@/store/earn/selectors'
import {useAppSelector} from '@/store/hooks'
import {EarnCard} from '../cards/EarnCard'
import {EarningsCard} from '../cards/EarningsCard'
import {TaskListSection} from '../cards/TaskListSection'
import type {WeekProps} from './ActiveWeek'

/** What a past week brought, what it didn't, and why. */
export const PastWeek = ({childMemberId, week, isSeen}: WeekProps) => {
  const isFetching = useAppSelector(selectPayoutChildResultsLoading)
  const {doneTaskInstanceIds: done = [], incompleteTaskInstanceIds: incomplete = []} = week
  const isLoading = isFetching && !isSeen
  return (
    <>
      <EarningsCard {...week} isLoading={isLoading} />
      {!isFetching && done.length + incomplete.length === 0 ? (
        <Image source="tumbleweed" width={150} height={150} alignSelf="center" mt={20} />
      ) : null}
      {isLoading ? (
        <EarnCard title="DONE" isLoading />
      ) : (
        <>
          <TaskListSection childMemberId={childMemberId} title="DONE" taskInstanceIds={done} />
          <TaskListSection childMemberId={childMemberId} title="INCOMPLETE" taskInstanceIds={incomplete} />
        </>
      )}
    </>
  )
}
