/*
 * Runs the reducer on a state with the single card `p` to check what a refused activation and a
 * changed status leave on it. The cases that must change nothing matter as much as the others.
 */
import type {CardStatus} from '../cards/types'
import {physicalCards} from './slice'
import type {PhysicalCard} from './types'

const card: PhysicalCard = {physicalCardId: 'p', physicalCardStatus: 'ORDERED', memberId: 'kid'}
const refuse = (error: unknown) =>
  physicalCards({p: card}, {type: 'PHYSICAL_CARDS/ACTIVATE_CARD_ERROR', error})

test('a refused activation is counted on the card it names', () => {
  const meta = {physicalCardId: 'p', activationAttempts: 3}
  expect(refuse({type: 'WRONG_PIN_CODE', meta})).toEqual({p: {...card, activationAttempts: 3}})
  // No error at all, an error without `meta`, and a `meta` that names an unknown card: each leaves
  // the state as it was.
  for (const error of [undefined, new Error('No answer'), {meta: {...meta, physicalCardId: 'other'}}])
    expect(refuse(error)).toEqual({p: card})
})

test('a card that was found is no longer reported as lost', () => {
  const lost: PhysicalCard = {
    ...card,
    physicalCardStatus: 'FROZEN',
    physicalCardReplacements: [{userType: 'Child', replacementReason: 'LOST_STOLEN'}],
  }
  const change = (accountStatus: CardStatus) =>
    physicalCards(
      {p: lost},
      {type: 'PHYSICAL_CARDS/UPDATE_CARD_STATUS_SUCCESS', payload: {physicalCardId: 'p', accountStatus}},
    )
  // An unlock empties the list of reports, while a lock below keeps them.
  expect(change('ACTIVE')).toEqual({p: {...card, physicalCardStatus: 'ACTIVE', physicalCardReplacements: []}})
  expect(change('FROZEN')).toEqual({p: lost})
})

test('a lock adds no card that isn’t known', () => {
  const payload = {physicalCardId: 'other', accountStatus: 'FROZEN'} as const
  const type = 'PHYSICAL_CARDS/UPDATE_CARD_STATUS_SUCCESS'
  expect(physicalCards({p: card}, {type, payload})).toEqual({p: card})
})
