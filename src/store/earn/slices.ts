/*
 * Keeps allowances, templates, payouts, instances and results in separate maps keyed by id, for
 * all children and pay days together. Answers are merged in, and records refer to one another by
 * id alone. Which payouts are active isn't recorded here: the child's own list of ids says so.
 * That is why clearing a task away takes a change to the child as well as to these maps.
 */
import {moment} from '@/core/format/dates'
import {handleActions, merged, patched} from '../handleActions'
import type {Allowance, PayoutChildResult, TaskInstance, TaskPayout, TaskTemplate} from './types'

/**
 * Returns a new map even when nothing is removed, so selectors that read it compute again.
 */
const without = <Value>(state: Record<string, Value>, isGone: (record: Value) => boolean) =>
  Object.fromEntries(Object.entries(state).filter(([, record]) => !isGone(record)))

export const allowances = handleActions<Record<string, Allowance>>(
  {},
  {
    'ALLOWANCES/GET_CHILD_ALLOWANCE_SUCCESS': (state, {payload}) => merged(state, payload),
    'ALLOWANCES/ADD_CHILD_ALLOWANCE': (state, {payload}) => merged(state, payload),
    'ALLOWANCES/DELETE_CHILD_ALLOWANCE_SUCCESS': (state, {allowanceId}) =>
      without(state, (allowance) => allowance.allowanceId === allowanceId),
  },
)

/**
 * Unlike payouts and instances, a deleted template stays and only gets a UTC time, because payouts
 * of past pay days still look it up by id.
 */
export const taskTemplates = handleActions<Record<string, TaskTemplate>>(
  {},
  {
    'TASK_TEMPLATES/SET_TASK_TEMPLATES': (state, {payload}) => merged(state, payload.taskTemplates),
    'TASK_TEMPLATES/DELETE_TASK_TEMPLATES': (state, {payload: {taskTemplateId}}) =>
      patched(state, taskTemplateId, {deletedAt: moment.utc().format()}),
  },
)

/**
 * Shared by the fetch of active payouts, the payouts that come with past results and a newly
 * created one.
 */
const addPayouts = (state: Record<string, TaskPayout>, {payload}: {payload: {taskPayouts: typeof state}}) =>
  merged(state, payload.taskPayouts)

export const taskPayouts = handleActions<Record<string, TaskPayout>>(
  {},
  {
    'TASK_PAYOUTS/GET_CHILD_ACTIVE_TASK_PAYOUTS_SUCCESS': addPayouts,
    'TASK_PAYOUTS/SET_TASK_PAYOUTS': addPayouts,
    'TASK_PAYOUTS/ADD_CREATED_TASK_PAYOUT': addPayouts,
    'TASK_PAYOUTS/DELETE_ACTIVE_TASK_PAYOUTS_IDS': (state, {payload}) =>
      without(state, ({taskPayoutId}) => payload.taskPayoutIds.includes(taskPayoutId)),
  },
)

/**
 * Of the answer to a tick only the id and `completedAt` are handed on, so the position and the ids
 * that `placeInstances` added aren't written over.
 */
export const taskInstances = handleActions<Record<string, TaskInstance>>(
  {},
  {
    'TASK_INSTANCES/SET_TASK_INSTANCES': (state, {payload}) => merged(state, payload.taskInstances),
    'TASK_INSTANCES/DELETE_TASK_INSTANCES_IDS': (state, {payload}) =>
      without(state, ({taskInstanceId}) => payload.taskInstanceIds.includes(taskInstanceId)),
    'TASK_INSTANCES/UPDATE_TASK_INSTANCE_SUCCESS': (state, {payload: {taskInstanceId, completedAt}}) =>
      patched(state, taskInstanceId, {taskInstanceId, completedAt}),
  },
)

/**
 * A result holds only the ids of its allowance and payouts; the thunk that fetches it stores those
 * records in the same batch.
 */
export const payoutChildResults = handleActions<Record<string, PayoutChildResult>>(
  {},
  {
    'PAYOUT_CHILD_RESULTS/GET_PAYOUT_CHILD_RESULTS_FOR_PREVIOUS_PAYOUT_DATE_SUCCESS': (state, {payload}) =>
      merged(state, payload.payoutChildResults),
  },
)
