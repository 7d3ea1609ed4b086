import Decimal from 'decimal.js'
import {currencyStringToNumber} from '@/core/format/money'
import {apiClient} from '../http/client'
import {getMembers} from '../members/actions'
import {sendOnce} from '../requests/sendOnce'
import {getCurrentUsersTransactions} from '../transactions/actions'
import type {AppThunk} from '../types'
import {setCardBalance} from './setters'

/** Always the signed-in member's. */
export const readBalance = async () => {
  const {data} = await apiClient.get<{accountId: string; balance?: string | number}>('cards/balance')
  return {accountId: data.accountId, newBalance: new Decimal(data.balance ?? 0)}
}

interface Movement {
  /** Names the other side, in any way that stays the same. */
  with: string
  /** As a person types it. */
  amount: string
  direction: 'in' | 'out'
}

/** What can still be said when the answer was lost. */
export interface Balances {
  oldBalance: Decimal
  newBalance: Decimal
}

/**
 * Moves money once, also when the answer is lost: the balance and the transactions tell whether it has moved.
 * `send` makes the request and does nothing before it that can fail.
 */
export const moveMoney =
  <Answer>(
    {with: other, amount, direction}: Movement,
    send: () => Promise<Answer>,
  ): AppThunk<Promise<Answer | Balances>> =>
  (dispatch, getState) => {
    const change = new Decimal(currencyStringToNumber(amount)).times(direction === 'in' ? 1 : -1)

    const watch = async () => {
      const known = getState().transactions
      const {newBalance: oldBalance} = await readBalance()

      return async () => {
        const balance = await readBalance()
        dispatch(setCardBalance(balance))
        const history = await dispatch(getCurrentUsersTransactions())
        if (!history.ok) throw history.failure
        const {newBalance} = balance
        const moved = newBalance.minus(oldBalance)
        const isInHistory = Object.values(getState().transactions).some(
          (movement) => !(movement.transactionId in known) && change.eq(movement.amount),
        )
        // Other money may have moved meanwhile, and a history may come late.
        if (!moved.eq(change) && (moved.isZero() || !isInHistory)) return undefined
        void dispatch(getMembers())
        return {value: {oldBalance, newBalance}}
      }
    }

    const terms = `${direction} ${other} ${change.toFixed()}`
    return sendOnce<Answer | Balances>({subject: 'money', terms, watch}, send)
  }
