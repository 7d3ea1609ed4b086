import {getCurrentUserMemberId} from '../members/selectors'
import type {RootState} from '../types'

export interface Unsettled {
  /** How things stood before it, to tell its deed from older ones. */
  before: unknown
  since: number
  likeness: string
  /** How many entries of other orders may have come since that look like its own. */
  rivals: number
}

/** Orders that nobody knows the end of. They outlast a sign-out, and hold nothing secret. */
const orders = new Map<string, Unsettled>()

/** The place of a member's order among them. `name` tells it from all orders that aren't equal. */
export const orderOf = (state: RootState, name: string, likeness = name) => {
  const memberId = getCurrentUserMemberId(state)
  const key = `${memberId} ${name}`
  const ownLikeness = `${memberId} ${likeness}`
  const findRivals = () =>
    [...orders].flatMap(([other, order]) => (other !== key && order.likeness === ownLikeness ? [order] : []))
  const settle = () => void orders.delete(key)
  return {
    earlier: orders.get(key),
    remember: (before: unknown) => {
      const rivals = findRivals()
      for (const rival of rivals) rival.rivals += 1
      const order = {before, since: Date.now(), likeness: ownLikeness, rivals: rivals.length}
      orders.set(key, order)
      return order
    },
    settle,
    /** It leaves no entry. */
    refuse: () => {
      settle()
      for (const rival of findRivals()) rival.rivals -= 1
    },
  }
}
