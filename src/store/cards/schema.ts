import {readSum} from '@/core/format/money'
import type {EntitySchema} from '../normalise'

/** Balances come as numbers or as texts and become exact here; a nested holder is dropped. */
export const cardSchema: EntitySchema = {
  name: 'cards',
  idKey: 'accountId',
  shape: ({user: _user, balance = 0, ...card}) => {
    const sum = readSum(balance as string)
    // One that can't be read leaves the last known one.
    return sum ? {...card, balance: sum} : card
  },
}
