/*
 * Checks how the store copes with answers that come late, lack a field or have the wrong shape.
 * signIn gives each test a family with its own world and a logged-in store. From there an answer
 * is either altered on its way back, by intercept, or replaced beforehand through the world's
 * `nextAnswers`. The tests then compare what the store shows before and after.
 */
import {PASSWORD} from '../../../sandbox/worlds/makers'
import {addFunds, sendMoney, updateCardStatus} from '../cards/actions'
import {getBalance, getCardByMemberId} from '../cards/selectors'
import {getActiveTaskPayouts, updateTaskInstance} from '../earn/taskActions'
import {selectActiveEarnScreenData} from '../earn/weekSelectors'
import {getInteracLoadRequests} from '../interac/actions'
import {getMembers} from '../members/actions'
import {nobodyToAsk} from '../orders/changeOnce'
import type {Outcome} from '../requests/serverAction'
import {countDoubts} from '../requests/stale'
import {loginUser} from '../session/actions'
import {getSubscription} from '../subscription/actions'
import {getCurrentUsersTransactions} from '../transactions/actions'
import type {AppThunk} from '../types'
import {makeFamily, type Family} from './family'
import {runSandbox} from './runSandbox'
import {account} from './fixtures'

const {freshWorld} = runSandbox()

/**
 * Throws when the login fails, so a broken setup doesn't pass for a failure of the behaviour under
 * test.
 */
const signIn = async (name: string) => {
  const family = makeFamily(freshWorld())
  const {store, member, world, id} = family
  world.bankSignIns.push({id: 'b', memberId: id(name), cookieMode: 'funding', customer: 'client'})
  const outcome = await store.dispatch(loginUser({username: member(name).email, password: PASSWORD}))
  if (!outcome.ok) throw outcome.failure
  return family
}

/**
 * The fetch that was in place before the test. The wrapper of intercept sends through it, and
 * afterEach puts it back.
 */
let send: typeof fetch
beforeEach(() => {
  send = globalThis.fetch
})
// Without this the next beforeEach would take the wrapper for the real fetch, and the meddling
// would reach later tests.
afterEach(() => {
  globalThis.fetch = send
})

/** Lets `meddle` look at the answers of one path, and change them, until the test ends. */
const intercept = (path: string, meddle: (body: string) => string | Promise<string>) => {
  globalThis.fetch = async (address, init) => {
    const answer = await send(address, init)
    // Only the path is compared, so a query string makes no difference.
    if (new URL(String(address)).pathname !== path) return answer
    // A body can be read only once, and `text()` has used it up, so a new Response carries the
    // result on with the same status.
    return new Response(await meddle(await answer.text()), {status: answer.status})
  }
}

/**
 * A read whose answer is held back while a change runs. `path` must be the one that `read` asks
 * for, or the change never happens.
 */
interface Race {
  by: string
  path: (family: Family) => string
  read: (family: Family) => AppThunk<Promise<Outcome<unknown>>>
  change: (family: Family) => AppThunk<Promise<Outcome<unknown>>>
  seen: (family: Family) => unknown
}

/**
 * Looked up in the world, so it works before the store has loaded a task.
 */
const instance = ({payout}: Family) => payout('Noah').taskInstances[0].taskInstanceId

test.each<[string, Race]>([
  [
    'a transfer',
    {
      by: 'Claire',
      path: () => '/users',
      read: () => getMembers(),
      change: ({id}) => sendMoney({amount: '5.00', toMemberId: id('Noah'), customer: nobodyToAsk}),
      seen: ({state}) => getBalance(state()),
    },
  ],
  [
    'a locked card',
    {
      by: 'Claire',
      path: () => '/users',
      read: () => getMembers(),
      change: ({id, card}) =>
        updateCardStatus(id('Noah'), {status: 'DEACTIVATE_ACCOUNT', cardId: card('Noah')}),
      seen: ({state, id}) => getCardByMemberId(state(), id('Noah'))?.status,
    },
  ],
  [
    'a task ticked off',
    {
      by: 'Noah',
      path: () => '/task-payouts/active',
      read: ({id}) => getActiveTaskPayouts(id('Noah')),
      change: (family) => updateTaskInstance({taskInstanceId: instance(family), completed: true}),
      seen: (family) => family.state().taskInstances[instance(family)].completedAt,
    },
  ],
])('%s stays when what was read before it arrives late', async (_name, {by, path, read, change, seen}) => {
  const family = await signIn(by)
  const {store} = family
  // The first read fills the store, so `before` is a loaded value. The interception starts only
  // afterwards.
  await store.dispatch(read(family))
  const before = seen(family)
  let after: unknown
  intercept(path(family), async (body) => {
    // The change is sent while the first answer is held; once `after` is set, later answers of
    // this path pass straight through.
    if (after === undefined) {
      expect(await store.dispatch(change(family))).toMatchObject({ok: true})
      after = seen(family)
    }
    // This text was read before the change, so it still tells the old state.
    return body
  })
  await store.dispatch(read(family))
  // Shows that the change was visible at all. Otherwise the last check would also pass for a
  // change that did nothing.
  expect(after).not.toEqual(before)
  expect(seen(family)).toEqual(after)
})

