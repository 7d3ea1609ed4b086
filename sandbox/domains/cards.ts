/*
 * Opens, finds, locks and renumbers the card that a member holds, kept as a record in world.cards.
 * Lookups go by memberId: findCard may come back empty, while cardOf refuses, so its callers need
 * no check of their own. Changes are made to the stored record in place, and a later change of
 * status goes through setCardStatus so that its time stamp moves along.
 */
import type {World} from '../worlds/World'
import {text, type Input} from './input'
import {childOf, isParent, nameOf, parentOf, type Member} from './members'
import type {Cents} from './money'
import {notify} from './notifications'
import {notFound, refuse} from './Refusal'

/** A member's account and the digital card on it. */
export interface Card {
  accountId: string
  memberId: string
  status: 'ACTIVE' | 'CANCELLED'
  balance: Cents
  cardNumber: string
  cvv: string
  /** The digits reach the application with the card's details first. */
  areDigitsKnown: boolean
  createdAt: string
  lastUpdatedBalance: string
  lastUpdatedStatus: string
}

/**
 * The same seed gives the same digits, so cards are reproducible. Seed 1 gives 7919 + 104729 =
 * 112648: eight digits pad it to "00112648", three keep the remainder "648".
 */
const digits = (count: number, seed: number) =>
  String((seed * 7919 + 104_729) % 10 ** count).padStart(count, '0')

export const findCard = (world: World, {memberId}: Member) =>
  world.cards.find((card) => card.memberId === memberId)

export const cardOf = (world: World, member: Member): Card => findCard(world, member) ?? notFound('card')

/** A member who has a card gets that one. */
export const openCard = (world: World, member: Member): Card => {
  const existing = findCard(world, member)
  if (existing) return existing
  const now = world.timestamp()
  // Taken before the push, so the first card has seed 1 and each further one a different seed
  // while no card is removed.
  const seed = world.cards.length + 1
  const card: Card = {
    accountId: world.newId('account'),
    memberId: member.memberId,
    status: 'ACTIVE',
    balance: 0,
    cardNumber: `51234500${digits(8, seed)}`,
    cvv: digits(3, seed),
    areDigitsKnown: isParent(member),
    createdAt: now,
    lastUpdatedBalance: now,
    lastUpdatedStatus: now,
  }
  world.cards.push(card)
  return card
}

export const setCardStatus = (world: World, card: Card, status: Card['status']) => {
  card.status = status
  card.lastUpdatedStatus = world.timestamp()
}

export const changeCardStatus = (world: World, caller: Member, input: Input) => {
  const child = childOf(world, caller, input.childMemberId)
  const card = cardOf(world, child)
  const status = text(input, 'status')
  if (!['ACTIVATE_ACCOUNT', 'DEACTIVATE_ACCOUNT'].includes(status))
    return refuse({message: 'Unknown status.'}, 400)
  const isLocking = status === 'DEACTIVATE_ACCOUNT'
  // A lock is stored as CANCELLED but can be undone: ACTIVATE_ACCOUNT sets the same card back to
  // ACTIVE.
  setCardStatus(world, card, isLocking ? 'CANCELLED' : 'ACTIVE')
  notify(
    world,
    child,
    isLocking ? 'LOCKED_CARD' : 'UNLOCKED_CARD',
    `${nameOf(parentOf(world, child))} has ${isLocking ? 'locked' : 'unlocked'} your card.`,
  )
  return {accountStatus: card.status}
}

export const readCardDetails = (world: World, member: Member) => {
  const card = cardOf(world, member)
  card.areDigitsKnown = true
  // Valid for four years from opening: "2026-03-14" gives 26 + 4, printed as "03/30".
  const year = Number(card.createdAt.slice(2, 4)) + 4
  return {
    cardId: card.cardNumber,
    cardholderName: `${member.firstName} ${member.lastName}`,
    expiryDate: `${card.createdAt.slice(5, 7)}/${year}`,
    cvv: card.cvv,
  }
}

/** A new number for an account whose old card was misused; the money stays. */
export const replaceDigitalCard = (world: World, caller: Member, input: Input): Card => {
  const card = cardOf(world, childOf(world, caller, input.childMemberId))
  card.cardNumber = `51234500${digits(8, Number(card.cardNumber.slice(-6)))}`
  // Line order matters, because this seed comes from the new number. After "…00112648" the number
  // ends in 92164241, and its last four digits, 4241, give the code "208".
  card.cvv = digits(3, Number(card.cardNumber.slice(-4)))
  setCardStatus(world, card, 'ACTIVE')
  return card
}
