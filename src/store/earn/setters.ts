import type {Allowance, TaskInstance, TaskPayout, TaskTemplate} from './types'

export const addChildAllowance = (payload: Record<string, Allowance>) =>
  ({type: 'ALLOWANCES/ADD_CHILD_ALLOWANCE', payload}) as const

export const setTaskInstances = (taskInstances: Record<string, TaskInstance>) =>
  ({type: 'TASK_INSTANCES/SET_TASK_INSTANCES', payload: {taskInstances}}) as const

export const setTaskTemplates = (taskTemplates: Record<string, TaskTemplate>) =>
  ({type: 'TASK_TEMPLATES/SET_TASK_TEMPLATES', payload: {taskTemplates}}) as const

export const setTaskPayouts = (taskPayouts: Record<string, TaskPayout>) =>
  ({type: 'TASK_PAYOUTS/SET_TASK_PAYOUTS', payload: {taskPayouts}}) as const

export const addCreatedTaskPayout = (taskPayouts: Record<string, TaskPayout>) =>
  ({type: 'TASK_PAYOUTS/ADD_CREATED_TASK_PAYOUT', payload: {taskPayouts}}) as const
