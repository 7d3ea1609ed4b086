/*
 * Plays out what the application does when a change or an order of money loses its answer, is
 * refused or trips the back end. The line given to connect stands between the store and a world in
 * the same process: it notes calls other than GET in sent and spends fortune on the next call that
 * matches. The tables changes and orders tell what to run, which call it makes and how to read its
 * effect, and the suites put them through different fates. Fortune, line, family and sent are
 * shared by the file and renewed before each test.
 */
import {appState} from '@/platform/appState'
import {network} from '@/platform/network'
import {PASSWORD} from '../../../sandbox/worlds/makers'
import {makeNamedWorld} from '../../../sandbox/worlds/named'
import {selectCurrentUsersMailingAddress} from '../addresses/selectors'
import {updateAddress} from '../addresses/actions'
import {
  addFunds,
  reportUnauthorizedTransactions,
  requestNewDigitalCard,
  sendMoney,
  updateCardStatus,
} from '../cards/actions'
import {deleteChildAllowance, getChildAllowance, setChildAllowance} from '../earn/allowanceActions'
import {weeklyOn} from '../earn/recurrence'
import {selectChildAllowance} from '../earn/selectors'
import {createTaskTemplate} from '../earn/taskActions'
import type {TaskTemplateBody} from '../earn/types'
import {createInteracLoadRequest, createInteracRecipient} from '../interac/actions'
import {cancelEmailInvitation, editChildInvite, postChildInvite} from '../invitations/actions'
import {nobodyToAsk, type Customer} from '../orders/changeOnce'
import {fateOf, type Answer} from '../orders/fate'
import {waiting} from '../orders/lookFor'
import {
  activateCard,
  orderPhysicalCard,
  reportLostOrStolenMissingDate,
  reportMissingCard,
  requestNewPhysicalCard,
} from '../physicalCards/actions'
import {selectHasAllLockedCard, selectPhysicalCardsByMemberId} from '../physicalCards/selectors'
import {updateMemberProfile} from '../profile/updateProfile'
import type {Outcome} from '../requests/serverAction'
import {countDoubts} from '../requests/stale'
import {changePassword, loginUser, logoutUser} from '../session/actions'
import type {AppThunk} from '../types'
import {requestWithdrawal} from '../withdrawFunds/actions'
import {makeFamily, type Family} from './family'
import {connect, respond} from './inProcess'
import {account, task} from './fixtures'

/** What the next call of this kind is answered, and those after it. */
type Fortune =
  | 'answered'
  | 'cut off'
  | 'lost before'
  | 'lost'
  | '500'
  | '500 before'
  | '{}'
  | 'refused'
  | 'refused after it'
/**
 * Spent by the first call whose method and path begin with call; until one comes it stays, and
 * calls that don't match are answered as usual. With next, a second fate follows: a transfer
 * answered '{}', for example, and then a GET /users answered 500.
 */
let fortune: {call: string; how: Fortune; next?: typeof fortune} | undefined
/**
 * Checked before all else in the line: a call that fails through it isn't noted in sent, whereas
 * one that is 'lost before' is.
 */
let isLineDown = false
/** Answers to questions wait for it. */
let reading: Promise<unknown> | undefined
let family: Family
/**
 * Holds method and path, noted before the fate of a call is decided, so a lost or refused call
 * counts as sent.
 */
let sent: string[] = []

jest.spyOn(appState, 'current').mockReturnValue('active')

