/*
 * Lets a parent ask somebody outside the family for money by e-mail or text message. A request
 * needs a stored recipient, is checked against the limits for loading the wallet, and then waits
 * as AVAILABLE. No money moves until moveMoneyRequest, which plays the outside world, sets it to
 * DEPOSIT_COMPLETE and posts the deposit. Recipients, requests and saved requests sit in separate
 * lists on the world and are tied to their parent by memberId.
 */
import type {World} from '../worlds/World'
import {requireLoadAllowed} from './funding'
import {optionalText, text, type Input} from './input'
import {send} from './mail'
import {requireParent, type Member} from './members'
import {toCents, toMoney, type Cents} from './money'
import {notify} from './notifications'
import {notFound, refuse} from './Refusal'
import {post} from './transactions'

export interface Recipient {
  recipientId: string
  memberId: string
  name: string
  nickName?: string
  email?: string
  mobilePhoneNumber?: string
  notificationType: string
}

/**
 * The Status type is derived from this list, and the events offer it as their choices, so a new
 * status is added here once.
 */
export const MONEY_REQUEST_STATUSES = [
  'INITIATED',
  'AVAILABLE',
  'FULFILLED',
  'DEPOSIT_COMPLETE',
  'DECLINED',
  'EXPIRED',
  'CANCELLED',
  'DEPOSIT_FAILED',
] as const
type Status = (typeof MONEY_REQUEST_STATUSES)[number]

/** Somebody is asked by e-mail or text message to load the wallet. */
export interface MoneyRequest {
  requestId: string
  recipientId: string
  memberId: string
  amount: Cents
  interacRequestStatus: Status
  requestedAt: string
}

export interface SavedMoneyRequest {
  templateId: string
  recipientId: string
  memberId: string
  amount: Cents
  /**
   * Kept with the saved request, because it may differ from the recipient's own setting.
   */
  notificationType: string
}

/**
 * These two count towards the limit on open requests and are the ones that can still be cancelled.
 */
const PENDING: Status[] = ['INITIATED', 'AVAILABLE']

/** Why a request can't be cancelled any more, where the recipient has answered it. */
const TOO_LATE: Partial<Record<Status, string>> = {
  FULFILLED: 'REQUEST_ALREADY_COMPLETE',
  DEPOSIT_COMPLETE: 'REQUEST_ALREADY_COMPLETE',
  DECLINED: 'REQUEST_DECLINED',
}

/**
 * The array is new but the records are the world's own, so changing a record that was found here
 * changes the world. Removing one has to go through the world's list.
 */
const ownedBy = <Owned extends {memberId: string}>(records: Owned[], {memberId}: Member) =>
  records.filter((record) => record.memberId === memberId)

export const recipientsOf = (world: World, parent: Member) => ownedBy(world.recipients, parent)
export const moneyRequestsOf = (world: World, parent: Member) => ownedBy(world.moneyRequests, parent)
export const savedRequestsOf = (world: World, parent: Member) => ownedBy(world.savedMoneyRequests, parent)

export const addRecipient = (world: World, caller: Member, input: Input): Recipient => {
  const {memberId} = requireParent(caller)
  const recipient = {
    recipientId: world.newId('recipient'),
    memberId,
    name: text(input, 'name'),
    nickName: optionalText(input, 'nickName'),
    email: optionalText(input, 'email'),
    mobilePhoneNumber: optionalText(input, 'mobilePhoneNumber'),
    notificationType: text(input, 'notificationType'),
  }
  // The contact has to fit the chosen way: "SMS" needs a phone number, and anything else needs an
  // e-mail address.
  const contact = recipient.notificationType === 'SMS' ? recipient.mobilePhoneNumber : recipient.email
  if (!contact) return refuse({message: 'The recipient can’t be reached this way.'})
  world.recipients.push(recipient)
  return recipient
}

export const removeRecipient = (world: World, caller: Member, recipientId: string) => {
  // Searches the caller's own recipients, so another parent's id gets the same answer as an
  // unknown one.
  const recipient = recipientsOf(world, caller).find((each) => each.recipientId === recipientId)
  if (!recipient) return notFound('recipient')
  world.recipients = world.recipients.filter((each) => each !== recipient)
}

