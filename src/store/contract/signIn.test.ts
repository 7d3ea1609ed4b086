/*
 * Runs whole sign-ins and sign-outs against a sandbox and checks the order of the requests as well
 * as the state they leave. Each test opens its own family, may queue special answers in
 * world.nextAnswers, dispatches the real actions, and then reads world.requests and the store. The
 * queue must be filled before the action that is to meet the answer. The later tests let a
 * sign-out, another tab or a new account cut into a session.
 */
import {waitFor} from '@testing-library/react-native'
import {otherTabs} from '@/platform/otherTabs'
import {secureStore} from '@/platform/secureStore'
import {supportChat} from '@/platform/supportChat'
import type {WorldRecipe} from '../../../sandbox/worlds/recipe'
import type {NextAnswer} from '../../../sandbox/worlds/traffic'
import {ACCESS_TOKEN_KEY, countSignOuts, getBearer, readRefreshToken} from '../http/tokens'
import {getCardByMemberId} from '../cards/selectors'
import {fetchFamilyNews} from '../members/familyNews'
import {isFamilyKnown} from '../members/selectors'
import {waiting} from '../orders/lookFor'
import {createParentUser} from '../parent/actions'
import {loginUser, logoutUser} from '../session/actions'
import {followLogOuts} from '../session/logOut'
import {setStorageItem} from '../storage/actions'
import {StorageType} from '../storage/types'
import {makeFamily, type Family} from './family'
import {runSandbox} from './runSandbox'

const {freshWorld} = runSandbox()

const open = (recipe?: WorldRecipe) => makeFamily(freshWorld('family-with-two-kids', recipe))
/**
 * The username comes from the member, but the password is fixed, so it fits only members that the
 * recipe gives this same password.
 */
const signIn = ({store, member}: Family, name = 'Claire') =>
  store.dispatch(loginUser({username: member(name).email, password: 'Zunto2026!'}))
const calls = ({world}: Family) => world.requests.map(({method, path}) => `${method} ${path}`)
const errors = ({state}: Family) => state().requests.errored.map(({type}) => type)

/**
 * Kept in sorted order, because the test sorts the four recorded calls before it compares them:
 * they run side by side and may arrive in any order.
 */
const LOADS = [
  'GET /interac/recipients',
  'GET /interac/request-templates',
  'GET /interac/requests',
  'GET /users',
]

test.each<[string, WorldRecipe, string, string[]]>([
  ['a parent', {}, 'Claire', ['GET /cards/balance']],
  ['a parent without a card', {parent: {hasCard: false}}, 'Claire', ['POST /cards', 'GET /cards/balance']],
  ['a child whose card is known', {}, 'Noah', ['GET /cards/balance']],
])('%s signs in by the steps in their order', async (_who, recipe, name, last) => {
  // With subscriptions off, the positions below are fixed: two calls in order, then the four
  // loads, then the steps that depend on the card.
  const family = open({...recipe, flags: {SUBSCRIPTIONS_FEATURE: false}})
  expect(await signIn(family, name)).toMatchObject({ok: true})
  const [login, config, ...rest] = calls(family)
  expect([login, config]).toEqual(['POST /users/login', 'GET /config'])
  expect(rest.slice(0, 4).sort()).toEqual(LOADS)
  expect(rest.slice(4)).toEqual(last)
  expect(errors(family)).toEqual([])
  expect(family.state().currentUser.memberId).toBe(family.id(name))
  expect(family.state().storage.data.userBiometricMemberId).toBe(family.id(name))
})

// The details are fetched only to learn the last four digits; the full ones must not stay in the
// store.
test('a child’s new card keeps its last digits and nothing else of its details', async () => {
  const family = open({children: [{firstName: 'Noah', age: 15, hasCard: false}]})
  await signIn(family, 'Noah')
  expect(calls(family).slice(-3)).toEqual(['POST /cards', 'GET /cards/balance', 'GET /cards/details'])
  const card = getCardByMemberId(family.state(), family.id('Noah'))
  expect(card?.lastFourDigits).toMatch(/^\d{4}$/)
  expect(card?.cardDetails).toBeUndefined()
})