// The order matters. The world has to be connected before the family signs in, as the sign-in
// already goes through the line. The allowance is read here because two of the changes compare it
// before and after. Emptying sent comes after both, so the counts begin with the test's own calls.
beforeEach(async () => {
  // Ends at once, so no real time is spent in it; runUnseen and the sign-out test put their own
  // pause in its place.
  waiting.pause = async () => undefined
  jest.spyOn(console, 'log').mockImplementation()
  const world = makeNamedWorld('family')
  fortune = undefined
  isLineDown = false
  reading = undefined
  connect(world, async ({method, path}, answer) => {
    if (isLineDown) throw new Error('No line')
    if (method !== 'GET') sent.push(`${method} ${path}`)
    else await reading
    // A prefix is enough: 'PATCH /users/' meets a path with a member's id in it, and 'GET' meets
    // whichever read comes first.
    if (!fortune || !`${method} ${path}`.startsWith(fortune.call)) return answer()
    const {how, next} = fortune
    // Moved on before anything else happens, so that a call made during the sign-out below can't
    // meet the same fate again.
    fortune = next
    if (how === 'cut off') await family.store.dispatch(logoutUser(false))
    if (how === 'cut off' || how === 'lost before') throw new Error('Lost')
    // Answered without asking the world, so the deed is not done.
    if (how === 'refused' || how === '500 before')
      return respond(how === 'refused' ? 403 : 500, {message: 'No'})
    // From here on the world has acted: whatever the application is told, the change exists unless
    // the world itself refused it.
    const done = await answer()
    if (how === 'lost') throw new Error('Lost')
    // A refusal by the world is passed on as it is; '{}', '500' and 'refused after it' disguise
    // successes only.
    if (how === 'answered' || !done.ok) return done
    if (how === '{}') return respond(200, {})
    return respond(how === '500' ? 500 : 403, {message: 'No'})
  })
  family = makeFamily(world)
  const outcome = await family.store.dispatch(
    loginUser({username: family.member('Claire').email, password: PASSWORD}),
  )
  // Ends the set-up with the cause of the failed sign-in, instead of letting the tests fail later
  // for want of a member.
  if (!outcome.ok) throw outcome.failure
  await family.store.dispatch(getChildAllowance(family.id('Noah')))
  sent = []
  world.bankSignIns.push({id: 'b', memberId: family.id('Claire'), cookieMode: 'funding', customer: 'client'})
})
// Looks the family up at the end, so one that was made within the test is the one that is settled.
afterEach(() => family.settle())

type Run = (family: Family, customer: Customer) => AppThunk<Promise<Outcome<unknown>>>
/**
 * A change is a function of the family because ids and cards exist only once a world has been
 * made. Suites about the question pass a customer of their own, built by asking.
 */
const run = (change: Run, customer = nobodyToAsk) => family.store.dispatch(change(family, customer))
const asking = (wantsAnother: Customer['wantsAnother']): Customer => ({...nobodyToAsk, wantsAnother})
const countSent = (call: string) => sent.filter((each) => each.startsWith(call)).length

const invitation = {
  firstName: 'Zoe',
  lastName: 'Roy',
  nickName: '',
  dateOfBirth: '2015-05-05',
  email: 'zoe@zunto.example',
}
const home = {primaryAddress: '12 Elm St', city: 'Ottawa', provinceState: 'ON', postalCode: 'K1A 0B1'}
const replaceCard: Run = ({id, card}, customer) =>
  requestNewDigitalCard({memberId: id('Noah'), currentCardId: card('Noah'), customer})

