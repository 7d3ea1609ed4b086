/*
 * Shows the chosen schedule as one summary row: the due date for a one-off task, otherwise the
 * weekdays. The choice decides, not which fields are filled, since both may be.
 */
import {formatDate} from '@/core/format/dates'
import {Text} from '@/design-system/components/Text'
import {RepeatSchedule} from '@/store/earn/types'
import {TaskSummaryRow} from '../TaskSummaryRow'
import {weekdays} from '../weekdays'
import type {TaskCreationFormData} from './types'

type Summary = Pick<TaskCreationFormData, 'repeatSchedule' | 'completeBy' | 'weekdayIndexes'>

/**
 * Joins the labels in the order of the indexes, and gives an empty text for an empty list.
 */
const daysText = (indexes: readonly number[]) =>
  indexes.length === weekdays.length ? 'Every Day' : indexes.map((index) => weekdays[index]).join(', ')

/** The day, or the days of each week. */
export const RepeatScheduleSummary = ({repeatSchedule, completeBy, weekdayIndexes}: Summary) => (
  <TaskSummaryRow
    icon="calendar"
    content={
      repeatSchedule === RepeatSchedule.ONCE ? (
        <Text variant="body1-book">
          Complete by <Text variant="h3">{formatDate(completeBy)}</Text>
        </Text>
      ) : (
        <Text variant="h3">{daysText(weekdayIndexes)}</Text>
      )
    }
  />
)
