/*
 * Lets somebody trigger by name what would otherwise come from outside the application, such as a
 * purchase or a child's sign-up. Each entry in the table pairs a title and example fields with a
 * function, and raise looks up the entry and runs it on the given world. The entries hold little
 * logic themselves: they turn loose input into members, cents and texts, then call the domain
 * function that does the work.
 */
import type {World} from '../worlds/World'
import {text, type Input} from './input'
import {acceptInvitation} from './invitations'
import type {Member} from './members'
import {toCents} from './money'
import {MONEY_REQUEST_STATUSES, moveMoneyRequest} from './moneyRequests'
import {notify, type NotificationType} from './notifications'
import {settlePayDays} from './payDay'
import {buy} from './purchases'
import {notFound} from './Refusal'
import {expireTokens} from './sessions'
import {completeReferral} from './subscriptions'

/** Somebody by first name, e-mail address or id. */
const somebody = (world: World, {who}: Input): Member =>
  world.members.find((member) => [member.firstName, member.email, member.memberId].includes(String(who))) ??
  notFound(`member: ${who}`)

interface Event {
  /** What a person reads. */
  title: string
  /** Names of the values that it takes, with examples or choices. */
  fields: Record<string, string | readonly string[]>
  /**
   * Receives the raw input. The fields above only describe it, so an entry has to check its values
   * itself or leave that to what it calls.
   */
  happen: (world: World, input: Input) => void
}

/** What happens outside the application. */
export const events: Record<string, Event> = {
  'pay-day': {
    title: 'Each pay day that has come is settled',
    fields: {},
    happen: settlePayDays,
  },
  purchase: {
    title: 'Somebody pays in a shop',
    fields: {who: 'Noah', amount: '4.50', shop: 'Queen Street Bakery'},
    happen: (world, input) => buy(world, somebody(world, input), toCents(input.amount), text(input, 'shop')),
  },
  'money-request': {
    title: 'The newest money request moves on',
    fields: {status: MONEY_REQUEST_STATUSES},
    // Without a requestId the newest request is moved, which is why the fields offer only the
    // status.
    happen: (world, {status, requestId}) => moveMoneyRequest(world, status, requestId),
  },
  'child-accepts': {
    title: 'An invited child signs up',
    fields: {who: 'Leo', password: 'Zunto2026!'},
    // The e-mail address and date of birth come from the stored member, so the date matches the
    // one that acceptInvitation compares. Only the person and the password come from the input.
    happen: (world, input) => {
      const {memberId, email, dateOfBirth} = somebody(world, input)
      const accepted = {acceptedAppTermsAndConditions: true, acceptedVqlTermsAndConditions: true}
      acceptInvitation(world, memberId, {email, dateOfBirth, password: input.password, ...accepted})
    },
  },
  notification: {
    title: 'A notification arrives',
    fields: {who: 'Claire', message: 'A new lesson is waiting.', type: 'NEW_TRIVIA'},
    happen: (world, input) =>
      notify(world, somebody(world, input), text(input, 'type') as NotificationType, text(input, 'message')),
  },
  'referral-complete': {
    title: 'A referred friend earns both the bonus',
    fields: {},
    happen: completeReferral,
  },
  'tokens-expire': {
    title: 'Every access token expires',
    fields: {},
    happen: expireTokens,
  },
}

export const raise = (world: World, name: unknown, input: Input) => {
  // Only the table's own keys count: a plain lookup of "toString" would find an inherited function
  // instead of an event.
  if (typeof name !== 'string' || !Object.hasOwn(events, name)) return notFound(`event: ${name}`)
  events[name].happen(world, input)
}
