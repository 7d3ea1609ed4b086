import {apiClient} from '../http/client'
import {statusOf} from '../http/RequestFailure'
import {watchSignOut} from '../http/tokens'
import {getCurrentUserMemberId} from '../members/selectors'
import {markStale, type Part} from '../requests/stale'
import type {AppThunk} from '../types'
import {CalledOff, fateOf, NotSent, type Answer} from './fate'
import {keptOrders, type KeptOrder} from './keptOrders'
import {lookFor} from './lookFor'
import {whenSeen} from './whenSeen'

export interface MoneyOrder<Entry> {
  /** Equal orders share it, and no other order's entry looks like theirs. */
  name: string
  /** The list in which it will show. */
  path: string
  idOf: (entry: Entry) => string
  /** Whether an entry is such an order, be it this one or an equal one. */
  isSuch: (entry: Entry) => boolean
  /** Brings what was found into the store. */
  show: () => AppThunk<Promise<unknown>>
  /** What is out of date in the store when the end was not heard, or by nobody. */
  parts: Part[]
}

/** Whoever gives an order, and may think better of it until it has gone out. */
export interface Customer {
  /** Asked when an equal order came before that has arrived unseen, or may still arrive. */
  wantsAnother: (hasArrived: boolean) => Promise<Answer>
  /** Hears that it goes out. Says no when it has been called off. */
  letsGo: () => boolean
  /** Whether its end reaches anybody: a page may be left when an answer takes too long. */
  isThere: () => boolean
}

const NOBODY: Customer = {wantsAnother: async () => undefined, letsGo: () => true, isThere: () => true}

/** Nothing when the back end answers, but not with the list. */
const readList = async <Entry>(path: string): Promise<Entry[] | undefined> => {
  const {data} = await apiClient.get(path)
  return Array.isArray(data) ? data : undefined
}

/** Reads the list before the order goes out, which also renews an old token. */
const readBefore = async <Entry>(path: string) => {
  try {
    return await readList<Entry>(path)
  } catch (failure) {
    const status = statusOf(failure)
    if (!status || status === 401) throw new NotSent('There is no line')
    return undefined
  }
}

/** What a refusal may hide was done before it, and whoever is refused wants to know why. */
const lookAfterRefusal: typeof lookFor = (look, checkSession) => lookFor(look, checkSession, [0], 5000)

/**
 * Sends money, or a request for money, and finds out what became of it: the back end's own answer, or the new entry in
 * its list. A refusal doesn't settle that: browsers repeat a request whose connection broke after the deed.
 */
export const orderMoney =
  <Entry, Reply>(
    {name, path, idOf, isSuch, show, parts}: MoneyOrder<Entry>,
    send: () => Promise<Reply>,
    customer = NOBODY,
  ): AppThunk<Promise<{reply: Reply} | {found: Entry}>> =>
  async (dispatch, getState) => {
    const key = `${getCurrentUserMemberId(getState())} ${name}`
    const checkSession = watchSignOut()
    const findNew = (entries: Entry[] | undefined, {before}: KeptOrder) =>
      before && entries?.find((entry) => isSuch(entry) && !before.includes(idOf(entry)))
    /** An end that reaches nobody is asked about like an unknown one. */
    const settle = (order: KeptOrder) => {
      if (customer.isThere()) void whenSeen(() => keptOrders.settle(key, order))
      else markStale(...parts)
    }

    let entries = await readBefore<Entry>(path)
    let earlier = await keptOrders.find(key)
    if (earlier) {
      const found = findNew(entries, earlier)
      if (found) await dispatch(show())
      const answer = await customer.wantsAnother(!!found)
      if (found && answer === 'no') {
        settle(earlier)
        return {found}
      }
      if (answer !== 'yes') throw new CalledOff(answer)
      if (found) earlier = undefined
      // The question may have stood for long, and the line be gone.
      entries = await readBefore<Entry>(path)
    }
    if (!customer.letsGo()) throw new CalledOff()

    const order = {since: Date.now(), before: entries?.filter(isSuch).map(idOf)}
    await keptOrders.keep(key, order)
    try {
      const reply = await send()
      settle(order)
      return {reply}
    } catch (failure) {
      const isRefused = fateOf(failure) === 'refused'
      const look = async () => findNew(await readList(path), order)
      const search = isRefused ? lookAfterRefusal : lookFor
      const found = order.before && (await search(look, checkSession))
      if (found) {
        await dispatch(show())
        settle(order)
        return {found}
      }
      // Only the earlier one may still be in doubt then.
      if (isRefused) await keptOrders.keep(key, earlier)
      else markStale(...parts)
      throw failure
    }
  }
