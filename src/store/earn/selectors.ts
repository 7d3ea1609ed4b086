import {createSelector} from 'reselect'
import {getChildActiveTaskPayoutsIds, getChildById} from '../members/selectors'
import {
  selectHasErroredSelectorByActionTypes,
  selectLoadingSelectorByActionTypes,
} from '../requests/selectors'
import type {RequestAction} from '../requests/types'
import type {RootState} from '../types'
import type {Allowance} from './types'

const ALLOWANCE_REQUESTS = ['SET', 'DELETE', 'GET'].map((verb) => `ALLOWANCES/${verb}_CHILD_ALLOWANCE`)
export const ALLOWANCE_REQUESTS_LOADING_TYPES = ALLOWANCE_REQUESTS.map((type) => `${type}_START`)
export const ALLOWANCE_REQUESTS_ERROR_TYPES = ALLOWANCE_REQUESTS.map((type) => `${type}_ERROR`)
const PAYOUTS_LOADING = ['TASK_PAYOUTS/GET_CHILD_ACTIVE_TASK_PAYOUTS_START']
const RESULTS_LOADING = ['PAYOUT_CHILD_RESULTS/GET_PAYOUT_CHILD_RESULTS_FOR_PREVIOUS_PAYOUT_DATE_START']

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
  selectLoadingSelectorByActionTypes(state, PAYOUTS_LOADING)
export const selectPayoutChildResultsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, RESULTS_LOADING)

const concerns =
  (phase: string, taskInstanceId: string) => (action: RequestAction & {taskInstanceId?: string}) =>
    action.type === `TASK_INSTANCES/UPDATE_TASK_INSTANCE_${phase}` && action.taskInstanceId === taskInstanceId

export const selectIsTaskInstanceLoading = (state: RootState, taskInstanceId: string) =>
  state.requests.loading.some(concerns('START', taskInstanceId))
export const selectTaskInstanceHasFailed = (state: RootState, taskInstanceId: string) =>
  state.requests.errored.some(concerns('ERROR', taskInstanceId))
