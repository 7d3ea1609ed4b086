import {apiClient} from '../http/client'
import {RequestFailure, statusOf} from '../http/RequestFailure'
import {NotSent} from './fate'
import {keptOrders} from './keptOrders'

export const readEntries = async <Entry>(path: string) => {
  const {data, status} = await apiClient.get<Entry[]>(path)
  if (!Array.isArray(data)) throw new RequestFailure('The answer is not a list', {status, data})
  return data
}

interface Shown<Entry, Value> {
  /** All entries that look like such an order, be it this one or an equal one. */
  read: () => Promise<Entry[]>
  idOf: (entry: Entry) => string
  /** What those that have come since tell of it, among all that there are. */
  tell: (fresh: Entry[], all: Entry[]) => {value: Value} | undefined
}

/** For money, and requests for money: the new entry of a list tells what became of an order. */
export const showsInList = <Entry, Value>({read, idOf, tell}: Shown<Entry, Value>) => ({
  doubts: keptOrders,
  /** This also renews an old token. */
  note: async () => {
    try {
      return (await read()).map(idOf)
    } catch (failure) {
      const status = statusOf(failure)
      if (!status || status === 401) throw new NotSent('There is no line')
      return undefined
    }
  },
  look: async (before: string[] | undefined) => {
    if (!before) throw new Error('It isn’t known what was there before')
    const all = await read()
    return tell(
      all.filter((entry) => !before.includes(idOf(entry))),
      all,
    )
  },
})
