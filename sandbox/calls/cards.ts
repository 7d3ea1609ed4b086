/*
 * Maps the card routes to the card domains and shapes what they return. The handlers pass on the
 * world, the caller and the body, and keep no state of their own. Records go through the show
 * functions before they are sent, mostly with their holder attached.
 */
import {
  cardOf,
  changeCardStatus,
  openCard,
  readCardDetails,
  replaceDigitalCard,
  type Card,
} from '../domains/cards'
import {toMoney} from '../domains/money'
import {
  activate,
  changePhysicalCard,
  orderPhysicalCard,
  reportUnauthorized,
  setMissingDate,
  type PhysicalCard,
} from '../domains/physicalCards'
import {showCard, showHolder, showPhysicalCard} from '../domains/records'
import type {World} from '../worlds/World'
import type {SignedInCalls} from './calls'

const withHolder = (world: World, card: Card) => ({...showCard(card), user: showHolder(world, card)})

/**
 * The holder's own card is repeated at the top level. Both fields come after the spread, so they
 * win over fields of the same name; without a holder, both are undefined and drop out of the JSON.
 */
const physicalWithHolder = (world: World, card: PhysicalCard) => {
  const user = showHolder(world, card)
  return {...showPhysicalCard(card), user, card: user?.card}
}

export const cardCalls: SignedInCalls = {
  'POST /cards': ({world, caller}) => withHolder(world, openCard(world, caller)),
  'GET /cards/balance': ({world, caller}) => {
    const {accountId, balance} = cardOf(world, caller)
    return {accountId, balance: toMoney(balance)}
  },
  'GET /cards/details': ({world, caller}) => readCardDetails(world, caller),
  'PATCH /cards/status': ({world, caller, body}) => changeCardStatus(world, caller, body),
  'POST /cards/digital-replacement': ({world, caller, body}) =>
    withHolder(world, replaceDigitalCard(world, caller, body)),

  'POST /cards/physical-card': ({world, caller, body}) =>
    physicalWithHolder(world, orderPhysicalCard(world, caller, body)),
  'POST /cards/:id/activate': ({world, caller, params, body}) =>
    physicalWithHolder(world, activate(world, caller, params.id, body)),
  'PATCH /cards/physical-card/:id/status': ({world, caller, params, body}) => {
    // The change may yield a list of cards or some other result; only a list is converted, and the
    // rest is sent as it is.
    const result = changePhysicalCard(world, caller, params.id, body)
    return Array.isArray(result) ? result.map(showPhysicalCard) : result
  },
  'PATCH /cards/physical-card/:id/missingDate': ({world, caller, params, body}) =>
    setMissingDate(world, caller, params.id, body).map(showPhysicalCard),
  'POST /cards/physical-card/report-unauthorized': ({world, caller, body}) => {
    const {card, physicalCards} = reportUnauthorized(world, caller, body)
    // The card comes first, with its holder; the physical cards follow without theirs.
    return [withHolder(world, card), ...physicalCards.map(showPhysicalCard)]
  },
}
