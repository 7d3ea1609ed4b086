import {addressSchema} from '../addresses/schema'
import {cardSchema} from '../cards/schema'
import type {EntitySchema} from '../normalise'
import {physicalCardSchema} from '../physicalCards/schema'

export const memberSchema: EntitySchema = {
  name: 'members',
  idKey: 'memberId',
  nested: {card: cardSchema, addresses: addressSchema, physicalCards: physicalCardSchema},
}
