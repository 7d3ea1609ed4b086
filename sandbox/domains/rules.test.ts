/*
 * Checks the domain rules by calling the domain functions directly on small worlds. Most tests
 * build a parent and a child with family(), let them act, and then compare balances,
 * notifications, mails or the body of a refusal. Tests that need a world make their own, so they
 * share no state and can run in any order.
 */
import {generateKeyPairSync, sign} from 'node:crypto'
import {addDays, dayOf} from '../worlds/days'
import {makeWorld} from '../worlds/makers'
import {makeNamedWorld} from '../worlds/named'
import type {WorldRecipe} from '../worlds/recipe'
import {momentOf} from '../worlds/time'
import {mailingAddressOf} from './addresses'
import {cardOf} from './cards'
import {editInvitation} from './invitations'
import {saveAnswers, savedAnswers} from './lessons'
import type {Member} from './members'
import {toCents, toMoney} from './money'
import {cancelMoneyRequest} from './moneyRequests'
import {onboardParent} from './onboarding'
import {settlePayDays} from './payDay'
import {changePhysicalCard, setMissingDate} from './physicalCards'
import {buy} from './purchases'
import {Refusal} from './Refusal'
import {renew, saveBiometricKey, signIn, signInWithBiometrics, signOut} from './sessions'
import {activateByPasscode, resendActivation} from './signUp'
import {billings} from './subscriptions'
import {activePayouts, createTask, tickTask} from './tasks'
import {transactionsOf, type Transaction} from './transactions'
import {transfer} from './transfers'

const TORONTO = 'America/Toronto'

/**
 * The parent starts with 100.00 and the child with 0.30, and several expected amounts rest on
 * that. The spread is shallow: a recipe that names parent or children replaces the whole entry,
 * its default balance included. Members are read by position, so the parent has to come first in
 * the world; with no children, child is undefined.
 */
const family = (recipe: WorldRecipe = {}) => {
  const world = makeWorld({
    timeZone: TORONTO,
    parent: {balance: '100.00'},
    children: [{balance: '0.30'}],
    ...recipe,
  })
  const [parent, child] = world.members
  return {world, parent, child}
}

/**
 * A refusal becomes its body and a call that returns becomes undefined, so one comparison can
 * cover both outcomes.
 */
const refusalOf = (act: () => unknown) => {
  try {
    act()
  } catch (failure) {
    return (failure as Refusal).body
  }
  return undefined
}

/**
 * A single valid identity check. Its idvId is the one that the onboarding test hands in, and its
 * isValid makes the billing test's second parent an OFI customer.
 */
const proof = [{idvId: 'seen', isValid: true, createdAt: '', data: {}}]

// 0.29 * 100 is 28.999999999999996 in floating point and 19.99 * 100 also falls just short of
// 1999, so cutting off the fraction would lose a cent in both rows.
test.each([
  ['$1,234.5', 123450],
  ['0.29', 29],
  [19.99, 1999],
  ['-4.00', -400],
])('%s is read to the cent', (given, cents) => expect(toCents(given)).toBe(cents))

test('parts of a cent and texts are no money', () => {
  // Number() alone would let two of these through: it reads '1e3' as 1000 and '' as 0.
  for (const amount of ['0.005', 'ten', '', '1e3', undefined]) expect(() => toCents(amount)).toThrow(Refusal)
})

test('no cent is lost or made by transfers, refused ones included', () => {
  const {world, parent, child} = family()
  for (const amount of ['$5.10', '0.20', '33.33', '99.00']) {
    refusalOf(() => transfer(world, parent, {toMemberId: child.memberId, amount}))
  }
  refusalOf(() => transfer(world, child, {toMemberId: parent.memberId, amount: '2.15'}))
  const balances = [parent, child].map((member) => cardOf(world, member).balance)
  // 0.20 and 99.00 are refused. The parent keeps 100.00 - 5.10 - 33.33 + 2.15 = 63.72 and the
  // child 0.30 + 38.43 - 2.15 = 36.58, together still the 100.30 that the family began with.
  expect(balances.map(toMoney)).toEqual(['63.72', '36.58'])
  for (const [index, member] of [parent, child].entries()) {
    // The sum only matches if the starting balance is in the history as a transaction as well.
    const history = transactionsOf(world, member).reduce((sum, {amount}) => sum + amount, 0)
    expect(history).toBe(balances[index])
  }
})

