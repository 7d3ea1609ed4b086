import {dateFormats, moment, type Moment} from '@/core/format/dates'
import type {Transaction} from './types'

interface TransactionSection {
  title: string
  data: Transaction[]
  index: number
}

export type TransactionWeekSection = TransactionSection

const starts = {day: new WeakMap<Transaction, number>(), week: new WeakMap<Transaction, number>()}

/** Each record is read once: thousands of dates take a phone longer than the rest of the list. */
const startOf = (period: keyof typeof starts, transaction: Transaction) => {
  const known = starts[period].get(transaction)
  if (known !== undefined) return known
  const start = moment.utc(transaction.postedDate).local().startOf(period).valueOf()
  starts[period].set(transaction, start)
  return start
}

/** Keeps the order given: a period stands where its first transaction does. */
const groupedBy = (
  period: keyof typeof starts,
  transactions: readonly Transaction[],
  titleOf: (start: Moment) => string,
) => {
  const periods = new Map<number, Transaction[]>()
  for (const transaction of transactions) {
    const start = startOf(period, transaction)
    const data = periods.get(start)
    if (data) data.push(transaction)
    else periods.set(start, [transaction])
  }
  return Array.from(periods, ([start, data], index): TransactionSection => {
    const first = moment(start)
    return {title: first.isValid() ? titleOf(first).toUpperCase() : '', data, index}
  })
}

const weekTitle = (start: Moment) => {
  const end = start.clone().endOf('week')
  const endFormat = end.isSame(start, 'month') ? dateFormats.DAY : dateFormats.LONG_MONTH_DAY
  return `${start.format(dateFormats.LONG_MONTH_DAY)} - ${end.format(endFormat)}`
}

/** By the weeks of this place, from Saturday to Friday. */
export const groupTransactionByWeek = (transactions: readonly Transaction[]) =>
  groupedBy('week', transactions, weekTitle)

export const groupTransactionsByDay = (transactions: readonly Transaction[]) =>
  groupedBy('day', transactions, (day) => day.format(dateFormats.LONG_MONTH_DAY))
