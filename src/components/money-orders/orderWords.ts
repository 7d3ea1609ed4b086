/*
 * Builds the sentences about an order with an uncertain end by setting fragments for its kind and
 * the formatted amount into three fixed templates.
 */
import {formatAmountToCurrency, type Amount} from '@/core/format/money'

/**
 * The fragments must fit the templates as they stand: “withdrawal of ” brings its own space at the
 * end, because the sum follows directly, as in “your withdrawal of $10.00 has been sent”.
 */
const KINDS = {
  transfer: {of: '', isDone: 'has arrived', another: 'Send another', list: 'transactions'},
  withdrawal: {
    of: 'withdrawal of ',
    isDone: 'has been sent',
    another: 'Withdraw another',
    list: 'transactions',
  },
  funds: {
    of: '',
    isDone: 'has been added to your Wallet',
    another: 'Add another',
    list: 'transactions',
  },
  request: {
    of: 'request for ',
    isDone: 'has been sent',
    another: 'Ask for another',
    list: 'pending requests',
  },
}
export type OrderKind = keyof typeof KINDS

/** What people read of an order whose answer was lost. */
export const orderWords = (kind: OrderKind, amount: Amount) => {
  const {of, isDone, another, list} = KINDS[kind]
  const sum = formatAmountToCurrency(amount)
  const question = `${another} ${sum}?`
  return {
    unknown: `It isn’t known yet whether your ${of}${sum} ${isDone}. Please check your ${list} before you try again.`,
    isStillUnknown: `It still isn’t known whether your earlier ${of}${sum} ${isDone}. ${question}`,
    hasHappened: `Your earlier ${of}${sum} ${isDone}. ${question}`,
  }
}
