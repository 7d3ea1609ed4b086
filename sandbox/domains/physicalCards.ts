/*
 * Handles the printed cards of children, from order to replacement. A card starts as ORDERED,
 * becomes ACTIVE with its pinCode, and can be FROZEN by a lock or a report. A replacement is a
 * card of its own that exists beside the old one until activating it removes the holder's others.
 * Changes to a single card go through findOwn first, which finds the card and its holder within
 * the caller's family.
 */
import {isDay, type Day} from '../worlds/days'
import type {World} from '../worlds/World'
import {addressesOf, mailingAddressOf} from './addresses'
import {cardOf, setCardStatus} from './cards'
import {optionalText, text, type Input} from './input'
import {childOf, familyOf, inCareOf, nameOf, parentOf, type Member} from './members'
import {notify} from './notifications'
import {notFound, refuse} from './Refusal'

interface CardReport {
  requestedAt: string
  userType: Member['userType']
  replacementReason: string
  missingDate?: Day
}

export interface PhysicalCard {
  physicalCardId: string
  physicalCardPrn: string
  physicalCardStatus: 'ORDERED' | 'ACTIVE' | 'FROZEN'
  addressId: string
  memberId: string
  activationAttempts: number
  /**
   * Oldest first; unlocking empties the list.
   */
  physicalCardReplacements: CardReport[]
  /** Printed on the paper that the card comes on. */
  pinCode: string
}

/** Four wrong codes are forgiven; then the right one is refused too. */
const MAX_ATTEMPTS = 5
/**
 * Reasons that leave a report; plain locks and unlocks are dealt with before this list is asked.
 */
const REASONS = ['LOST_STOLEN', 'DAMAGED', 'UNAUTHORIZED_TRANSACTIONS']

export const physicalCardsOf = (world: World, {memberId}: Member) =>
  world.physicalCards.filter((card) => card.memberId === memberId)

/**
 * A card from outside the family gets the same answer as one that doesn't exist.
 */
const findOwn = (world: World, caller: Member, physicalCardId: string) => {
  const card = world.physicalCards.find((each) => each.physicalCardId === physicalCardId)
  const holder = familyOf(world, caller).find(({memberId}) => memberId === card?.memberId)
  if (!card || !holder) return notFound('card')
  return {card, holder: inCareOf(world, caller, holder.memberId)}
}

const addCard = (world: World, holder: Member, addressId: string): PhysicalCard => {
  const physicalCardId = world.newId('physical-card')
  // Feeds the pinCode, which stays between 1000 and 9999: 1 gives 2234, and 8 gives 1872, as 9872
  // wraps round at 9000.
  const number = world.physicalCards.length + 1
  const card: PhysicalCard = {
    physicalCardId,
    physicalCardPrn: `prn-${physicalCardId}`,
    physicalCardStatus: 'ORDERED',
    addressId,
    memberId: holder.memberId,
    activationAttempts: 0,
    physicalCardReplacements: [],
    pinCode: String(1000 + ((number * 1234) % 9000)),
  }
  world.physicalCards.push(card)
  return card
}

export const orderPhysicalCard = (world: World, caller: Member, input: Input): PhysicalCard => {
  const child = childOf(world, caller, input.childId)
  const parent = parentOf(world, child)
  // An address that is asked for must be one of the parent's. Otherwise the parent's mailing
  // address is used, and without either no card is made.
  const wanted = optionalText(input, 'addressIdShipTo')
  const address = wanted
    ? addressesOf(world, parent).find(({addressId}) => addressId === wanted)
    : mailingAddressOf(world, parent)
  return address ? addCard(world, child, address.addressId) : notFound('address')
}

export const activate = (
  world: World,
  caller: Member,
  physicalCardId: string,
  input: Input,
): PhysicalCard => {
  const {card, holder} = findOwn(world, caller, physicalCardId)
  if (card.activationAttempts >= MAX_ATTEMPTS || text(input, 'pinCode') !== card.pinCode) {
    card.activationAttempts += 1
    const {activationAttempts} = card
    // The first wrong code leaves 4 tries, the fourth leaves 1 and warns, the fifth leaves 0 and
    // locks. Tries after that go on counting, so the number can fall below 0.
    const left = MAX_ATTEMPTS - activationAttempts
    const type =
      left <= 0 ? 'WRONG_PIN_CODE_LOCKED' : left === 1 ? 'WRONG_PIN_CODE_WARNING' : 'WRONG_PIN_CODE'
    return refuse({type, meta: {physicalCardId, activationAttempts}})
  }
  // What follows removes the holder's other cards whatever their status, even one that is still on
  // order.
  card.physicalCardStatus = 'ACTIVE'
  // The card that this one replaces ends here.
  world.physicalCards = world.physicalCards.filter(
    (each) => each === card || each.memberId !== holder.memberId,
  )
  return card
}

