/*
 * Reads the state of withdrawals from two sources: the answer and limits come from the
 * `withdrawFunds` slice, the loading and error selectors from `requestState`. The action types
 * given here must match those the thunks pass to `track`, letter for letter.
 */
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'

export const getWithdrawFundsSecurityAnswer = (state: RootState) => state.withdrawFunds.securityAnswer
export const selectRequestWithdrawalLimits = (state: RootState) => state.withdrawFunds.withdrawalLimit

export const {
  isLoading: selectRequestSecurityAnswerIsLoading,
  error: selectRequestSecurityAnswerErrorAction,
} = requestState('WITHDRAW_FUNDS/REQUEST_SECURITY_ANSWER')
export const {isLoading: selectRequestWithdrawalIsLoading, error: selectRequestWithdrawalErrorAction} =
  requestState('WITHDRAW_FUNDS/REQUEST_WITHDRAWAL')
export const {
  isLoading: selectRequestWithdrawalLimitsIsLoading,
  error: selectRequestWithdrawalLimitsErrored,
} = requestState('WITHDRAW/REQUEST_WITHDRAWAL_LIMITS')
