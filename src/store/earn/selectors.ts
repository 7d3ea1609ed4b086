/*
 * Reads the earn records from the store and joins them by id: a child points to its allowance and
 * active payouts, a payout to its template and instances. Joins that build new lists or objects
 * are memoised, so their results stay the same object while their inputs do. Records that an id
 * points to but the store lacks come out as `undefined` or are left out of lists. The
 * `requestState` groups expose how the matching requests are going.
 */
import {createSelector} from 'reselect'
import {getChildActiveTaskPayoutsIds, getChildById} from '../members/selectors'
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'
import type {Allowance, TaskInstance, TaskPayout, TaskTemplate} from './types'

export const selectAllowance = (state: RootState) => state.allowances
/**
 * `undefined` alone doesn't tell whether the child has no allowance or nobody has asked yet;
 * `selectIsAllowanceKnown` tells the two apart.
 */
export const selectChildAllowance = (state: RootState, memberId?: string): Allowance | undefined =>
  state.allowances[getChildById(state, memberId)?.allowance ?? '']
/** That a child has none is known only once the back end has said so. */
export const selectIsAllowanceKnown = (state: RootState, memberId?: string) =>
  'allowance' in (getChildById(state, memberId) ?? {})
export const {
  isLoading: selectAllowanceIsLoading,
  hasFailed: selectAllowanceHasErrors,
  loadingTypes: ALLOWANCE_REQUESTS_LOADING_TYPES,
  errorTypes: ALLOWANCE_REQUESTS_ERROR_TYPES,
} = requestState(
  'ALLOWANCES/SET_CHILD_ALLOWANCE',
  'ALLOWANCES/DELETE_CHILD_ALLOWANCE',
  'ALLOWANCES/GET_CHILD_ALLOWANCE',
)

export const normalizedTaskTemplatesState = (state: RootState) => state.taskTemplates
export const normalizedTaskPayoutsState = (state: RootState) => state.taskPayouts
export const normalizedTaskInstancesState = (state: RootState) => state.taskInstances

export const selectTaskTemplateFromTaskTemplateId = (state: RootState, id: string) => state.taskTemplates[id]
export const selectTaskPayoutFromTaskPayoutId = (state: RootState, id: string) => state.taskPayouts[id]
export const selectTaskInstanceByTaskInstanceId = (state: RootState, id: string) => state.taskInstances[id]
/**
 * A payout that isn't in the store gives `undefined` instead of throwing.
 */
export const selectTaskTemplateFromTaskPayoutId = (state: RootState, id: string) =>
  state.taskTemplates[state.taskPayouts[id]?.taskTemplate]

/** The task of one row: of an instance, or of a payout that has none. */
export const selectTask = createSelector(
  normalizedTaskTemplatesState,
  normalizedTaskPayoutsState,
  normalizedTaskInstancesState,
  (_: RootState, taskInstanceId?: string) => taskInstanceId,
  (_: RootState, _instance?: string, taskPayoutId?: string) => taskPayoutId,
  (templates, payouts, instances, taskInstanceId, taskPayoutId) => {
    // A given instance id wins: the payout id is then ignored, even if that instance isn't in the
    // store.
    const id = taskInstanceId ? instances[taskInstanceId]?.taskPayoutId : taskPayoutId
    const payout: TaskPayout | undefined = payouts[id ?? '']
    const template: TaskTemplate | undefined = templates[payout?.taskTemplate ?? '']
    // Ids without a stored instance are skipped, so this list can be shorter than the payout's
    // own.
    const all: TaskInstance[] = (payout?.taskInstances ?? [])
      .map((instanceId) => instances[instanceId])
      .filter((instance) => instance !== undefined)
    return {payout, template, instances: all}
  },
)

/** Absent until the child's payouts have been fetched. */
export const selectChildActiveTaskPayouts = createSelector(
  normalizedTaskPayoutsState,
  getChildActiveTaskPayoutsIds,
  (taskPayouts, ids) => ids?.map((id) => taskPayouts[id]).filter((payout) => payout !== undefined),
)

/**
 * Each call builds a new selector with a cache of its own, so a component has to keep the result
 * to gain from memoising. Payouts that haven't been fetched count as none here: an empty list
 * proves that the task is gone only after a successful fetch.
 */
export const selectChildActiveTaskPayoutsByTaskTemplateId = (taskTemplateId: string) =>
  createSelector(selectChildActiveTaskPayouts, (payouts = []) =>
    payouts.filter((payout) => payout.taskTemplate === taskTemplateId),
  )

/**
 * The name has to equal the `type` that `getActiveTaskPayouts` tracks its request under, or these
 * selectors watch a request that never runs.
 */
export const {
  isLoading: selectActiveTaskPayoutsLoading,
  loadingTypes: TASK_PAYOUTS_REQUESTS_LOADING_TYPES,
  errorTypes: TASK_PAYOUTS_REQUESTS_ERROR_TYPES,
} = requestState('TASK_PAYOUTS/GET_CHILD_ACTIVE_TASK_PAYOUTS')
export const {
  isLoading: selectPayoutChildResultsLoading,
  loadingTypes: PAYOUT_CHILD_RESULTS_REQUESTS_LOADING_TYPES,
  errorTypes: PAYOUT_CHILD_RESULTS_REQUESTS_ERROR_TYPES,
} = requestState('PAYOUT_CHILD_RESULTS/GET_PAYOUT_CHILD_RESULTS_FOR_PREVIOUS_PAYOUT_DATE')
