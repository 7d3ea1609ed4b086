import {selectErroredSelectorByActionType, selectLoadingSelectorByActionTypes} from '../requests/selectors'
import type {RootState} from '../types'

export const getWithdrawFundsSecurityAnswer = (state: RootState) => state.withdrawFunds.securityAnswer
export const selectRequestWithdrawalLimits = (state: RootState) => state.withdrawFunds.withdrawalLimit

const call = (type: string) => {
  const start = [`${type}_START`]
  return {
    isLoading: (state: RootState) => selectLoadingSelectorByActionTypes(state, start),
    error: (state: RootState) => selectErroredSelectorByActionType(state, `${type}_ERROR`),
  }
}

const securityAnswer = call('WITHDRAW_FUNDS/REQUEST_SECURITY_ANSWER')
export const selectRequestSecurityAnswerIsLoading = securityAnswer.isLoading
export const selectRequestSecurityAnswerErrorAction = securityAnswer.error

const withdrawal = call('WITHDRAW_FUNDS/REQUEST_WITHDRAWAL')
export const selectRequestWithdrawalIsLoading = withdrawal.isLoading
export const selectRequestWithdrawalErrorAction = withdrawal.error

const limits = call('WITHDRAW/REQUEST_WITHDRAWAL_LIMITS')
export const selectRequestWithdrawalLimitsIsLoading = limits.isLoading
export const selectRequestWithdrawalLimitsErrored = limits.error
