import {useState} from 'react'
import {useJustChecking} from '@/overlays/modal-contents/useJustChecking'
import type {Customer} from '@/store/orders/changeOnce'
import {CalledOff} from '@/store/orders/fate'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import type {AppThunk} from '@/store/types'
import {useIsThere} from '../useIsThere'
import {isSeen} from './isSeen'
import {orderWords, type Ordered} from './orderWords'

interface Order {
  ordered: Ordered
  /** Tells why it failed, unless the store does. */
  tell?: (error: unknown, failure: unknown) => void
  /** Where whoever wants no second one goes. */
  onBack: () => void
}

const calledOff = (): Outcome<never> => {
  const failure = new CalledOff()
  return {ok: false, error: failure, failure}
}

/**
 * Runs a server action that does harm when it is done twice: money, a card, a task, an invitation. Whoever sends the
 * same again, while nobody knows what became of the first, is asked before anything goes out. `explain` tells why it
 * failed.
 */
export const useOrder = <Args extends unknown[], Value>(
  send: (customer: Customer, ...args: Args) => AppThunk<Promise<Outcome<Value>>>,
  {ordered, tell, onBack}: Order,
) => {
  const check = useJustChecking()
  const isThere = useIsThere()
  const [callOff, setCallOff] = useState<() => boolean>()
  const {unknownEnd, isStillUnknown, hasHappened} = orderWords(ordered)

  const order =
    (...args: Args): AppThunk<Promise<Outcome<Value>>> =>
    (dispatch) =>
      new Promise((end) => {
        let isOut = false
        let isCalledOff = false
        const isWanted = () => !isCalledOff && isThere()
        setCallOff(() => () => {
          if (isOut) return false
          isCalledOff = true
          end(calledOff())
          return true
        })
        const customer: Customer = {
          unknownEnd,
          // An order may wait for what it shows in after the back end has answered.
          hasRead: async () => {
            await request
            return isThere() && isSeen()
          },
          wantsAnother: async (isDone) =>
            isWanted() ? check(isDone ? hasHappened : isStillUnknown) : undefined,
          letsGo: () => {
            if (!isWanted()) return false
            isOut = true
            setCallOff(undefined)
            return true
          },
        }
        const request = dispatch(send(customer, ...args))
        void request.then(end)
      })

  const explain = (error: unknown, failure: unknown) => {
    // Merely closed, the question leaves everything as it is.
    if (failure instanceof CalledOff) return failure.answer === 'no' ? onBack() : undefined
    tell?.(error, failure)
  }

  const request = useServerAction(order)
  return {
    ...request,
    callOff: request.isLoading ? callOff : undefined,
    explain,
    // What the store tells once it is known isn't told to whoever leaves before, too.
    unknownEnd: tell && unknownEnd,
  }
}