test('a refused transfer names the rule and by how much it was broken', () => {
  const {world, parent, child} = family({limits: {dailyTransferred: 30_00}})
  const send = (amount: string) =>
    refusalOf(() => transfer(world, parent, {toMemberId: child.memberId, amount}))
  expect(send('0.50')).toMatchObject({type: 'MINIMUM_TRANSFER_AMOUNT'})
  // This amount is over the daily limit of 30.00 too, yet the balance is what has to be reported.
  expect(send('100.01')).toMatchObject({type: 'PARENT_CARD_MIN_BALANCE', currentBalance: '100.00'})
  expect(send('20')).toBeUndefined()
  // The order of the calls counts: the 20 above went through, so 12.25 more would make 32.25 for
  // the day, 2.25 over. The refused attempts don't count towards it.
  expect(send('12.25')).toMatchObject({type: 'PARENT_DAILY_MONETARY_TRANSFER_LIMIT', exceededAmount: '2.25'})
})

test('a child may send a single cent, and nobody less', () => {
  const {world, parent, child} = family()
  const send = (amount: string) =>
    refusalOf(() => transfer(world, child, {toMemberId: parent.memberId, amount}))
  // The minimum depends on the sender: a parent's 0.50 is refused in the test above, a child's
  // single cent isn't.
  expect(send('0.01')).toBeUndefined()
  for (const amount of ['0', '-0.10']) expect(send(amount)).toMatchObject({type: 'MINIMUM_TRANSFER_AMOUNT'})
})

test('a week of tasks is paid once, also when the clocks change in it', () => {
  // Sunday, 8 March 2026 has 23 hours in Toronto.
  const {world, parent, child} = family({now: '2026-03-09T14:00:00Z'})
  // Saturday is 0, so 1, 2 and 6 are Sunday, Monday and Friday. On Monday the 9th that week's
  // Sunday is over, which leaves the 9th and the 13th, paid on Saturday the 14th.
  const options = {start: '2026-03-09', rules: [{measure: 'daysOfWeek', units: [1, 2, 6]}]}
  const task = {name: 'Dishes', category: 'OTHER', repeatSchedule: 'WEEKLY', payoutAmount: '$4.5'}
  const payout = createTask(world, parent, child.memberId, {...task, momentRecurOptions: options})
  expect(payout.payoutDate).toBe('2026-03-14')
  expect(payout.taskInstances.map(({dueDate}) => dueDate)).toEqual(['2026-03-09', '2026-03-13'])
  for (const {taskInstanceId} of payout.taskInstances)
    tickTask(world, child, taskInstanceId, {completed: true})

  // All tasks are done, but the pay day hasn't come, so nothing may be settled yet.
  expect(() => settlePayDays(world)).toThrow(Refusal)
  world.setClock(momentOf('2026-03-14', '00:01', TORONTO))
  settlePayDays(world)
  // The next pay day is a week away now, so a second run at the same moment must not pay again.
  expect(() => settlePayDays(world)).toThrow(Refusal)
  // The 4.50 is for the whole week, not for each of the two ticked tasks: 0.30 + 4.50 = 4.80.
  expect(toMoney(cardOf(world, child).balance)).toBe('4.80')
  expect(toMoney(cardOf(world, parent).balance)).toBe('95.50')
  // Settling has opened the payout of the following week. It starts on Saturday the 14th, so this
  // time all three weekdays are still ahead: the 15th, 16th and 20th.
  const [next] = activePayouts(world, child, child.memberId)
  expect(next.taskInstances.map(({dueDate}) => dueDate)).toEqual(
    [1, 2, 6].map((weekday) => addDays('2026-03-14', weekday)),
  )
})

