import {RepeatSchedule, type TaskTemplateBody} from '@/store/earn/types'
import {onceOn, weeklyOn} from '../recurrence'
import {TaskTypeDisplayValues} from './categories'
import type {TaskCreationFormData} from './types'

/** What is sent for a new task; one without a title is called by its category. */
export const taskTemplateBody = (
  {category, title, details, repeatSchedule, completeBy, weekdayIndexes, payoutAmount}: TaskCreationFormData,
  today: string,
): TaskTemplateBody => ({
  repeatSchedule,
  momentRecurOptions:
    repeatSchedule === RepeatSchedule.ONCE && completeBy
      ? onceOn(completeBy)
      : weeklyOn(weekdayIndexes, today),
  category,
  name: title || TaskTypeDisplayValues[category],
  details,
  payoutAmount,
})
