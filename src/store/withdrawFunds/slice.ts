/*
 * Keeps the security answer and the withdrawal limits once they are fetched. Each success replaces
 * its own part of the state and leaves the other as it was.
 */
import {handleActions} from '../handleActions'

export interface WithdrawalLimit {
  /** What may be withdrawn now; null until loaded. */
  maxWithdrawalLimit: number | string | null
  /** Bonus dollars that can't be withdrawn yet. */
  unspentCredits: number | string | null
}

interface WithdrawFundsState {
  securityAnswer: string
  withdrawalLimit: WithdrawalLimit
}

const defaultState: WithdrawFundsState = {
  securityAnswer: '',
  withdrawalLimit: {maxWithdrawalLimit: null, unspentCredits: null},
}

/**
 * The keys are the thunks' action types with `_SUCCESS` added, so renaming a type means changing
 * it here too.
 */
export const withdrawFunds = handleActions<WithdrawFundsState>(defaultState, {
  'WITHDRAW_FUNDS/REQUEST_SECURITY_ANSWER_SUCCESS': (state, {securityAnswer}) => ({...state, securityAnswer}),
  'WITHDRAW/REQUEST_WITHDRAWAL_LIMITS_SUCCESS': (state, {withdrawalLimit}) => ({
    ...state,
    withdrawalLimit: {...withdrawalLimit},
  }),
})
