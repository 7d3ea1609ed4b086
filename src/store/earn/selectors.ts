import {createSelector} from 'reselect'
import {getChildActiveTaskPayoutsIds, getChildById} from '../members/selectors'
import {
  selectHasErroredSelectorByActionTypes,
  selectLoadingSelectorByActionTypes,
} from '../requests/selectors'
import type {RequestAction} from '../requests/types'
import type {RootState} from '../types'
import {
  ALLOWANCE_REQUESTS_ERROR_TYPES,
  ALLOWANCE_REQUESTS_LOADING_TYPES,
  PAYOUT_CHILD_RESULTS_REQUESTS_LOADING_TYPES,
  TASK_INSTANCES_REQUESTS_ERROR_TYPES,
  TASK_INSTANCES_REQUESTS_LOADING_TYPES,
  TASK_PAYOUTS_REQUESTS_LOADING_TYPES,
} from './requestTypes'
import type {Allowance} from './types'

export const selectAllowance = (state: RootState) => state.allowances
export const selectChildAllowance = (state: RootState, memberId?: string): Allowance | undefined =>
  state.allowances[getChildById(state, memberId)?.allowance ?? '']
export const selectAllowanceIsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, ALLOWANCE_REQUESTS_LOADING_TYPES)
export const selectAllowanceHasErrors = (state: RootState) =>
  selectHasErroredSelectorByActionTypes(state, ALLOWANCE_REQUESTS_ERROR_TYPES)

export const normalizedTaskTemplatesState = (state: RootState) => state.taskTemplates
export const normalizedTaskPayoutsState = (state: RootState) => state.taskPayouts
export const normalizedTaskInstancesState = (state: RootState) => state.taskInstances

export const selectTaskTemplateFromTaskTemplateId = (state: RootState, id: string) => state.taskTemplates[id]
export const selectTaskPayoutFromTaskPayoutId = (state: RootState, id: string) => state.taskPayouts[id]
export const selectTaskInstanceByTaskInstanceId = (state: RootState, id: string) => state.taskInstances[id]
export const selectTaskTemplateFromTaskPayoutId = (state: RootState, id: string) =>
  state.taskTemplates[state.taskPayouts[id]?.taskTemplate]

/** Absent until the child's payouts have been fetched. */
export const selectChildActiveTaskPayouts = createSelector(
  normalizedTaskPayoutsState,
  getChildActiveTaskPayoutsIds,
  (taskPayouts, ids) => ids?.map((id) => taskPayouts[id]).filter((payout) => payout !== undefined),
)

export const selectChildActiveTaskPayoutsByTaskTemplateId = (taskTemplateId: string) =>
  createSelector(selectChildActiveTaskPayouts, (payouts = []) =>
    payouts.filter((payout) => payout.taskTemplate === taskTemplateId),
  )

export const selectActiveTaskPayoutsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, TASK_PAYOUTS_REQUESTS_LOADING_TYPES)
export const selectPayoutChildResultsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, PAYOUT_CHILD_RESULTS_REQUESTS_LOADING_TYPES)

const concerns =
  (types: string[], taskInstanceId: string) => (action: RequestAction & {taskInstanceId?: string}) =>
    types.includes(action.type) && action.taskInstanceId === taskInstanceId

export const selectIsTaskInstanceLoading = (state: RootState, taskInstanceId: string) =>
  state.requests.loading.some(concerns(TASK_INSTANCES_REQUESTS_LOADING_TYPES, taskInstanceId))
export const selectTaskInstanceHasFailed = (state: RootState, taskInstanceId: string) =>
  state.requests.errored.some(concerns(TASK_INSTANCES_REQUESTS_ERROR_TYPES, taskInstanceId))