test.each(['payoutAmount', 'taskInstances', 'taskTemplate'])(
  'a week can be shown although its tasks lack %s',
  async (field) => {
    const family = await signIn('Noah')
    intercept('/task-payouts/active', (body) =>
      JSON.stringify(JSON.parse(body).map((payout: object) => ({...payout, [field]: null}))),
    )
    const memberId = family.id('Noah')
    expect(await family.store.dispatch(getActiveTaskPayouts(memberId))).toMatchObject({ok: true})
    const {totalTaskPayoutAmount} = selectActiveEarnScreenData(family.state(), memberId)
    // A total of NaN fails here, and so does a missing one, since undefined isn't true.
    expect(totalTaskPayoutAmount?.isFinite()).toBe(true)
  },
)

test.each<[string, string, (family: Family) => AppThunk<Promise<Outcome<unknown>>>]>([
  [
    '/cards/transfer-balance',
    'toAccountNewBalance',
    ({id}) => sendMoney({amount: '5.00', toMemberId: id('Noah'), customer: nobodyToAsk}),
  ],
  ['/cards/fund', 'feeAmount', () => addFunds({vqlAccount: account, amount: '20.00', customer: nobodyToAsk})],
])('money that has moved is no failure when the answer of %s lacks %s', async (path, field, move) => {
  const family = await signIn('Claire')
  const before = getBalance(family.state())
  // The sandbox has answered by now, so only the store's view of the transfer is incomplete.
  intercept(path, (body) => JSON.stringify({...JSON.parse(body), [field]: null}))
  expect(await family.store.dispatch(move(family))).toMatchObject({ok: true})
  await family.settle()
  expect(getBalance(family.state())).not.toBe(before)
})

test.each([
  ['a paid request', 1, {requestId: 'paid'}],
  ['one without its id, which can’t be known again,', 0, {}],
])('%s brings news of the wallet %i times', async (_which, times, id) => {
  const family = await signIn('Claire')
  const body = [{...id, interacRequestStatus: 'DEPOSIT_COMPLETE'}]
  // Both reads get the same body. With an id the second is recognised and the count rises by 1 in
  // total; without one it rises by 0.
  family.world.nextAnswers.push({path: '/interac/requests', status: 200, body, times: 2})
  const before = countDoubts(['money'])
  await family.store.dispatch(getInteracLoadRequests())
  await family.store.dispatch(getInteracLoadRequests())
  expect(countDoubts(['money'])).toBe(before + times)
})

test.each<[string, (family: Family) => AppThunk<Promise<Outcome<unknown>>>, unknown]>([
  ['/users', () => getMembers(), []],
  ['/users', () => getMembers(), undefined],
  ['/billings', () => getSubscription(), {message: 'Later'}],
  ['/users/:id/task-payouts/active', ({id}) => getActiveTaskPayouts(id('Noah')), {}],
  ['/transactions', () => getCurrentUsersTransactions(), [null]],
])('an odd answer from %s counts as none', async (path, read, body) => {
  const family = await signIn('Claire')
  // A request still running from the sign-in could change the state between the two snapshots.
  await family.settle()
  // The notes on requests are left out, as the failed read is recorded there.
  const {requests: _before, ...before} = family.state()
  family.world.nextAnswers.push({path, status: 200, body, times: 1})
  expect((await family.store.dispatch(read(family))).ok).toBe(false)
  const {requests: _after, ...after} = family.state()
  expect(after).toEqual(before)
})
