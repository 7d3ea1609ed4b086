import Decimal from 'decimal.js'
import type {EntitySchema} from '../normalise'

/** Balances come as numbers or as texts and become exact here; a nested holder is dropped. */
export const cardSchema: EntitySchema = {
  name: 'cards',
  idKey: 'accountId',
  shape: ({user: _user, ...card}) => ({
    ...card,
    balance: new Decimal((card.balance as string | undefined) ?? 0),
  }),
}