/** What is sent, and what the application then holds. */
const changes: [string, string, Run, (family: Family) => unknown][] = [
  [
    'a card’s lock',
    'PATCH /cards/status',
    ({id, card}) => updateCardStatus(id('Noah'), {status: 'DEACTIVATE_ACCOUNT', cardId: card('Noah')}),
    ({state, card}) => state().cards[card('Noah')].status,
  ],
  [
    'an ordered card',
    'POST /cards/physical-card',
    ({id}, customer) => orderPhysicalCard({childId: id('Noah'), customer}),
    ({state, id}) => selectPhysicalCardsByMemberId(state(), id('Noah'))?.length,
  ],
  [
    'a replaced card',
    'PATCH /cards/physical-card',
    ({id, physicalCard}, customer) => {
      // With reissue true the number of Noah's physical cards has to change. The lost card below
      // takes the same call with reissue false and shows in the card's own record instead.
      const {physicalCardId} = physicalCard('Noah')
      const order = {physicalCardId, replacementReason: 'DAMAGED', reissue: true, customer} as const
      return requestNewPhysicalCard(id('Noah'), order)
    },
    ({state, id}) => selectPhysicalCardsByMemberId(state(), id('Noah'))?.length,
  ],
  [
    'a card that was lost',
    'PATCH /cards/physical-card',
    ({id, physicalCard}) => {
      const {physicalCardId} = physicalCard('Noah')
      const replacementReason = 'LOST_STOLEN'
      return requestNewPhysicalCard(id('Noah'), {physicalCardId, replacementReason, reissue: false})
    },
    ({state, physicalCard}) => state().physicalCards[physicalCard('Noah').physicalCardId],
  ],
  [
    'the day on which a card went missing',
    'PATCH /cards/physical-card',
    ({physicalCard}) => {
      // Goes by the card's id alone, without the child's. Its path is that of the two rows above,
      // so a count by path doesn't tell the three apart.
      const {physicalCardId} = physicalCard('Noah')
      return reportLostOrStolenMissingDate({missingDate: '2026-01-31', physicalCardId})
    },
    ({state, physicalCard}) => state().physicalCards[physicalCard('Noah').physicalCardId],
  ],
  [
    'a new digital card',
    'POST /cards/digital-replacement',
    replaceCard,
    ({state, card}) => state().cards[card('Noah')].lastFourDigits,
  ],
  [
    'a report of payments that nobody made',
    'POST /cards/physical-card/report-unauthorized',
    ({id}) => reportUnauthorizedTransactions(id('Noah')),
    ({state, id}) => selectHasAllLockedCard(state(), id('Noah')),
  ],
  [
    'a changed password',
    'POST /users/change-password',
    () => changePassword({oldPassword: PASSWORD, newPassword: 'Maple-Canoe-17!'}),
    ({world, id}) => world.members.find(({memberId}) => memberId === id('Claire'))?.password,
  ],
  [
    'an invitation',
    'POST /users/child',
    (_, customer) => postChildInvite(invitation, customer),
    ({state}) => Object.values(state().members).some(({email}) => email === invitation.email),
  ],
  [
    'a changed invitation',
    'PATCH /users/',
    ({id}) =>
      editChildInvite({
        memberId: id('Leo'),
        firstName: 'Leo',
        lastName: 'Roy-Tremblay',
        dateOfBirth: '2015-05-05',
      }),
    ({state, id}) => state().members[id('Leo')].lastName,
  ],
  [
    'a cancelled invitation',
    'PATCH /users/',
    ({id}) => cancelEmailInvitation({memberId: id('Leo')}),
    ({state, id}) => id('Leo') in state().members,
  ],
  [
    'a changed allowance',
    'POST /users/',
    ({id}) => setChildAllowance(id('Noah'), 12.5),
    ({state, id}) => selectChildAllowance(state(), id('Noah'))?.payoutAmount,
  ],
  [
    'a deleted allowance',
    'DELETE /users/',
    ({id}) => deleteChildAllowance(id('Noah')),
    ({state, id}) => selectChildAllowance(state(), id('Noah'))?.payoutAmount,
  ],
  [
    'a task',
    'POST /users/',
    ({id}, customer) => createTaskTemplate({childMemberId: id('Noah'), body: task, customer}),
    ({state}) => Object.values(state().taskTemplates).some(({name}) => name === task.name),
  ],
  [
    'a nickname',
    'PATCH /users/profile',
    () => updateMemberProfile({nickName: 'Mama'}),
    ({state, id}) => state().members[id('Claire')].nickName,
  ],
  [
    'a new address',
    'POST /users/address',
    () => updateAddress(home),
    ({state}) => selectCurrentUsersMailingAddress(state())?.primaryAddress,
  ],
]

