import Decimal from 'decimal.js'
import {currencyStringToNumber, readSum} from '@/core/format/money'
import {getMembers} from '../members/actions'
import {orderMoney, type Customer, type MoneyOrder} from '../orders/orderMoney'
import type {Transaction} from '../transactions/types'
import type {AppThunk} from '../types'

interface Movement {
  type: 'TRANSFER' | 'WITHDRAWAL' | 'DEPOSIT'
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
    {type, amount, history, direction}: Movement,
    send: () => Promise<Answer | null | undefined>,
    tellsBalances: (answer: Partial<Answer>) => boolean,
    customer?: Customer,
  ): AppThunk<Promise<Partial<Answer>>> =>
  async (dispatch) => {
    const sum = new Decimal(currencyStringToNumber(amount)).times(direction === 'in' ? 1 : -1)
    const order: MoneyOrder<Transaction> = {
      // A history names no other side.
      name: `${type} ${sum.toFixed()} ${history}`,
      path: history,
      idOf: ({transactionId}) => transactionId,
      isSuch: (each) => each.transactionType === type && !!readSum(each.amount)?.eq(sum),
      show: getMembers,
      parts: ['family', 'money'],
    }
    const outcome = await dispatch(orderMoney(order, send, customer))
    if ('found' in outcome) return {}
    const answer: Partial<Answer> = outcome.reply ?? {}
    if (!tellsBalances(answer)) void dispatch(getMembers())
    return answer
  }
