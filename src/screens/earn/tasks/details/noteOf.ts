/*
 * Chooses the one note shown with a task, from the flags of its description. The first matching
 * rule wins: a past week, then a weekly task, then an overdue one, and otherwise there is no note.
 */
import type {TaskDescription} from './describeTask'

type Noted = Pick<TaskDescription, 'isWeekly' | 'isHistory' | 'isFirstOverdue' | 'hasNotAvailableDays'>

export const partOfWeekNote = (isChild: boolean) => {
  const [who, they] = isChild ? ['you', 'you'] : ['your child', 'they']
  return `For this week ${who} will only be able to complete the task on the days that have not passed. In future weeks, ${they} will be paid for completing the task on all assigned days.`
}

/** What the viewer should know about the task as it stands, if anything. */
export const noteOf = (task: Noted, isChild: boolean, payDay: string) => {
  // Has to come first, or a weekly task of a past week would still be told how to get paid.
  if (task.isHistory)
    return isChild
      ? undefined
      : "You are not viewing the current week's tasks. Please go to This Week's Earning to make any changes."
  if (task.isWeekly) {
    // Some days can no longer be done, so the demand to complete them all would not fit this week.
    if (task.hasNotAvailableDays) return partOfWeekNote(isChild)
    const [who, they] = isChild ? ['You', 'you'] : ['Your child', 'they']
    return `This is a recurring task. ${who} will only get paid if ${they} complete it on all days.`
  }
  if (!task.isFirstOverdue) return undefined
  const [who, theyComplete] = isChild ? ['you', 'you complete'] : ['your child', 'they completes']
  return `This task is overdue but ${who} will still get paid for it if ${theyComplete} it by ${payDay}.`
}
