export interface Allowance {
  allowanceId: string
  payoutAmount: number | string
}

export const RepeatSchedule = {
  ONCE: 'ONCE',
  DAILY: 'DAILY',
  WEEKLY: 'WEEKLY',
  BIWEEKLY: 'BIWEEKLY',
  MONTHLY: 'MONTHLY',
} as const
export type RepeatSchedule = keyof typeof RepeatSchedule

export type TaskCategory =
  | 'CLEANING'
  | 'MAKING_BED'
  | 'LAWN_MOWING'
  | 'PET_CARE'
  | 'BABY_SITTING'
  | 'LAUNDRY'
  | 'TAKING_OUT_GARBAGE'
  | 'SNOW_SHOVELING'
  | 'OTHER'

export interface TaskTemplate {
  taskTemplateId: string
  name: string
  details?: string
  category: TaskCategory
  repeatSchedule: RepeatSchedule
  /** The saved recurrence rule, handed back unchanged. */
  momentRecurOptions: Record<string, unknown>
  /** Set here when the template is deleted: past weeks still show it. */
  deletedAt?: string
}

/** What a parent enters for a new task; the amount as it stands in its field. */
export type TaskTemplateBody = Required<
  Pick<TaskTemplate, 'repeatSchedule' | 'momentRecurOptions' | 'category' | 'name' | 'details'>
> & {payoutAmount: string}

/** What one pay day pays for one task. */
export interface TaskPayout {
  taskPayoutId: string
  taskTemplate: string
  taskInstances: string[]
  payoutAmount: number | string
  /** "YYYY-MM-DD" */
  payoutDate: string
}

export interface TaskInstance {
  taskInstanceId: string
  /** "YYYY-MM-DD" */
  dueDate: string
  /** Empty while it isn't done. */
  completedAt?: string | null
  // Set here, from the payout that lists the instance.
  taskPayoutId?: string
  taskTemplateId?: string
  /** Such as "2 of 3"; a one-off task has none. */
  position?: string
}

/** How one pay day ended for one child. */
export interface PayoutChildResult {
  payoutChildResultId: string
  createdAt: string
  allowance?: string
  completedTaskPayouts?: string[]
  incompletedTaskPayouts?: string[]
  /** Present when the payment failed. */
  reason?: string
}
