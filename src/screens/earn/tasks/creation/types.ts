import type {StepProps} from '@/components/form-flow/StepFlow'
import type {RepeatSchedule, TaskCategory} from '@/store/earn/types'

/** What the steps have gathered. Each adds its own part when it goes on. */
export interface TaskCreationFormData {
  category: TaskCategory
  title: string
  details: string
  repeatSchedule: RepeatSchedule
  completeBy?: Date
  /** Saturday is 0. */
  weekdayIndexes: number[]
  /** As it stands in its field: "$12.5". */
  payoutAmount: string
}

export interface TaskCreationShared {
  childMemberId: string
  navigatedFromTab: 'Home' | 'Earn'
}

export type TaskStepProps = StepProps<TaskCreationFormData, TaskCreationShared>