// Both conditions are needed: a hidden offer with the flag 'true' and a shown offer with the flag
// false each leave the fetch out.
test.each([
  [true, 'true', true],
  [true, '>=99.0.0', true],
  [false, 'true', false],
  [true, false, false],
])('the subscription is fetched for the offer: %p, flag %p', async (isShown, flag, isFetched) => {
  const family = open({flags: {TAVO_FREE_FOR_LIFE_OFFER_FEATURE: flag, SUBSCRIPTIONS_FEATURE: true}})
  await family.hasReadStorage
  family.store.dispatch(setStorageItem({key: StorageType.SHOW_FREE_FOR_LIFE_OFFER, value: isShown}))
  await signIn(family)
  // The login and the configuration take places 0 and 1, so a fetch of the subscription has to be
  // the third call, ahead of the family's loads.
  expect(calls(family)[2] === 'GET /billings').toBe(isFetched)
})

test('the family and the money lists load side by side', async () => {
  const family = open()
  let most = 0
  // Each change of the store is a chance to count the running requests. The sign-in's own entry is
  // left out, as it may still be running around the others. Loads made one after another would
  // never bring the maximum to 4.
  family.store.subscribe(() => {
    const running = family.state().requests.loading.filter(({type}) => !type.includes('LOGIN_USER'))
    most = Math.max(most, running.length)
  })
  await signIn(family)
  expect(most).toBe(4)
})

test('a parent who isn’t set up is stored together with the sign-in, and nothing else is loaded', async () => {
  const family = open({
    parent: {registrationStatus: 'activated'},
    children: [],
    flags: {SUBSCRIPTIONS_FEATURE: false},
  })
  const seen: string[] = []
  family.store.subscribe(() => {
    const {members, currentUser} = family.state()
    // Notes the number of members together with the current user's id at every change. Storing the
    // two in separate steps would leave a third text in the set, such as a user id with 0 members.
    seen.push(`${Object.keys(members).length} ${currentUser.memberId}`)
  })
  await signIn(family)
  expect(calls(family)).toEqual(['POST /users/login', 'GET /config'])
  expect(new Set(seen)).toEqual(new Set(['0 ', `1 ${family.id('Claire')}`]))
})

// Status 0 stands for a back end that can't be reached, the other case for a good answer with an
// empty list. Neither proves that the parent has no card, so neither may lead to POST /cards.
test.each([
  ['can’t be loaded', {status: 0}],
  ['comes without its member', {status: 200, body: []}],
])('a family that %s costs nobody a second card', async (_how, answer) => {
  const family = open()
  family.world.nextAnswers.push({method: 'GET', path: '/users', times: 1, ...answer})
  expect(await signIn(family)).toMatchObject({ok: true})
  expect(calls(family)).not.toContain('POST /cards')
  expect(isFamilyKnown(family.state())).toBe(false)
  expect(getCardByMemberId(family.state(), family.id('Claire'))?.accountId).toBe(family.card('Claire'))
})

// The last column is the number of cards still to be made. After a 500 there is none, so one more
// POST is due; after a lost answer the card exists, and a second POST would make a duplicate.
test.each([
  ['wasn’t made', 500, 1],
  ['was made without a word', undefined, 0],
])('an own card that %s is there after the return to the application', async (_how, status, missing) => {
  waiting.pause = async () => undefined
  const family = open({parent: {hasCard: false}})
  const answerNext = (next: Omit<NextAnswer, 'times'>) => family.world.nextAnswers.push({times: 1, ...next})
  answerNext({method: 'POST', path: '/cards', status, losesAnswer: status === undefined})
  await signIn(family)
  const countCards = () => calls(family).filter((call) => call === 'POST /cards').length
  // The first return can't read the family, so it can't tell whether the card exists, and the
  // count must stay at 1. The second return reads it: the count becomes 1 + 1 = 2 after the 500
  // and stays 1 + 0 = 1 after the lost answer.
  answerNext({method: 'GET', path: '/users', status: 500})
  await family.store.dispatch(fetchFamilyNews())
  expect(countCards()).toBe(1)
  await family.store.dispatch(fetchFamilyNews())
  expect(countCards()).toBe(1 + missing)
  expect(getCardByMemberId(family.state(), family.id('Claire'))?.accountId).toBe(family.card('Claire'))
})

/** The tokens have come, the family hasn't. */
const beginSignIn = async (family: Family) => {
  // The delay keeps GET /users open long enough for the loop below to see a MEMBERS/ request among
  // the loading ones.
  family.world.nextAnswers.push({method: 'GET', path: '/users', delay: 100, times: 1})
  const signingIn = signIn(family)
  while (!family.state().requests.loading.some(({type}) => type.startsWith('MEMBERS/')))
    await new Promise((resolve) => setTimeout(resolve, 5))
  // The promise travels inside an object, because an async function that returned it bare would
  // make its caller wait for the whole sign-in.
  return {signingIn}
}

