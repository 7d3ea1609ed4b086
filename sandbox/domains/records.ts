/*
 * Shapes stored records for output. Cards, addresses and physical cards are nested in their
 * member, and members in turn are nested in reactions and money requests, where they are looked up
 * by id at the time of the call.
 */
import type {World} from '../worlds/World'
import {addressesOf} from './addresses'
import {findCard, type Card} from './cards'
import type {Member} from './members'
import {toMoney} from './money'
import type {MoneyRequest, SavedMoneyRequest} from './moneyRequests'
import {physicalCardsOf, type PhysicalCard} from './physicalCards'
import type {Reaction, Transaction} from './transactions'
import {without} from './without'

// The records as the application knows them: money as texts, others nested, nothing of the rules' own.

export const showCard = (card: Card) => ({
  ...without(card, 'memberId', 'cardNumber', 'cvv', 'areDigitsKnown'),
  balance: toMoney(card.balance),
  lastFourDigits: card.areDigitsKnown ? card.cardNumber.slice(-4) : undefined,
  primaryCustomerId: card.memberId,
  type: 'DIGITAL',
})

/**
 * Only the fields named here are held back, so a field added to PhysicalCard is shown unless it is
 * listed too.
 */
export const showPhysicalCard = (card: PhysicalCard) => without(card, 'pinCode')

/**
 * Left out of a member wherever one is shown, also inside a reaction or a request. A new private
 * field of Member has to be added here, as showMember passes on what isn't listed.
 */
const MEMBER_SECRETS = [
  'familyId',
  'password',
  'wrongPasswords',
  'inviteCancelledAt',
  'securityAnswer',
  'hasSeenHome',
] as const

/**
 * An empty dateOfBirth is given as undefined, and a member without a card is shown all the same.
 */
export const showMember = (world: World, member: Member) => {
  const card = findCard(world, member)
  return {
    ...without(member, ...MEMBER_SECRETS),
    dateOfBirth: member.dateOfBirth || undefined,
    card: card && showCard(card),
    addresses: addressesOf(world, member),
    physicalCards: physicalCardsOf(world, member).map(showPhysicalCard),
  }
}

/**
 * Gives undefined for an id that no member has, so the record that names it can still be shown.
 */
const memberWithId = (world: World, memberId: string) => {
  const member = world.members.find((each) => each.memberId === memberId)
  return member && showMember(world, member)
}

export const showReaction = (world: World, {reactionId, reaction, memberId}: Reaction) => ({
  reactionId,
  reaction,
  reactedByUser: memberWithId(world, memberId),
})

/**
 * The memberId is dropped; showHolder gives the whole member for it. Without reactions the list is
 * empty.
 */
export const showTransaction = (world: World, transaction: Transaction) => ({
  ...without(transaction, 'memberId'),
  amount: toMoney(transaction.amount),
  reactions: world.reactions
    .filter(({transactionId}) => transactionId === transaction.transactionId)
    .map((reaction) => showReaction(world, reaction)),
})

/** The member whose card it is. */
export const showHolder = (world: World, {memberId}: {memberId: string}) => memberWithId(world, memberId)

/**
 * The part that sent and saved requests share. An unknown recipientId leaves the recipient
 * undefined. The amount is in cents: 500 becomes "5.00".
 */
const showAsked = (
  world: World,
  {memberId, recipientId, amount}: {memberId: string; recipientId: string; amount: number},
) => ({
  recipientId,
  recipient: world.recipients.find((recipient) => recipient.recipientId === recipientId),
  createdByUser: memberWithId(world, memberId),
  requestAmount: toMoney(amount),
})

export const showMoneyRequest = (world: World, request: MoneyRequest) => ({
  requestId: request.requestId,
  interacRequestStatus: request.interacRequestStatus,
  requestedAt: request.requestedAt,
  ...showAsked(world, request),
})

export const showSavedRequest = (world: World, saved: SavedMoneyRequest) => ({
  templateId: saved.templateId,
  notificationType: saved.notificationType,
  ...showAsked(world, saved),
})
