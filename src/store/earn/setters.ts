import type {Allowance, TaskInstance, TaskPayout, TaskTemplate} from './types'

type TaskPayouts = {taskPayouts: Record<string, TaskPayout>}

export const addChildAllowance = (payload: Record<string, Allowance>) =>
  ({type: 'ALLOWANCES/ADD_CHILD_ALLOWANCE', payload}) as const

export const setTaskInstances = (payload: {taskInstances: Record<string, TaskInstance>}) =>
  ({type: 'TASK_INSTANCES/SET_TASK_INSTANCES', payload}) as const

export const deleteTaskInstanceIds = (payload: {taskInstanceIds: string[]}) =>
  ({type: 'TASK_INSTANCES/DELETE_TASK_INSTANCES_IDS', payload}) as const

export const setTaskTemplates = (payload: {taskTemplates: Record<string, TaskTemplate>}) =>
  ({type: 'TASK_TEMPLATES/SET_TASK_TEMPLATES', payload}) as const

export const setTaskPayouts = (payload: TaskPayouts) =>
  ({type: 'TASK_PAYOUTS/SET_TASK_PAYOUTS', payload}) as const

export const addCreatedTaskPayout = (payload: TaskPayouts) =>
  ({type: 'TASK_PAYOUTS/ADD_CREATED_TASK_PAYOUT', payload}) as const

export const deleteActiveTaskPayoutsIds = (payload: {taskPayoutIds: string[]}) =>
  ({type: 'TASK_PAYOUTS/DELETE_ACTIVE_TASK_PAYOUTS_IDS', payload}) as const