// Two runs against one world. The first call never reaches it, so the run fails and the reading
// stays as it was. The second is carried out but answered 500 and still has to count as done,
// which the answer alone can't tell. The password is read from the world, the other values from
// the store.
test.each(changes)(
  '%s that happened counts and shows, whatever its answer',
  async (_, call, change, read) => {
    const before = read(family)
    fortune = {call, how: 'lost before'}
    expect((await run(change)).ok).toBe(false)
    expect(read(family)).toEqual(before)
    fortune = {call, how: '500'}
    expect((await run(change)).ok).toBe(true)
    expect(read(family)).not.toEqual(before)
  },
)

describe.each(changes)('%s shows', (_, call, change, read) => {
  // A browser repeats a request whose connection broke after the deed, and the second one may be refused for the first.
  test.each(['{}', 'refused after it'] as const)('though its answer was: %s', async (how) => {
    // Both fates follow a deed that was done. A 200 with an empty body gives the store nothing to
    // keep, and a 403 contradicts what happened, so the new value can come from neither answer.
    const before = read(family)
    fortune = {call, how}
    expect((await run(change)).ok).toBe(true)
    expect(read(family)).not.toEqual(before)
  })
})

/**
 * Picks five changes by name: the ordered, the replaced and the new digital card, the task and the
 * invitation. 'a changed invitation' and 'a cancelled invitation' don't contain 'an invitation'
 * and stay out. Renaming a row can therefore drop it from the suite below without a failing test.
 */
const isOnlyOnce = ([name]: (typeof changes)[number]) =>
  /ordered|replaced|new digital|a task|an invitation/.test(name)

/** Nobody can look for what becomes of it. */
const runUnseen = async (change: Run) => {
  const {pause} = waiting
  // The pause itself takes the line down, so the call still goes out as fortune has it, but a look
  // that comes after the pause fails. Pause and line are put back for the next run.
  waiting.pause = async () => void (isLineDown = true)
  expect((await run(change)).ok).toBe(false)
  waiting.pause = pause
  isLineDown = false
}

describe.each(changes.filter(isOnlyOnce))('%s of which nothing is known', (name, call, change) => {
  test('is not made twice', async () => {
    // Here the world did the deed. The second run succeeds with the count still at 1, so it has to
    // find the first deed and report that one.
    fortune = {call, how: 'lost'}
    await runUnseen(change)
    expect((await run(change)).ok).toBe(true)
    expect(countSent(call)).toBe(1)
  })

  // Neither fate does the deed. The 403 says so at once; after the 500 the fate is called unknown,
  // and yet the second run may go out unasked. The customer would say 'no', so a question would
  // stop that run as well as fail the last check.
  test.each([
    ['was refused', 'refused', 'refused'],
    ['left no trace when the back end tripped', '500 before', 'unknown'],
  ] as const)('%s, and goes out again without a question', async (_, how, fate) => {
    fortune = {call, how}
    const wantsAnother = jest.fn<Promise<Answer>, [boolean]>(async () => 'no')
    const refused = await run(change, asking(wantsAnother))
    expect(fateOf(!refused.ok && refused.failure)).toBe(fate)
    expect((await run(change, asking(wantsAnother))).ok).toBe(true)
    expect(wantsAnother).not.toHaveBeenCalled()
  })

  test('is spared the question, too, when that can be told only later', async () => {
    fortune = {call, how: '500 before'}
    // The first run can't look for its deed, as the line goes down. It is left to the second one
    // to learn that nothing was made, and then to send without asking.
    await runUnseen(change)
    const wantsAnother = jest.fn<Promise<Answer>, [boolean]>(async () => 'no')
    expect((await run(change, asking(wantsAnother))).ok).toBe(true)
    expect(wantsAnother).not.toHaveBeenCalled()
  })

  test('is found by whoever had left before its answer', async () => {
    // With hasRead answering false, the run succeeds but its customer has not taken note of it.
    // The next equal run then has to report that same deed instead of making another.
    expect((await run(change, {...nobodyToAsk, hasRead: async () => false})).ok).toBe(true)
    expect((await run(change)).ok).toBe(true)
    expect(countSent(call)).toBe(1)
  })

  test('is asked about before an equal one goes out', async () => {
    // Tasks are doubted under 'earn', the four others, the invitation included, under 'card'.
    const countHere = () => countDoubts([name === 'a task' ? 'earn' : 'card'])
    const before = countHere()
    fortune = {call, how: 'lost before'}
    await runUnseen(change)
    // Whoever looks there next sees what has become of it.
    expect(countHere()).toBe(before + 1)
    const wantsAnother = jest.fn<Promise<Answer>, [boolean]>(async () => 'no')
    const refused = await run(change, asking(wantsAnother))
    expect(fateOf(!refused.ok && refused.failure)).toBe('not sent')
    // The lost call was noted when it was tried, so 1 means that nothing went out after the 'no'.
    // The 'yes' below makes it 2.
    expect(countSent(call)).toBe(1)
    wantsAnother.mockResolvedValue('yes')
    expect((await run(change, asking(wantsAnother))).ok).toBe(true)
    // One question for each of the two runs: the 'no' didn't settle the doubt, so it is put again.
    expect(wantsAnother.mock.calls).toEqual([[false], [false]])
    expect(countSent(call)).toBe(2)
  })
})

