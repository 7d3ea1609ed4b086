/*
 * Calls the members and current-user reducers directly with small hand-made states and actions,
 * and compares what they return. Most of it is about what happens to fields that an action doesn't
 * mention, and to members or lists that aren't there.
 */
import {partialAction} from '../testing/renderWithStore'
import {
  addCreatedTaskPayoutId,
  deleteChildTaskPayoutIds,
  setChildAllowanceId,
  setPhysicalCardId,
} from './childSetters'
import {currentUser} from './currentUserSlice'
import {members} from './slice'
import {UserType, type Member} from './types'

/**
 * The given fields are spread last, so a test can replace even the id. The cast is needed because
 * most required fields of a member are left out.
 */
const child = (fields: Partial<Member>) => ({memberId: 'kid', nickName: 'Kit', ...fields}) as Member

test('a reload drops who is gone and keeps what we attached to who stays', () => {
  const before = {
    kid: child({allowance: 'a1', transactions: ['t1'], email: 'old'}),
    gone: child({memberId: 'gone'}),
  }
  // Allowance and transactions are missing here, so they can only come from the old record; the
  // email is in both, and the loaded one has to win.
  const payload = {kid: child({email: 'new'})}
  expect(members(before, {type: 'MEMBERS/GET_MEMBERS_SUCCESS', payload})).toEqual({
    kid: child({allowance: 'a1', transactions: ['t1'], email: 'new'}),
  })
})

test.each([
  [deleteChildTaskPayoutIds({childMemberId: 'kid', taskPayoutIds: ['p']}), {activeTaskPayouts: []}],
  [setPhysicalCardId('kid', 'pc'), {physicalCards: ['pc']}],
  [setChildAllowanceId('kid'), {allowance: undefined}],
])('%j on a child without the list', (action, change) => {
  // toEqual treats a key that holds undefined like an absent one, so the allowance row passes
  // either way.
  expect(members({kid: child({})}, action).kid).toEqual(child(change))
})

test.each([
  ['takes the old one’s place', {new: {}}, ['new']],
  ['that the answer doesn’t name leaves the list as it is', {}, ['old']],
])('a replaced card %s', (_, payload, expected) => {
  const type = 'PHYSICAL_CARDS/REQUEST_NEW_PHYSICAL_CARD_SUCCESS'
  const action = partialAction({type, memberId: 'kid', payload})
  const {kid} = members({kid: child({physicalCards: ['old']})}, action)
  expect(kid.physicalCards).toEqual(expected)
})

test('a task that a fetched list holds already is not added again', () => {
  // The id is already second in the list, and adding it must neither repeat it nor move it.
  const added = addCreatedTaskPayoutId({childMemberId: 'kid', taskPayoutId: 'p2'})
  const {kid} = members({kid: child({activeTaskPayouts: ['p1', 'p2']})}, added)
  expect(kid.activeTaskPayouts).toEqual(['p1', 'p2'])
})

test('an unknown or missing member leaves the map as it is', () => {
  const state = {kid: child({})}
  // toBe asks for the very same object, not an equal copy. The action after this one is named
  // after a method that plain objects inherit, so a bare lookup by type would find a function that
  // is no handler.
  expect(members(state, {type: 'CHILDREN/CANCEL_CHILD_INVITE_SUCCESS', payload: {memberId: 'x'}})).toBe(state)
  // @ts-expect-error: no action has this name
  expect(members(state, {type: 'toString'})).toBe(state)
})

test('a sign-out is remembered through the next sign-in', () => {
  const out = currentUser(undefined, {type: 'ROOT/LOGOUT'})
  const payload = {memberId: 'kid', userType: UserType.Child, isFirstHomeScreenLogin: true}
  // The payload says nothing about a sign-out, so that flag has to be carried over from the state
  // before.
  expect(currentUser(out, {type: 'CURRENT_USER/LOGIN_USER_SUCCESS', payload})).toEqual({
    memberId: 'kid',
    hasUserLoggedOut: true,
    isFirstHomeScreenLogin: true,
    isFamilyKnown: false,
  })
})
