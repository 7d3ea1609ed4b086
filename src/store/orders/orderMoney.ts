import {apiClient} from '../http/client'
import {statusOf} from '../http/RequestFailure'
import {watchSignOut} from '../http/tokens'
import {inTime} from '../session/inTime'
import type {AppThunk} from '../types'
import {fateOf, NotSent} from './fate'
import {LONGEST_WAIT, lookFor} from './lookFor'
import {orderOf, type Unsettled} from './unsettled'

interface MoneyOrder<Entry> {
  /** The other side and the sum: an equal order has the same. */
  name: string
  /** What it shares with the orders whose entries look like its own. */
  likeness?: string
  /** The list in which it will show. */
  path: string
  idOf: (entry: Entry) => string
  /** Whether an entry is such an order, be it this one or another. */
  isSuch: (entry: Entry) => boolean
  /** Brings what was found into the store. */
  show: () => AppThunk<Promise<unknown>>
}

/**
 * An equal order came before, and nobody knew what became of it. This one has not been sent: whoever ordered it has to
 * be asked first. Any answer settles the earlier one.
 */
export class EarlierOrder extends NotSent {
  override name = 'EarlierOrder'
  isSettled = false

  constructor(
    /** What it has become; nothing while that still isn't known. */
    readonly found: unknown,
    private readonly forget: () => void,
  ) {
    super('An equal order is not settled')
  }

  settle() {
    this.isSettled = true
    this.forget()
  }
}

/** Nothing when the back end answers, but not with the list. */
const readList = async <Entry>(path: string): Promise<Entry[] | undefined> => {
  const {data} = await apiClient.get(path)
  return Array.isArray(data) ? data : undefined
}

/** Reads the list before the order goes out, which also renews an old token. */
const readBefore = async <Entry>(path: string) => {
  try {
    return await inTime(readList<Entry>(path), LONGEST_WAIT, 'The list did not come in time')
  } catch (failure) {
    const status = statusOf(failure)
    if (!status || status === 401) throw new NotSent('There is no line')
    return undefined
  }
}

/**
 * Sends money, or a request for money, and finds out what became of it: the back end's own answer, or the new entry in
 * its list when that answer was lost.
 */
export const orderMoney =
  <Entry, Answer>(
    {name, likeness, path, idOf, isSuch, show}: MoneyOrder<Entry>,
    send: () => Promise<Answer>,
  ): AppThunk<Promise<{answer: Answer} | {found: Entry}>> =>
  async (dispatch, getState) => {
    const order = orderOf(getState(), name, likeness)
    const findNew = (entries: Entry[] | undefined, {before, rivals}: Unsettled) =>
      Array.isArray(before)
        ? entries?.filter((entry) => isSuch(entry) && !before.includes(idOf(entry)))[rivals]
        : undefined

    const entries = await readBefore<Entry>(path)
    if (order.earlier) {
      const found = findNew(entries, order.earlier)
      if (found) await dispatch(show())
      throw new EarlierOrder(found, order.settle)
    }

    const sent = order.remember(entries?.map(idOf))
    const checkSession = watchSignOut()
    try {
      const answer = await send()
      order.settle()
      return {answer}
    } catch (failure) {
      const isRefused = fateOf(failure) === 'refused'
      const found =
        isRefused || !entries
          ? undefined
          : await lookFor(async () => findNew(await readList(path), sent), checkSession)
      if (isRefused) order.refuse()
      if (found) order.settle()
      if (!found) throw failure
      await dispatch(show())
      return {found}
    }
  }