test('a parent hears once of each loss that a child reports', () => {
  const {world, parent, child} = family({
    children: [{firstName: 'Noah', physicalCard: {physicalCardStatus: 'ACTIVE'}}],
  })
  const [{physicalCardId}] = world.physicalCards
  const change = (caller: Member, replacementReason: string) =>
    changePhysicalCard(world, caller, physicalCardId, {replacementReason})
  const tellDay = () => setMissingDate(world, child, physicalCardId, {missingdate: world.today()})
  const heard = () => world.notifications.map(({memberId}) => memberId)

  // The child's report and the day it adds are one loss and bring one notice. The parent's own
  // report adds none.
  change(child, 'LOST_STOLEN')
  tellDay()
  change(parent, 'LOST_STOLEN')
  expect(heard()).toEqual([parent.memberId])
  // Unlocking ends the first loss. The card is then merely locked by the parent, and the missing
  // date that the child gives is what reports the second one.
  change(parent, 'DEFAULT_UNLOCK')
  change(parent, 'DEFAULT_LOCK')
  tellDay()
  expect(heard()).toEqual([parent.memberId, parent.memberId])
  // Here the parent reports the loss first, so the child's report is no news and the count stays
  // at 2.
  change(parent, 'DEFAULT_UNLOCK')
  change(parent, 'LOST_STOLEN')
  change(child, 'LOST_STOLEN')
  expect(heard()).toHaveLength(2)
})

test('an invitation keeps what an edit doesn’t mention', () => {
  const {world, parent, child} = family({
    children: [{firstName: 'Leo', nickName: 'Lion', registrationStatus: 'invited'}],
  })
  // Read before the edit, so the comparison is with the old values even if the member is changed
  // in place.
  const {lastName, dateOfBirth} = child
  const edit = (input: object) => ({...editInvitation(world, parent, child.memberId, {...input})})
  expect(edit({firstName: 'Leon'})).toMatchObject({
    firstName: 'Leon',
    lastName,
    dateOfBirth,
    nickName: 'Lion',
  })
  // A null counts as a mention and clears the nickname, while a field left out keeps its value.
  expect(edit({nickName: null}).nickName).toBeUndefined()
})

test.each([
  ['is confirmed', 'PO Box 7', {city: 'Laval', postalCode: 'H7A 1A1', confirmedAt: 'Mon Jan 05 2026'}],
  ['was taken back', '12 Rue Rachel', {city: 'Laval', postalCode: 'H7A 1A1'}],
  ['was taken back half typed', '12 Rue Rachel', {}],
])('once a mailing address %s, mail goes to %s', (_, street, rest) => {
  const {world, parent} = family({parent: {idv: proof}})
  const address = {
    primaryAddress: '12 Rue Rachel',
    city: 'Montréal',
    provinceState: 'QC',
    postalCode: 'H2X 1X2',
  }
  // confirmedAt decides: without it mail goes to the home address, even where city and postal code
  // are filled in, as in the second row. The third row lacks both, and onboarding has to go
  // through all the same.
  const mailingAddress = {primaryAddress: 'PO Box 7', provinceState: 'QC', ...rest}
  onboardParent(world, parent, {idvId: 'seen', occupation: {}, taxation: {}, address, mailingAddress}, false)
  expect(mailingAddressOf(world, parent)).toMatchObject({primaryAddress: street, mailing: true})
})

test.each([
  ['FULFILLED', {type: 'REQUEST_ALREADY_COMPLETE'}],
  ['DEPOSIT_COMPLETE', {type: 'REQUEST_ALREADY_COMPLETE'}],
  ['DECLINED', {type: 'REQUEST_DECLINED'}],
  ['EXPIRED', {}],
] as const)(
  'whoever cancels a money request that is %s reads nothing that isn’t so',
  (interacRequestStatus, refusal) => {
    const {world, parent} = family()
    const {memberId} = parent
    const asked = {recipientId: 'joe', memberId, amount: 5_00, requestedAt: world.timestamp()}
    world.moneyRequests = [{requestId: 'r', interacRequestStatus, ...asked}]
    // An expired request is neither complete nor declined, so its refusal has an empty body. It
    // must still be refused: undefined, for a cancellation that went through, doesn't equal {}.
    expect(refusalOf(() => cancelMoneyRequest(world, parent, 'r'))).toEqual(refusal)
  },
)

test('a purchase brings no money', () => {
  const {world, child} = family()
  expect(() => buy(world, child, -450, 'Bakery')).toThrow(Refusal)
  expect(toMoney(cardOf(world, child).balance)).toBe('0.30')
})

test.each([
  ['ACTIVE', undefined],
  ['FROZEN', {message: 'The card was declined.'}],
] as const)(
  'a child whose digital card is locked pays with one that is %s',
  (physicalCardStatus, refusal) => {
    // The recipe replaces the child with the 0.30, so the 4.50 that the ACTIVE row spends comes
    // from the default balance of makeWorld.
    const {world, child} = family({children: [{isCardLocked: true, physicalCard: {physicalCardStatus}}]})
    expect(refusalOf(() => buy(world, child, 450, 'Bakery'))).toEqual(refusal)
  },
)