test.each(changes)('%s surely hasn’t gone out from a device without a network', async (_, call, change) => {
  const isMissing = jest.spyOn(network, 'isMissing').mockResolvedValue(true)
  // The line throws before it notes the call, so the count of 1 at the end belongs to the second
  // run. With the network known to be missing there is no doubt left over, and that run goes out
  // unasked.
  isLineDown = true
  const wantsAnother = jest.fn<Promise<Answer>, [boolean]>(async () => 'no')
  const lost = await run(change, asking(wantsAnother))
  expect(fateOf(!lost.ok && lost.failure)).toBe('not sent')
  // Taken back by hand, since beforeEach doesn't undo this spy, and the second run needs a
  // network.
  isMissing.mockRestore()
  isLineDown = false
  expect((await run(change, asking(wantsAnother))).ok).toBe(true)
  expect(wantsAnother).not.toHaveBeenCalled()
  expect(countSent(call)).toBe(1)
})

// The pattern picks three rows: the lock, the card that was lost and the report of payments.
test.each(changes.filter(([name]) => /lock|lost|reported|report of/.test(name)))(
  '%s goes out again at once, though nothing can be read',
  async (_, call, change) => {
    fortune = {call, how: 'lost before'}
    await runUnseen(change)
    let letGo = () => {}
    // The executor runs at once, so letGo holds the real resolver by the next line. Until it is
    // called each GET stays open, and the run has to succeed without an answer to any. The count
    // is 2 because the first, lost call was noted too.
    reading = new Promise<void>((done) => (letGo = done))
    expect((await run(change)).ok).toBe(true)
    expect(countSent(call)).toBe(2)
    // Lets go of reads that would otherwise stay pending after the test.
    letGo()
  },
)

describe('a missing card', () => {
  const lose: Run = ({id}) => reportMissingCard(id('Noah'))

  test('is locked before the family has been read', async () => {
    let letGo = () => {}
    reading = new Promise<void>((done) => (letGo = done))
    // Reads are still held back when this succeeds, so the lock can't have waited for one.
    expect((await run(lose)).ok).toBe(true)
    const card = family.physicalCard('Noah')
    expect(card).toMatchObject({
      physicalCardStatus: 'FROZEN',
      physicalCardReplacements: [{userType: 'Parent'}],
    })
    letGo()
  })

  test('is the one that the child has got since', async () => {
    const old = family.physicalCard('Noah')
    const successor = {...old, physicalCardId: 'successor', physicalCardReplacements: []}
    // The world changes behind the store's back: it now holds the successor alone, while the store
    // has not read the family since. The run has to end with the successor frozen and with no
    // error left over from the old id.
    family.world.physicalCards = [successor]
    expect(await run(lose)).toMatchObject({value: {physicalCardId: 'successor'}})
    expect(successor.physicalCardStatus).toBe('FROZEN')
    expect(family.state().requests.errored).toEqual([])
  })

  test('may never have arrived, which only a family that has been read can tell', async () => {
    // Three runs with no physical card in the world. Without a line nothing can be told, so the
    // first fails. With one, the empty result is a success. The last fails again: what was found a
    // moment ago doesn't count once the line is gone.
    family.world.physicalCards = []
    isLineDown = true
    expect((await run(lose)).ok).toBe(false)
    isLineDown = false
    expect(await run(lose)).toEqual({ok: true, value: {physicalCards: {}}})
    isLineDown = true
    expect((await run(lose)).ok).toBe(false)
  })
})

