/*
 * Shows the category's icon with the title of the task and, if there are any, its details. An
 * empty title falls back to the category's name, so an untitled laundry task is headed "Laundry".
 */
import {getTaskIconNew} from '@/design-system/assets/images'
import {Text} from '@/design-system/components/Text'
import {TaskSummaryRow} from '../TaskSummaryRow'
import {TaskTypeDisplayValues} from './categories'
import type {TaskCreationFormData} from './types'

type Summary = Pick<TaskCreationFormData, 'category' | 'title' | 'details'>

export const TitleAndDetailsSummary = ({category, title, details}: Summary) => (
  <TaskSummaryRow
    icon={getTaskIconNew(category)}
    content={
      <>
        <Text variant="h3" accessibilityRole="header">
          {title || TaskTypeDisplayValues[category]}
        </Text>
        {details ? <Text variant="body2-book">{details}</Text> : null}
      </>
    }
  />
)
