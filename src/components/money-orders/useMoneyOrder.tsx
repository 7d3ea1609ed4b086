/*
 * Wraps a thunk that sends an order so that it can ask first, be called off and have its failure
 * explained. For each run, `order` makes a promise and a `Customer` bound to it; the thunk
 * consults `wantsAnother` and, right before sending, `letsGo`. `useServerAction` runs this and
 * keeps the state, which the hook returns along with `callOff` and `explain`. The page passes the
 * error and the failure of that state back to `explain`.
 */
import {useState} from 'react'
import {formatAmountToCurrency, type Amount} from '@/core/format/money'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {NO_ANSWER} from '@/overlays/modal-contents/notKnownYetModal'
import {notSent} from '@/overlays/modal-contents/notSent'
import {useJustChecking} from '@/overlays/modal-contents/useJustChecking'
import {CalledOff, fateOf} from '@/store/orders/fate'
import type {Customer} from '@/store/orders/orderMoney'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import type {AppThunk} from '@/store/types'
import {useIsThere} from '../useIsThere'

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
type OrderKind = keyof typeof KINDS

/** What people read of an order whose answer was lost. */
const orderWords = (kind: OrderKind, amount: Amount) => {
  const {of, isDone, another, list} = KINDS[kind]
  const sum = formatAmountToCurrency(amount)
  const question = `${another} ${sum}?`
  return {
    unknown: `It isn’t known yet whether your ${of}${sum} ${isDone}. Please check your ${list} before you try again.`,
    isStillUnknown: `It still isn’t known whether your earlier ${of}${sum} ${isDone}. ${question}`,
    hasHappened: `Your earlier ${of}${sum} ${isDone}. ${question}`,
  }
}

interface Order {
  kind: OrderKind
  amount: Amount
  /** How the page tells of a lost connection. */
  lost: ErrorModalContent
  onRefused: (error: unknown) => void
  onBack: () => void
}

/**
 * Without an answer in the failure, `explain` stays silent: whoever called the order off knows why
 * it ended.
 */
const calledOff = (): Outcome<never> => {
  const failure = new CalledOff()
  return {ok: false, error: failure, failure}
}

/**
 * Runs a server action that moves money or asks for it. Whoever sends the same again, while nobody knows what became of
 * the first, is asked before anything goes out. `explain` tells why it failed, as far as that is known.
 */
export const useMoneyOrder = <Args extends unknown[], Value>(
  send: (customer: Customer, ...args: Args) => AppThunk<Promise<Outcome<Value>>>,
  {kind, amount, lost, onRefused, onBack}: Order,
) => {
  const check = useJustChecking()
  const openError = useErrorModal()
  const isThere = useIsThere()
  const [callOff, setCallOff] = useState<() => boolean>()
  const words = orderWords(kind, amount)

  const order =
    (...args: Args): AppThunk<Promise<Outcome<Value>>> =>
    (dispatch) =>
      new Promise((end) => {
        // Both flags belong to one run and exclude each other: an order that is out can't be
        // called off, and one called off never gets its `letsGo`.
        let isOut = false
        let isCalledOff = false
        const isWanted = () => !isCalledOff && isThere()
        // React calls a function given to a state setter and stores what it returns. Without the
        // outer function, the order would be called off right here.
        setCallOff(() => () => {
          if (isOut) return false
          isCalledOff = true
          // Only the first `end` counts, so whatever the action yields later is dropped.
          end(calledOff())
          return true
        })
        const customer: Customer = {
          isThere,
          // Once the order isn't wanted any more, no question opens, and undefined stands for the
          // missing answer.
          wantsAnother: async (hasHappened) =>
            isWanted() ? check(hasHappened ? words.hasHappened : words.isStillUnknown) : undefined,
          // The last check before sending. After a true, `callOff` is gone from the page, and a
          // copy that somebody still holds returns false.
          letsGo: () => {
            if (!isWanted()) return false
            isOut = true
            setCallOff(undefined)
            return true
          },
        }
        void dispatch(send(customer, ...args)).then(end)
      })

  const explain = (error: unknown, failure: unknown) => {
    // Only a no leads back; a question that was merely closed, or an order called off, ends
    // without a message.
    if (failure instanceof CalledOff) return failure.answer === 'no' ? onBack() : undefined
    const fate = fateOf(failure)
    if (fate === 'refused') return onRefused(error)
    if (fate === 'not sent') return openError(notSent)
    // The button of the page stays if it has an action of its own; otherwise it becomes a plain
    // “Close”.
    const button = lost.button.onPress ? lost.button : {label: 'Close'}
    openError({...lost, title: NO_ANSWER, body: words.unknown, button})
  }

  const request = useServerAction(order)
  return {
    ...request,
    callOff: request.isLoading ? callOff : undefined,
    explain,
    unknownEnd: words.unknown,
  }
}