test('a card whose activation was never answered is active', async () => {
  const card = family.physicalCard('Noah')
  // Sets the card back to ordered in place, with the pin that the run then sends. The 500 comes
  // after the activation and hides it, so the success can't be taken from the answer.
  Object.assign(card, {physicalCardStatus: 'ORDERED', pinCode: '4711'})
  fortune = {call: 'POST /cards/', how: '500'}
  expect((await run(() => activateCard({cardId: card.physicalCardId, pinCode: '4711'}))).ok).toBe(true)
  expect(family.state().physicalCards[card.physicalCardId].physicalCardStatus).toBe('ACTIVE')
})

test('a new password is tried once when the answer was lost', async () => {
  fortune = {call: 'POST /users/change-password', how: 'lost before'}
  // The change never reached the world. What the run returns isn't looked at; what counts is that
  // a single check of a password follows, where a repeated one would show as 2.
  await run(() => changePassword({oldPassword: PASSWORD, newPassword: 'Maple-Canoe-17!'}))
  expect(countSent('POST /users/validate-password')).toBe(1)
})

// Both first calls were carried out and their answers lost. The corrected invitation differs in
// the date of birth alone and has to meet INVITE_PENDING; taken for the first one, it would have
// passed as a success. The corrected recipient has to come back with the new email, not with the
// one sent first.
test('what was corrected after a lost answer is not taken for what was sent first', async () => {
  const corrected = {...invitation, dateOfBirth: '2014-05-05'}
  fortune = {call: 'POST /users/child', how: 'lost'}
  await runUnseen(() => postChildInvite(invitation))
  expect(await run(() => postChildInvite(corrected))).toMatchObject({error: {type: 'INVITE_PENDING'}})
  const aunt = {name: 'Ann', email: 'an@zunto.example', notificationType: 'EMAIL'} as const
  fortune = {call: 'POST /interac/recipients', how: 'lost'}
  await runUnseen(() => createInteracRecipient(aunt))
  expect(await run(() => createInteracRecipient({...aunt, email: 'ann@zunto.example'}))).toMatchObject({
    value: {email: 'ann@zunto.example'},
  })
})

// Each pair differs in one thing: the one-off tasks in their start, 2099-03-06 against 2099-03-07,
// the weekly ones in the day given to weeklyOn, 6 against 0.
test.each([
  [
    'one-off',
    {repeatSchedule: 'ONCE', momentRecurOptions: {start: '2099-03-06', rules: []}},
    {start: '2099-03-07', rules: []},
  ],
  [
    'weekly',
    {repeatSchedule: 'WEEKLY', momentRecurOptions: weeklyOn([6], '2026-03-01')},
    weeklyOn([0], '2026-03-01'),
  ],
] as const)('a %s task for another day is another one', async (_, friday, saturday) => {
  // May use wantsAnother, declared further down, because it is first called after that
  // declaration.
  const create = (body: Partial<TaskTemplateBody>) =>
    run(
      ({id}, customer) => createTaskTemplate({childMemberId: id('Noah'), body: {...task, ...body}, customer}),
      asking(wantsAnother),
    )
  const wantsAnother = jest.fn<Promise<Answer>, [boolean]>(async () => 'no')
  fortune = {call: 'POST /users/', how: '500 before'}
  // The first task fails without being made. The one for the other day goes out as a task of its
  // own, and the first can then be sent again; a question at either point would be answered 'no'.
  expect((await create(friday)).ok).toBe(false)
  expect((await create({...friday, momentRecurOptions: saturday})).ok).toBe(true)
  expect((await create(friday)).ok).toBe(true)
  expect(wantsAnother).not.toHaveBeenCalled()
})

