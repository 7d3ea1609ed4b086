import {createTurns} from '@/core/createTurns'
import {captureException} from '@/core/tracking/breadcrumbs'
import {keyValueStore} from '@/platform/keyValueStore'
import type {Doubt, Doubts} from './doubts'

const KEY = '@zunto:moneyOrders'
const LONGEST_DOUBT = 24 * 60 * 60_000

type Orders = Record<string, Doubt<unknown> | undefined>

const inTurn = createTurns()

const readAll = async (): Promise<Orders> => {
  try {
    const orders: Record<string, Doubt<unknown>> = JSON.parse((await keyValueStore.get(KEY)) ?? '{}')
    return Object.fromEntries(
      Object.entries(orders).filter(([, {since}]) => Date.now() - since < LONGEST_DOUBT),
    )
  } catch (failure) {
    captureException(failure)
    return {}
  }
}

/** A device that can't keep orders doesn't keep anybody from sending money. */
const change = (edit: (orders: Orders) => void) =>
  inTurn(async () => {
    const orders = await readAll()
    edit(orders)
    const text = JSON.stringify(orders)
    await (text === '{}' ? keyValueStore.delete(KEY) : keyValueStore.set(KEY, text))
  }).catch(captureException)

/** Orders of money and cards outlast the application and a sign-out, for a day. They hold nothing secret. */
export const keptOrders: Doubts & {forgetOld: () => Promise<void>} = {
  find: async <Before>(key: string) => (await inTurn(readAll))[key] as Doubt<Before> | undefined,
  keep: (key, order) =>
    change((orders) => {
      orders[key] = order
    }),
  settle: (key, {since}) =>
    change((orders) => {
      if (orders[key]?.since === since) delete orders[key]
    }),
  forgetOld: () => change(() => {}),
}
