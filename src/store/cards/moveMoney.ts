import Decimal from 'decimal.js'
import {currencyStringToNumber, readSum} from '@/core/format/money'
import {getMembers} from '../members/actions'
import {orderMoney} from '../orders/orderMoney'
import type {Transaction} from '../transactions/types'
import type {AppThunk} from '../types'

interface Movement {
  type: 'TRANSFER' | 'WITHDRAWAL' | 'DEPOSIT'
  /** Names the other side, in any way that stays the same. */
  with: string
  /** As a person types it. */
  amount: string
  /** The history in which it will show, and whether money comes or goes there. */
  history: string
  direction: 'in' | 'out'
}

/**
 * Moves money, and finds out whether it has moved when the answer is lost. Balances prove nothing: other money comes and
 * goes meanwhile. The new ones are fetched unless the answer has told them.
 */
export const moveMoney =
  <Answer extends object>(
    {type, with: other, amount, history, direction}: Movement,
    send: () => Promise<Answer | null | undefined>,
    tellsBalances: (answer: Partial<Answer>) => boolean,
  ): AppThunk<Promise<Partial<Answer>>> =>
  async (dispatch) => {
    const sum = new Decimal(currencyStringToNumber(amount)).times(direction === 'in' ? 1 : -1)
    const order = {
      name: `${type} ${other} ${sum.toFixed()}`,
      // A history names no other side.
      likeness: `${type} ${sum.toFixed()} ${history}`,
      path: history,
      idOf: ({transactionId}: Transaction) => transactionId,
      isSuch: (each: Transaction) => each.transactionType === type && !!readSum(each.amount)?.eq(sum),
      show: getMembers,
    }
    const outcome = await dispatch(orderMoney(order, send))
    if ('found' in outcome) return {}
    const answer: Partial<Answer> = outcome.answer ?? {}
    if (!tellsBalances(answer)) void dispatch(getMembers())
    return answer
  }
