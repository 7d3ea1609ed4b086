/*
 * Works out from a task's instances, template and payout how each of its days stands, which badge
 * it gets, and the flags that its note is chosen by. Everything hangs on comparing today with the
 * due dates and the pay day. These are strings with year, month and day in that order, so
 * comparing them as text follows the calendar.
 */
import type {ImageName} from '@/design-system/components/Image'
import {daysOf} from '@/store/earn/recurrence'
import {RepeatSchedule, type TaskInstance, type TaskPayout, type TaskTemplate} from '@/store/earn/types'
import {weekdayOf, weekdays} from '../weekdays'

export type DayState = 'done' | 'overdue' | 'missed' | 'notAvailable' | 'toDo'

export interface TaskDay {
  key: string
  name: string
  state: DayState
}

interface Task {
  instances: readonly TaskInstance[]
  payout?: TaskPayout
  template?: TaskTemplate
  /** Today, as "YYYY-MM-DD". */
  today: string
}

/** How a task stands in the week that its payout pays for. */
export const describeTask = ({instances, payout, template, today}: Task) => {
  const isWeekly = template?.repeatSchedule === RepeatSchedule.WEEKLY
  /** The pay day has come: nothing of this week changes any more. */
  const isHistory = !!payout && today >= payout.payoutDate
  // A task due today is not overdue yet: with today at 2026-03-04, one due on 2026-03-04 is still
  // to do.
  const isOverdue = ({completedAt, dueDate}: TaskInstance) => !completedAt && dueDate < today
  const isAnyOverdue = instances.some(isOverdue)
  const isAllDone = instances.length > 0 && instances.every(({completedAt}) => !!completedAt)

  const available = instances.map(({dueDate}) => weekdayOf(dueDate))
  // Scheduled days without an instance this week. With Monday, Wednesday and Friday scheduled and
  // instances for Wednesday and Friday, Monday is left.
  const notAvailable = daysOf(template?.momentRecurOptions).filter((day) => !available.includes(day))

  const stateOf = (instance: TaskInstance): DayState => {
    if (instance.completedAt) return 'done'
    if (!isOverdue(instance)) return 'toDo'
    return isHistory ? 'missed' : 'overdue'
  }
  const days: TaskDay[] = [
    ...notAvailable.map((day) => ({key: `day ${day}`, name: weekdays[day], state: 'notAvailable' as const})),
    ...instances.map((instance) => ({
      key: instance.taskInstanceId,
      name: weekdays[weekdayOf(instance.dueDate)],
      state: stateOf(instance),
    })),
  ]

  const badge = (): ImageName | undefined => {
    // Comes before the other badges, so one unfinished day outweighs those that are done.
    if (isAnyOverdue) return isHistory ? 'incompleteTaskIcon' : 'overdueTaskIcon'
    if (isAllDone) return 'completedTaskIconNew'
    return isWeekly ? 'recurringTaskIcon' : undefined
  }

  return {
    isWeekly,
    isHistory,
    isAllDone,
    isFirstOverdue: instances.length > 0 && isOverdue(instances[0]),
    hasNotAvailableDays: notAvailable.length > 0,
    days,
    badge: badge(),
  }
}

export type TaskDescription = ReturnType<typeof describeTask>