test.each([
  ['before its answer', async (family: Family) => ({signingIn: signIn(family)})],
  ['after it', beginSignIn],
])('a sign-out during a sign-in holds, %s', async (_when, begin) => {
  const family = open()
  const {signingIn} = await begin(family)
  await family.store.dispatch(logoutUser())
  // The sign-in must report a failure and not store its user after all, even when its answer
  // arrives after the sign-out.
  expect(await signingIn).toMatchObject({ok: false})
  expect(family.state().currentUser).toMatchObject({memberId: '', hasUserLoggedOut: true})
  expect(getBearer()).toBeUndefined()
})

test('a log-out in another tab ends the same member’s sign-in here, once', async () => {
  const family = open()
  const subscribe = jest.spyOn(otherTabs, 'subscribe')
  family.store.dispatch(followLogOuts(() => {}))
  // The callback that followLogOuts registered; calling it directly plays the part of the other
  // tab.
  const [hear] = subscribe.mock.lastCall!
  const countEndedBy = (name: string) => {
    const signOutsBefore = countSignOuts()
    hear(family.id(name))
    return countSignOuts() - signOutsBefore
  }
  const {signingIn} = await beginSignIn(family)
  // Noah isn't the one signing in, so his log-out counts 0. Claire's first one ends the sign-in
  // and counts 1, and her repeated one finds nothing left to end.
  expect(['Noah', 'Claire', 'Claire'].map(countEndedBy)).toEqual([0, 1, 0])
  expect(await signingIn).toMatchObject({ok: false})
})

test('whoever makes another account no longer acts as the first one', async () => {
  const family = open({parent: {registrationStatus: 'activated'}})
  await signIn(family)
  const account = {
    firstName: 'Anne',
    lastName: 'Roy',
    email: 'anne@zunto.example',
    password: 'Maple2027!',
    zuntoConsentPreference: false,
    acceptedTermsAndConditions: true,
  } as const
  // The answer to the sign-out is held back, so the new account is made without the first one's
  // token even when that answer is slow.
  family.world.nextAnswers.push({method: 'POST', path: '/users/logout', delay: 500, times: 1})
  expect(await family.store.dispatch(createParentUser(account))).toMatchObject({ok: true})
  expect(calls(family).slice(-2)).toEqual(['POST /users/logout', 'POST /users/parent'])
  const creation = family.world.requests.find(({path}) => path === '/users/parent')
  expect(creation?.headers.authorization).toBeUndefined()
  expect(getBearer()).toBeUndefined()
})

// The last column lists the errors that stay in the store: a failed sign-out is recorded, yet the
// credentials are dropped in all three cases.
test.each([
  ['reached', undefined, []],
  ['out of reach', 0, ['CURRENT_USER/LOGOUT_USER_ERROR']],
  ['failing', 500, ['CURRENT_USER/LOGOUT_USER_ERROR']],
])('signing out drops the credentials with a back end %s', async (_how, status, left) => {
  const family = open()
  await signIn(family)
  // Read before the sign-out, since the token is gone from the device afterwards and the request's
  // body has to be compared with it.
  const refreshToken = await readRefreshToken()
  const clear = jest.spyOn(supportChat, 'clear')
  family.world.nextAnswers.push({method: 'POST', path: '/users/logout', status, times: 1})
  await family.store.dispatch(logoutUser())

  await waitFor(() => expect(family.world.requests.at(-1)?.body).toMatchObject({refreshToken}))
  expect(getBearer()).toBeUndefined()
  expect(await secureStore.get(ACCESS_TOKEN_KEY)).toBeNull()
  expect(await readRefreshToken()).toBeNull()
  expect(clear).toHaveBeenCalled()
  await waitFor(() => expect(errors(family)).toEqual(left))
  // The family's data is emptied, while the feature flags and the member id for the biometric
  // sign-in outlive the session.
  const {members, cards, appConfig, storage} = family.state()
  expect({members, cards}).toEqual({members: {}, cards: {}})
  expect(appConfig.data.FEATURE_FLAGS).toBeDefined()
  expect(storage.data.userBiometricMemberId).toBe(family.id('Claire'))
})
