/*
 * Describes how an answer about members is taken apart, and does it: normaliseFamily hands the
 * schema to normalise and returns flat maps in which members refer to nested records by id.
 */
import {addressSchema} from '../addresses/schema'
import type {AddressesMap} from '../addresses/types'
import {cardSchema} from '../cards/schema'
import type {CardsMap} from '../cards/types'
import {normalise, type EntitySchema} from '../normalise'
import {physicalCardSchema} from '../physicalCards/schema'
import type {PhysicalCardsMap} from '../physicalCards/types'
import type {MembersMap} from './types'

export const memberSchema: EntitySchema = {
  name: 'members',
  idKey: 'memberId',
  nested: {card: cardSchema, addresses: addressSchema, physicalCards: physicalCardSchema},
}

/**
 * The keys must equal the `name` of each schema, because normalise files records under it and its
 * cast checks nothing. A map for which the answer holds no records is still there, but empty.
 */
interface FamilyMaps {
  members: MembersMap
  cards: CardsMap
  addresses: AddressesMap
  physicalCards: PhysicalCardsMap
}

/** One member or several, with all that an answer nests in them. */
export const normaliseFamily = (answer: unknown): FamilyMaps => ({
  members: {},
  cards: {},
  addresses: {},
  physicalCards: {},
  ...normalise<FamilyMaps>(answer, memberSchema).entities,
})