export const requestMoney = (world: World, caller: Member, input: Input): MoneyRequest => {
  const parent = requireParent(caller)
  const recipient = recipientsOf(world, parent).find(({recipientId}) => recipientId === input.recipientId)
  if (!recipient) return notFound('recipient')
  const amount = toCents(input.amount)
  const pending = moneyRequestsOf(world, parent).filter((each) => PENDING.includes(each.interacRequestStatus))
  if (amount <= 0) return refuse({type: 'OTHER'})
  // With a limit of 1, a single waiting request blocks the next until it is paid, declined,
  // cancelled or otherwise moved on.
  if (pending.length >= world.limits.pendingMoneyRequests) {
    return refuse({type: 'PENDING_INTERAC_TRANSACTION_LIMIT', limit: world.limits.pendingMoneyRequests})
  }
  // Applies the rules for a load from the bank already when asking, so a request that would break
  // a limit is never sent.
  requireLoadAllowed(world, parent, amount)
  const {memberId} = parent
  const {recipientId} = recipient
  const notificationType = text(input, 'notificationType')
  if (input.saveTemplate === true) {
    // A full list of saved requests refuses the whole call. It stands before anything is stored or
    // mailed, so no request goes out without the template that was asked for.
    if (savedRequestsOf(world, parent).length >= world.limits.savedMoneyRequests) {
      return refuse({type: 'INTERAC_MAX_LOAD_REQUEST_TEMPLATES', limit: world.limits.savedMoneyRequests})
    }
    const templateId = world.newId('template')
    world.savedMoneyRequests.push({templateId, recipientId, memberId, amount, notificationType})
  }
  const request: MoneyRequest = {
    requestId: world.newId('request'),
    recipientId,
    memberId,
    amount,
    interacRequestStatus: 'AVAILABLE',
    requestedAt: world.timestamp(),
  }
  world.moneyRequests.push(request)
  send(world, {
    to: (notificationType === 'SMS' ? recipient.mobilePhoneNumber : recipient.email) ?? '',
    subject: `${parent.firstName} ${parent.lastName} asks you for $${toMoney(amount)}`,
    text: 'Accept or decline the request in your online banking.',
  })
  return request
}

export const cancelMoneyRequest = (world: World, caller: Member, requestId: string) => {
  const request = moneyRequestsOf(world, caller).find((each) => each.requestId === requestId)
  if (!request) return notFound('request')
  const {interacRequestStatus: status} = request
  // The reason comes from the table, which covers answered requests only; for EXPIRED, CANCELLED
  // and DEPOSIT_FAILED the type is undefined.
  if (!PENDING.includes(status)) return refuse({type: TOO_LATE[status]}, 409)
  request.interacRequestStatus = 'CANCELLED'
}

export const forgetSavedRequest = (world: World, caller: Member, templateId: string) => {
  const saved = savedRequestsOf(world, caller).find((each) => each.templateId === templateId)
  if (!saved) return notFound('saved request')
  world.savedMoneyRequests = world.savedMoneyRequests.filter((each) => each !== saved)
}

/** What happens outside: the recipient pays, declines or lets it be. Without an id the newest request is meant. */
export const moveMoneyRequest = (world: World, status: unknown, requestId?: unknown) => {
  // Looking the value up, instead of casting it, turns unknown input into a Status or into
  // nothing, which is refused below.
  const next = MONEY_REQUEST_STATUSES.find((each) => each === status)
  const request = requestId
    ? world.moneyRequests.find((each) => each.requestId === requestId)
    : world.moneyRequests.at(-1)
  const parent = world.members.find(({memberId}) => memberId === request?.memberId)
  if (!next || !request || !parent) return notFound('money request or status')
  // Has to be worked out before the status is overwritten. Setting DEPOSIT_COMPLETE twice in a row
  // then posts the money once, and FULFILLED alone posts none.
  const isPaid = next === 'DEPOSIT_COMPLETE' && request.interacRequestStatus !== next
  request.interacRequestStatus = next
  if (isPaid) post(world, parent, 'DEPOSIT', request.amount, 'Interac e-Transfer')
  // Sent on each call, even when the status was the same before.
  notify(world, parent, 'INTERAC_REQUEST_STATUS', `Your request for $${toMoney(request.amount)} has changed.`)
}
