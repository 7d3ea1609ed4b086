import {selectActiveEarnScreenData, type EarnWeek} from '@/store/earn/weekSelectors'
import type {RootState} from '@/store/types'

type TaskLists = Pick<
  EarnWeek,
  'overdueTaskInstanceIds' | 'incompleteTaskInstanceIds' | 'doneTaskInstanceIds'
>

export const calculateActiveTasks = ({
  overdueTaskInstanceIds = [],
  incompleteTaskInstanceIds = [],
  doneTaskInstanceIds = [],
}: TaskLists) => overdueTaskInstanceIds.length + incompleteTaskInstanceIds.length + doneTaskInstanceIds.length

/** How many tasks a child has this week, done or not; absent until they have been fetched. */
export const selectActiveTaskCount = (state: RootState, memberId: string) => {
  const week = selectActiveEarnScreenData(state, memberId)
  return week.incompleteTaskInstanceIds && calculateActiveTasks(week)
}