const claires = ({state, card}: Family) => state().cards[card('Claire')].balance?.toNumber()
const grandma = {name: 'Grandma', email: 'grandma@zunto.example', notificationType: 'EMAIL'} as const

/**
 * Answers neither 'yes' nor 'no'. A run that gets as far as the question then ends in CalledOff,
 * which shows that it was put without a mock to count.
 */
const inDoubt = asking(async () => undefined)

/**
 * The amount comes first, so that one row yields equal and different orders. Rows are also picked
 * by position further down, 0 for the transfer and 2 for the added money, so a new row belongs at
 * the end.
 */
const orders: [string, string, (amount: string) => Run, (family: Family) => unknown][] = [
  [
    'a transfer',
    'POST /cards/transfer-balance',
    (amount) =>
      ({id}, customer) =>
        sendMoney({amount, toMemberId: id('Noah'), customer}),
    claires,
  ],
  [
    'a withdrawal',
    'POST /interac/withdrawals',
    (amount) => (_, customer) =>
      requestWithdrawal({userEmail: 'claire@zunto.example', withdrawalAmount: `$${amount}`, customer}),
    claires,
  ],
  [
    'added money',
    'POST /cards/fund',
    (amount) => (_, customer) => addFunds({vqlAccount: account, amount, customer}),
    claires,
  ],
  [
    'a request for money',
    'POST /interac/requests',
    (amount) =>
      ({world}, customer) => {
        // Her id is made when she is created, which the beforeEach of the suite below does;
        // without it this find would come up empty.
        const {recipientId} = world.recipients.find(({name}) => name === grandma.name)!
        const request = {recipientId, amount, notificationType: 'EMAIL', saveTemplate: false} as const
        return createInteracLoadRequest(request, customer)
      },
    ({state}) => Object.keys(state().interacLoadRequests).length,
  ],
]

describe.each(orders)('%s', (_, call, order, read) => {
  beforeEach(async () => {
    // Raises the limit on pending requests, as one test makes more than one against the same
    // world. Grandma is created before a test sets fortune, so her call can't use it up.
    family.world.limits = {...family.world.limits, pendingMoneyRequests: 9}
    await run(() => createInteracRecipient(grandma))
  })

  test.each(['lost', '500', '{}'] as const)('that was made shows, though its answer was: %s', async (how) => {
    const before = read(family)
    fortune = {call, how}
    expect((await run(order('20'))).ok).toBe(true)
    // The run may succeed before balance or list has been read again, hence the wait before they
    // are compared.
    await family.settle()
    expect(read(family)).not.toEqual(before)
    expect(countSent(call)).toBe(1)
  })

  test('is not sent without a line, and goes out though its list is refused', async () => {
    isLineDown = true
    expect(fateOf(((await run(order('20'))) as {failure?: unknown}).failure)).toBe('not sent')
    isLineDown = false
    // Spoils one read, whichever comes first. The order still has to go out, and the count is 1
    // because the attempt without a line was not noted.
    fortune = {call: 'GET', how: '500'}
    expect((await run(order('20'))).ok).toBe(true)
    expect(countSent(call)).toBe(1)
  })

  test('is asked about before an equal one goes out, and not before another', async () => {
    // '20' goes out and its fate stays unknown. '21' is another order and is sent unasked. '20.00'
    // is the same sum as '20' in other digits, so the question comes and inDoubt calls it off. The
    // count of 2 is '20' and '21'.
    fortune = {call, how: 'lost before'}
    expect(fateOf(((await run(order('20'))) as {failure?: unknown}).failure)).toBe('unknown')
    expect((await run(order('21'))).ok).toBe(true)
    expect(await run(order('20.00'), inDoubt)).toMatchObject({failure: {name: 'CalledOff'}})
    expect(countSent(call)).toBe(2)
  })
})

