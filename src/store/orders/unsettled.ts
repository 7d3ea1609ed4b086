import {getCurrentUserMemberId} from '../members/selectors'
import type {RootState} from '../types'

interface Unsettled {
  /** How things stood before it, to tell its deed from older ones. */
  before: unknown
  since: number
}

/** Orders that nobody knows the end of. They outlast a sign-out, and hold nothing secret. */
const orders = new Map<string, Unsettled>()

/** The place of a member's order among them. `name` tells it from all orders that aren't equal. */
export const orderOf = (state: RootState, name: string) => {
  const key = `${getCurrentUserMemberId(state)} ${name}`
  return {
    earlier: orders.get(key),
    remember: (before: unknown) => void orders.set(key, {before, since: Date.now()}),
    settle: () => void orders.delete(key),
  }
}
