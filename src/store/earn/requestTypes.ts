/**
 * Builds the lists of action types by which a group of requests is recognised as loading or
 * failed. Each base name gets the phase as its ending, so
 * 'UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS' gives one type ending in _START and one in _ERROR.
 */
const named = (phase: 'START' | 'ERROR', ...requests: string[]) =>
  requests.map((request) => `${request}_${phase}`)

/**
 * These names must equal the types that the allowance actions pass to track; they are plain
 * strings, so the compiler won't notice a difference.
 */
const allowances = ['SET', 'DELETE', 'GET'].map((verb) => `ALLOWANCES/${verb}_CHILD_ALLOWANCE`)
export const ALLOWANCE_REQUESTS_LOADING_TYPES = named('START', ...allowances)
export const ALLOWANCE_REQUESTS_ERROR_TYPES = named('ERROR', ...allowances)

const activePayouts = 'TASK_PAYOUTS/GET_CHILD_ACTIVE_TASK_PAYOUTS'
export const TASK_PAYOUTS_REQUESTS_LOADING_TYPES = named('START', activePayouts)
export const TASK_PAYOUTS_REQUESTS_ERROR_TYPES = named('ERROR', activePayouts)

const instanceUpdate = 'TASK_INSTANCES/UPDATE_TASK_INSTANCE'
export const TASK_INSTANCES_REQUESTS_LOADING_TYPES = named('START', instanceUpdate)
export const TASK_INSTANCES_REQUESTS_ERROR_TYPES = named('ERROR', instanceUpdate)

const results = 'PAYOUT_CHILD_RESULTS/GET_PAYOUT_CHILD_RESULTS_FOR_PREVIOUS_PAYOUT_DATE'
export const PAYOUT_CHILD_RESULTS_REQUESTS_LOADING_TYPES = named('START', results)
export const PAYOUT_CHILD_RESULTS_REQUESTS_ERROR_TYPES = named('ERROR', results)

const upcoming = 'UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS'
export const UPCOMING_PAYMENTS_REQUESTS_LOADING_TYPES = named('START', upcoming)
export const UPCOMING_PAYMENTS_REQUESTS_ERROR_TYPES = named('ERROR', upcoming)