test.each([
  ['the balances after a transfer whose answer tells none', 0, '{}', 'GET /users', 'family'],
  ['the history after a deposit', 2, 'answered', 'GET /transactions', 'money'],
] as const)('%s are read until they are known', async (_, kind, how, reading, part) => {
  // Here reading is the path of a GET and hides the promise of the same name above. The order
  // takes the first fate, and next then waits for that GET.
  const [, call, order] = orders[kind]
  const before = countDoubts([part])
  fortune = {call, how, next: {call: reading, how: '500 before'}}
  expect((await run(order('20'))).ok).toBe(true)
  await family.settle()
  // The order itself succeeded; what is left is one doubt about the part whose read failed.
  expect(countDoubts([part])).toBe(before + 1)
})

test('an order that a sign-out cut off is not looked for in the next member’s list', async () => {
  const signIn = (name: string) =>
    run(({member}) => loginUser({username: member(name).email, password: PASSWORD}))
  const sendHome = () =>
    run(({id}, customer) => sendMoney({amount: '20', toMemberId: id('Claire'), customer}), inDoubt)
  // Gives Claire's list a transfer of 20, the very amount that Noah is about to send.
  await run(({id}, customer) => sendMoney({amount: '20', toMemberId: id('Noah'), customer}))
  await family.store.dispatch(logoutUser(false))
  await signIn('Noah')
  fortune = {call: 'POST /cards/transfer-balance', how: 'cut off'}
  // Works once: it puts the idle pause back before Claire signs in, so a later pause can't sign
  // her in again. A look for Noah's order after this point would read her list.
  waiting.pause = async () => {
    waiting.pause = async () => undefined
    await signIn('Claire')
  }
  expect((await sendHome()).ok).toBe(false)
  await family.store.dispatch(logoutUser(false))
  await signIn('Noah')
  // Back in his own session Noah is asked, so the doubt about his order outlived the change of
  // member.
  expect(await sendHome()).toMatchObject({failure: {name: 'CalledOff'}})
})

test('a card that is called off is no failure to be told of', async () => {
  // The modal of the newest error, or undefined when there is no error or it has no modal.
  const told = () => family.state().requests.errored.at(-1)?.modal
  fortune = {call: 'POST /cards/digital-replacement', how: 'lost before'}
  await run(replaceCard)
  expect(told()).toBeDefined()
  await run(replaceCard, inDoubt)
  expect(told()).toBeUndefined()
})

test.each([
  ['was lost before the deed', 'lost before'],
  ['was a failure after it', '500'],
] as const)('without its last digits nobody knows a new card whose answer %s', async (_, how) => {
  const card = family.world.cards.find(({memberId}) => memberId === family.id('Noah'))!
  card.areDigitsKnown = false
  // The first family signed in while the digits were known. A second one on the same world reads
  // the card without them, and fortune is set only after its sign-in.
  family = makeFamily(family.world)
  await run(({member}) => loginUser({username: member('Claire').email, password: PASSWORD}))
  fortune = {call: 'POST /cards/digital-replacement', how}
  // With '500' the card was made, and yet the run fails like the one whose call was lost: without
  // the digits there is nothing to tell the new card by.
  expect((await run(replaceCard)).ok).toBe(false)
  card.areDigitsKnown = true
  const wantsAnother = jest.fn<Promise<Answer>, [boolean]>(async () => 'no')
  await run(replaceCard, asking(wantsAnother))
  // Having the digits again doesn't settle what became of the earlier call, so the customer is
  // asked.
  expect(wantsAnother).toHaveBeenCalledWith(false)
})
