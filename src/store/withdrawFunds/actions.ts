/*
 * Fetches the security answer and the withdrawal limits, and sends withdrawals. Each thunk hands
 * `track` an action type, a way to read errors, the request itself and a function that turns the
 * result into action fields, then resolves to an `Outcome`. A withdrawal that succeeds also starts
 * new reads of the limits, the card balance and the member's transactions, as the money moved has
 * made the held ones stale.
 */
import {updateCardBalance} from '../cards/actions'
import {moveMoney} from '../cards/moveMoney'
import {apiClient} from '../http/client'
import {requireRecord} from '../http/shape'
import {RequestFailure} from '../http/RequestFailure'
import {getCurrentUserMemberId} from '../members/selectors'
import type {Customer} from '../orders/changeOnce'
import {freshId, track, wholeFailure, type Outcome} from '../requests/serverAction'
import {readNow} from '../requests/stale'
import {getTransactionsByMemberId} from '../transactions/actions'
import type {AppThunk} from '../types'
import type {WithdrawalLimit} from './slice'

/**
 * Only a `RequestFailure` carries a response; for anything else thrown this gives undefined, so
 * callers must allow for that.
 */
const answerOf = (failure: unknown) => (failure instanceof RequestFailure ? failure.response : undefined)

/** The answer with which the parent accepts the e-Transfer. It opens money: never put it under `payload`. */
export const requestWithdrawalSecurityAnswer =
  (requestId = freshId()): AppThunk<Promise<Outcome<string>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'WITHDRAW_FUNDS/REQUEST_SECURITY_ANSWER', requestId, errorOf: answerOf},
      async () => {
        const {data} = await apiClient.get<{securityAnswer?: string}>('/interac/withdrawals/security-answer')
        // An empty answer counts as missing too. This plain `Error` has no response, so `answerOf`
        // gives undefined for it.
        if (!data.securityAnswer) throw new Error('The security answer is missing')
        return data.securityAnswer
      },
      (securityAnswer) => ({securityAnswer}),
    )

export const requestWithdrawalLimitsData = (): AppThunk<Promise<Outcome<WithdrawalLimit>>> => (dispatch) =>
  track(
    dispatch,
    {type: 'WITHDRAW/REQUEST_WITHDRAWAL_LIMITS', errorOf: wholeFailure},
    async () => requireRecord<WithdrawalLimit>((await apiClient.get('/interac/withdrawals/limits')).data),
    (withdrawalLimit) => ({withdrawalLimit: {...withdrawalLimit}}),
  )

/** Sends money to the parent's own address. `withdrawalAmount` goes as it was typed, with its sign. */
export const requestWithdrawal =
  (
    {
      userEmail,
      withdrawalAmount,
      customer,
    }: {userEmail: string; withdrawalAmount: string; customer: Customer},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<void>>> =>
  async (dispatch, getState) => {
    // On failure only the response body is passed on, which is where the reason for a refusal can
    // be read. The request id is made afresh on each call unless the caller gives one.
    const outcome = await track(
      dispatch,
      {type: 'WITHDRAW_FUNDS/REQUEST_WITHDRAWAL', requestId, errorOf: (failure) => answerOf(failure)?.data},
      async () => {
        // The amount stays a string all the way: '25.50' goes out as '25.50', not as the number
        // 25.5, and the movement below gets the same string.
        const body = {email: userEmail, amount: withdrawalAmount}
        const send = async () => void (await apiClient.post('/interac/withdrawals', body))
        // Without `as const`, 'WITHDRAWAL' and 'out' would widen to plain strings.
        const movement = {type: 'WITHDRAWAL', history: '/transactions', direction: 'out', customer} as const
        // The balance is fetched after each of them.
        await dispatch(moveMoney({...movement, amount: withdrawalAmount}, send, () => true))
      },
      () => ({}),
    )
    // These reads start only after success and aren't awaited: the caller gets the outcome at
    // once, and a read that fails doesn't turn a sent withdrawal into a failed one.
    if (outcome.ok) {
      void dispatch(requestWithdrawalLimitsData())
      void dispatch(readNow(updateCardBalance, 'money'))
      // The arrow puts off looking up the member's id until `readNow` calls it.
      void dispatch(readNow(() => getTransactionsByMemberId(getCurrentUserMemberId(getState())), 'money'))
    }
    return outcome
  }
