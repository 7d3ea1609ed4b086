/*
 * Joins a new store to a sandbox world and gives tests lookups by first name. The lookups search
 * the world, not the store, at each call, so they see what the sandbox has changed meanwhile. A
 * name that isn't found throws at once.
 */
import type {World} from '../../../sandbox/worlds/World'
import {keyValueStore} from '@/platform/keyValueStore'
import {createAppStore} from '../store'

/**
 * Only undefined counts as missing; null would be returned.
 */
const onlyOne = <Value>(value: Value | undefined, name: string): Value => {
  if (value === undefined) throw new Error(`The world has no ${name}`)
  return value
}

const ORDERS = '@zunto:moneyOrders'
export const areOrdersKept = async () => !!(await keyValueStore.get(ORDERS))
/** On a device that has sent nothing yet. */
export const forgetOrders = () => keyValueStore.delete(ORDERS)

/** A signed-in application beside the world that it talks to. */
export const makeFamily = (world: World) => {
  // Not awaited, so makeFamily can stay synchronous.
  void forgetOrders()
  const {store, hasReadStorage} = createAppStore()
  const member = (name: string) =>
    onlyOne(
      world.members.find(({firstName}) => firstName === name),
      name,
    )
  const id = (name: string) => member(name).memberId
  return {
    world,
    store,
    hasReadStorage,
    state: () => store.getState(),
    /** Waits for what still runs, which would meet the next test's session. */
    settle: async () => {
      // Looks again after 5 ms until no request is loading, with no time limit of its own.
      while (store.getState().requests.loading.length > 0)
        await new Promise((resolve) => setTimeout(resolve, 5))
    },
    member,
    id,
    card: (name: string) =>
      onlyOne(
        world.cards.find(({memberId}) => memberId === id(name)),
        `card of ${name}`,
      ).accountId,
    // The first match wins: a second card pushed for the same member isn't found here.
    physicalCard: (name: string) =>
      onlyOne(
        world.physicalCards.find(({memberId}) => memberId === id(name)),
        `physical card of ${name}`,
      ),
    /** The newest transaction. */
    transaction: (name: string) =>
      onlyOne(
        world.transactions.findLast(({memberId}) => memberId === id(name)),
        `transaction of ${name}`,
      ).transactionId,
    // Settled payouts are passed over.
    payout: (name: string) =>
      onlyOne(
        world.taskPayouts.find(({memberId, isSettled}) => memberId === id(name) && !isSettled),
        `task of ${name}`,
      ),
  }
}

export type Family = ReturnType<typeof makeFamily>