const isLoss = ({replacementReason}: CardReport) => replacementReason === 'LOST_STOLEN'

const addReport = (world: World, card: PhysicalCard, caller: Member, replacementReason: string) => {
  const {userType} = caller
  const report = {requestedAt: world.timestamp(), userType, replacementReason}
  // The parent hears of the first loss that a child reports on this card. This has to be asked
  // before the push below, or the new report would find itself.
  if (userType === 'Child' && isLoss(report) && !card.physicalCardReplacements.some(isLoss))
    notify(
      world,
      parentOf(world, caller),
      'LOCKED_CARD',
      `${nameOf(caller)} has reported their physical card as lost or stolen.`,
    )
  card.physicalCardReplacements.push(report)
}

/** A plain lock or unlock. Unlocking drops the reports, or the next lock would show an old one. */
const lock = (card: PhysicalCard, isLocked: boolean) => {
  card.physicalCardStatus = isLocked ? 'FROZEN' : 'ACTIVE'
  if (!isLocked) card.physicalCardReplacements = []
  return {accountStatus: card.physicalCardStatus}
}

export const changePhysicalCard = (world: World, caller: Member, physicalCardId: string, input: Input) => {
  const {card, holder} = findOwn(world, caller, physicalCardId)
  const reason = text(input, 'replacementReason')
  if (reason === 'DEFAULT_LOCK' || reason === 'DEFAULT_UNLOCK') {
    // Without this, an unlock would make an ordered card ACTIVE without its pinCode.
    if (card.physicalCardStatus === 'ORDERED') return refuse({message: 'The card is not active yet.'}, 409)
    return lock(card, reason === 'DEFAULT_LOCK')
  }
  if (!REASONS.includes(reason)) return refuse({message: 'Unknown reason.'}, 400)
  // A damaged card works on until its successor is activated.
  if (reason !== 'DAMAGED') card.physicalCardStatus = 'FROZEN'
  addReport(world, card, caller, reason)
  if (input.reissue === true) {
    // Without a mailing address the new card goes where the old one was sent.
    const {addressId} = mailingAddressOf(world, parentOf(world, holder)) ?? card
    addCard(world, holder, addressId)
  }
  // Includes the replacement that was just ordered, beside the old card.
  return physicalCardsOf(world, holder)
}

export const setMissingDate = (world: World, caller: Member, physicalCardId: string, input: Input) => {
  const {card, holder} = findOwn(world, caller, physicalCardId)
  const day = text(input, 'missingdate')
  // Comes before any report is added, so a bad day changes nothing.
  if (!isDay(day)) return refuse({message: 'This is not a day.'})
  // A card that was merely locked before counts as reported now.
  if (!card.physicalCardReplacements.some(isLoss)) addReport(world, card, caller, 'LOST_STOLEN')
  // Reports are appended, so this is the latest loss; older ones keep their dates.
  const report = card.physicalCardReplacements.findLast(isLoss)
  if (report) report.missingDate = day
  return physicalCardsOf(world, holder)
}

/** Every card of the child is locked at once. */
export const reportUnauthorized = (world: World, caller: Member, input: Input) => {
  const child = inCareOf(world, caller, input.childId)
  const card = cardOf(world, child)
  // The card from cardOf is cancelled for good measure of status, whereas the physical ones are
  // frozen.
  setCardStatus(world, card, 'CANCELLED')
  // Cards on order are neither frozen nor reported, and are missing from the answer too.
  const physicalCards = physicalCardsOf(world, child).filter((each) => each.physicalCardStatus !== 'ORDERED')
  for (const each of physicalCards) {
    each.physicalCardStatus = 'FROZEN'
    // This reason is no loss, so addReport sends the parent no notification.
    addReport(world, each, caller, 'UNAUTHORIZED_TRANSACTIONS')
  }
  return {card, physicalCards}
}
