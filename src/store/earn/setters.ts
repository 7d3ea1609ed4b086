/*
 * Makes action creators that put records into the earn slices or take them out. A type must match
 * its key in `slices.ts` letter for letter, or those slices don't react.
 */
import {setter} from '../handleActions'

export const addChildAllowance = setter('ALLOWANCES/ADD_CHILD_ALLOWANCE')
export const setTaskInstances = setter('TASK_INSTANCES/SET_TASK_INSTANCES')
export const deleteTaskInstanceIds = setter('TASK_INSTANCES/DELETE_TASK_INSTANCES_IDS')
export const setTaskTemplates = setter('TASK_TEMPLATES/SET_TASK_TEMPLATES')
export const setTaskPayouts = setter('TASK_PAYOUTS/SET_TASK_PAYOUTS')
export const addCreatedTaskPayout = setter('TASK_PAYOUTS/ADD_CREATED_TASK_PAYOUT')
export const deleteActiveTaskPayoutsIds = setter('TASK_PAYOUTS/DELETE_ACTIVE_TASK_PAYOUTS_IDS')
