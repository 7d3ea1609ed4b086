import {formatAmountToCurrency, type Amount} from '@/core/format/money'

export interface Ordered {
  /** Such as "new task". */
  what: string
  /** Such as "has been created". */
  isDone: string
  /** Such as "Create another one?" */
  another: string
  /** Where it shows whether it has been done. */
  place: string
}

/** What people read of something that they have ordered, and whose answer was lost. */
export const orderWords = ({what, isDone, another, place}: Ordered) => ({
  unknownEnd: `It isn’t known yet whether your ${what} ${isDone}. Please check ${place} before you try again.`,
  isStillUnknown: `It still isn’t known whether your earlier ${what} ${isDone}. ${another}`,
  hasHappened: `Your earlier ${what} ${isDone}. ${another}`,
})

const MOVEMENTS = {
  transfer: {of: '', isDone: 'has arrived', another: 'Send another', place: 'your transactions'},
  withdrawal: {
    of: 'withdrawal of ',
    isDone: 'has been sent',
    another: 'Withdraw another',
    place: 'your transactions',
  },
  funds: {
    of: '',
    isDone: 'has been added to your Wallet',
    another: 'Add another',
    place: 'your transactions',
  },
  request: {
    of: 'request for ',
    isDone: 'has been sent',
    another: 'Ask for another',
    place: 'your pending requests',
  },
}

export const moneyOrdered = (kind: keyof typeof MOVEMENTS, amount: Amount): Ordered => {
  const {of, another, ...movement} = MOVEMENTS[kind]
  const sum = formatAmountToCurrency(amount)
  return {...movement, what: `${of}${sum}`, another: `${another} ${sum}?`}
}