test.each([
  ['at our bank', {idv: proof, kyc: {}}, '2.99'],
  ['at another one', {idv: proof}, '4.99'],
])('a parent %s pays what the sign-up named, after its free trial', (_, parent, price) => {
  const {world, parent: member} = family({parent: {...parent, createdAt: '2026-01-01T00:00:00.000Z'}})
  const [billing] = billings(world, member)
  // An empty kyc object is truthy and outweighs the valid idv, so the first parent pays 2.99. The
  // trial of 90 days covers January, February and March, 31 + 28 + 31, and ends on 1 April.
  expect(billing).toMatchObject({pricing: {price}, trialEndsAt: '2026-04-01T00:00:00.000Z'})
})

test('the activation can be confirmed by mail, which comes once, and again when it is asked for', () => {
  const {world, parent} = family({parent: {registrationStatus: 'pendingActivation'}, children: []})
  // Making a parent who is pendingActivation has already put the mail with the passcode into the
  // outbox.
  const [{code}] = world.outbox
  const countLinks = () => world.outbox.filter(({link}) => link === `activate/${parent.memberId}`).length
  activateByPasscode(world, parent, {code})
  // The code is accepted once more, but the parent is activated by now, so no second link goes
  // out.
  activateByPasscode(world, parent, {code})
  expect(countLinks()).toBe(1)
  resendActivation(world, {email: parent.email})
  expect(countLinks()).toBe(2)
})

test('the sample family’s payments bear the same day here and in Greenwich', () => {
  for (const timeZone of [TORONTO, 'America/Vancouver']) {
    const {transactions} = makeNamedWorld('family', {timeZone, now: '2026-12-11T23:59:00Z'})
    // postedDate starts with the day in UTC. A payment at 20:00 in Toronto in December would be
    // caught here, as it is 01:00 of the next day in Greenwich.
    const isTomorrows = ({postedDate}: Transaction) =>
      dayOf(new Date(postedDate), timeZone) !== postedDate.slice(0, 10)
    expect(transactions.filter(isTomorrows)).toEqual([])
  }
})

test('what a child has learned adds up, and only the child can add to it', () => {
  const {world, parent, child} = family({children: [{}, {firstName: 'Noah'}]})
  saveAnswers(world, child, {cmsAnswerIds: ['a', 'b', 'a']})
  saveAnswers(world, child, {cmsAnswerIds: ['b', 'c']})
  expect(() => saveAnswers(world, child, {cmsAnswerIds: []})).toThrow(Refusal)
  expect(() => saveAnswers(world, parent, {cmsAnswerIds: ['d']})).toThrow(Refusal)
  // 'a' came twice in one call and 'b' in two calls, yet each is kept once, in the order of first
  // arrival.
  expect(savedAnswers(world, parent, child.memberId).map(({cmsAnswerId}) => cmsAnswerId)).toEqual([
    'a',
    'b',
    'c',
  ])
  // members[2] is Noah. A parent may read a child's answers, a sibling may not.
  expect(() => savedAnswers(world, world.members[2], child.memberId)).toThrow(Refusal)
})

test('after a sign-out the refresh token is worth nothing without the finger', () => {
  const {world, parent} = family()
  const {publicKey, privateKey} = generateKeyPairSync('ec', {namedCurve: 'P-256'})
  const biometricKey = publicKey.export({format: 'der', type: 'spki'}).toString('base64')
  saveBiometricKey(world, parent, {deviceId: 'phone', biometricKey})
  const {refreshToken} = signIn(world, {username: parent.email, password: parent.password})
  signOut(world, {refreshToken})
  // signOut keeps the session but marks it, and renew refuses a marked one. The biometric sign-in
  // below finds the same session by the same token.
  expect(refusalOf(() => renew(world, refreshToken))).toEqual({message: 'REFRESH_TOKEN_REFUSED'})
  // The signed text is the memberId, the same bytes that isSignedBy checks against the saved key.
  const signature = sign('sha256', Buffer.from(parent.memberId), privateKey).toString('base64')
  const touch = {refreshToken, deviceId: 'phone', biometricPayload: {signature}}
  expect(signInWithBiometrics(world, touch).user.memberId).toBe(parent.memberId)
})
