import Decimal from 'decimal.js'
import {currencyStringToNumber, readSum} from '@/core/format/money'
import type {InteracLoadRequest} from '../interac/types'
import {getMembers} from '../members/actions'
import {changeOnce, type Customer} from '../orders/changeOnce'
import {readEntries, showsInList} from '../orders/showsInList'
import {readNow, type Part} from '../requests/stale'
import type {Transaction} from '../transactions/types'
import type {AppThunk} from '../types'

interface Movement {
  type: 'TRANSFER' | 'WITHDRAWAL' | 'DEPOSIT'
  /** As a person types it. */
  amount: string
  /** The history in which it will show, and whether money comes or goes there. */
  history: string
  direction: 'in' | 'out'
  customer: Customer
}

/** Of a history; money that somebody was asked for comes as an equal deposit. */
type Entry = Transaction | InteracLoadRequest

const isTransaction = (entry: Entry): entry is Transaction => 'transactionId' in entry
const isPaid = (entry: Entry) => !isTransaction(entry) && entry.interacRequestStatus === 'DEPOSIT_COMPLETE'
const isBeingPaid = (entry: Entry) => !isTransaction(entry) && entry.interacRequestStatus === 'FULFILLED'

/** Whether there are more deposits than requests explain. Fails when they can't be told apart. */
const hasMoved = (fresh: Entry[], all: Entry[]) => {
  const unexplained = fresh.filter(isTransaction).length - fresh.filter(isPaid).length
  if (unexplained <= 0) return false
  if (unexplained <= all.filter(isBeingPaid).length) throw new Error('It may be what somebody was asked for')
  return true
}

/**
 * Moves money, and finds out whether it has moved when the answer is lost. Balances prove nothing: other money comes and
 * goes meanwhile. The new ones are fetched unless the answer has told them.
 */
export const moveMoney =
  <Answer extends object>(
    {type, amount, history, direction, customer}: Movement,
    send: () => Promise<Answer | null | undefined>,
    tellsBalances: (answer: Partial<Answer>) => boolean,
  ): AppThunk<Promise<Partial<Answer>>> =>
  async (dispatch) => {
    const sum = new Decimal(currencyStringToNumber(amount)).times(direction === 'in' ? 1 : -1)
    const read = async (): Promise<Entry[]> => {
      const [transactions, requests] = await Promise.all([
        readEntries<Transaction>(history),
        type === 'DEPOSIT' ? readEntries<InteracLoadRequest>('/interac/requests') : [],
      ])
      return [
        ...transactions.filter((each) => each.transactionType === type && readSum(each.amount)?.eq(sum)),
        ...requests.filter((each) => readSum(each.requestAmount)?.eq(sum)),
      ]
    }
    const order = {
      // A history names no other side.
      name: `${type} ${sum.toFixed()} ${history}`,
      parts: ['family', 'money'] satisfies Part[],
      customer,
      ...showsInList({
        read,
        idOf: (entry) =>
          isTransaction(entry) ? entry.transactionId : `${entry.requestId} ${entry.interacRequestStatus}`,
        tell: (fresh, all): {value: Partial<Answer>} | undefined =>
          hasMoved(fresh, all) ? {value: {}} : undefined,
      }),
    }
    const answer = await dispatch(changeOnce(order, async () => (await send()) ?? {}))
    if (!tellsBalances(answer)) void dispatch(readNow(getMembers, 'family'))
    return answer
  }
