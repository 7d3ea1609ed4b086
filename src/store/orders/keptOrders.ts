import {createTurns} from '@/core/createTurns'
import {captureException} from '@/core/tracking/breadcrumbs'
import {keyValueStore} from '@/platform/keyValueStore'

/** A money order whose end nobody has read yet. It holds nothing secret. */
export interface KeptOrder {
  since: number
  /** The entries that looked like its own before it went out; nothing when their list didn't come. */
  before?: string[]
}

const KEY = '@zunto:moneyOrders'
const LONGEST_DOUBT = 24 * 60 * 60_000

const inTurn = createTurns()

const readAll = async (): Promise<Record<string, KeptOrder | undefined>> => {
  try {
    const orders: Record<string, KeptOrder> = JSON.parse((await keyValueStore.get(KEY)) ?? '{}')
    return Object.fromEntries(
      Object.entries(orders).filter(([, {since}]) => Date.now() - since < LONGEST_DOUBT),
    )
  } catch (failure) {
    captureException(failure)
    return {}
  }
}

/** A device that can't keep orders doesn't keep anybody from sending money. */
const change = (edit: (orders: Record<string, KeptOrder | undefined>) => void) =>
  inTurn(async () => {
    const orders = await readAll()
    edit(orders)
    const text = JSON.stringify(orders)
    await (text === '{}' ? keyValueStore.delete(KEY) : keyValueStore.set(KEY, text))
  }).catch(captureException)

/** Orders outlast the application and a sign-out, for a day. `name` tells a member's order from all that aren't equal. */
export const keptOrders = {
  find: async (name: string) => (await inTurn(readAll))[name],
  keep: (name: string, order?: KeptOrder) =>
    change((orders) => {
      orders[name] = order
    }),
  /** An equal one that has gone out since stays. */
  settle: (name: string, {since}: KeptOrder) =>
    change((orders) => {
      if (orders[name]?.since === since) delete orders[name]
    }),
  forgetOld: () => change(() => {}),
}
