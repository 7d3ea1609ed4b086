import {currentUser} from './currentUserSlice'
import {members} from './slice'
import type {Member} from './types'

const child = (fields: Partial<Member>) => ({memberId: 'kid', nickName: 'Kit', ...fields}) as Member

test('a reload drops who is gone and keeps what we attached to who stays', () => {
  const before = {
    kid: child({allowance: 'a1', transactions: ['t1'], email: 'old'}),
    gone: child({memberId: 'gone'}),
  }
  const payload = {kid: child({email: 'new'})}
  expect(members(before, {type: 'MEMBERS/GET_MEMBERS_SUCCESS', payload} as never)).toEqual({
    kid: child({allowance: 'a1', transactions: ['t1'], email: 'new'}),
  })
})

test.each([
  [
    'CHILDREN/DELETE_CHILD_TASK_PAYOUTS_IDS',
    {payload: {childMemberId: 'kid', taskPayoutIds: ['p']}},
    {activeTaskPayouts: []},
  ],
  ['CHILDREN/SET_PHYSICAL_CARDS_ID', {memberId: 'kid', physicalCardId: 'pc'}, {physicalCards: ['pc']}],
  ['CHILDREN/SET_CHILD_ALLOWANCE_ID', {memberId: 'kid'}, {allowance: undefined}],
])('%s on a child without the list', (type, fields, change) => {
  expect(members({kid: child({})}, {type, ...fields} as never).kid).toEqual(child(change))
})

test.each([
  ['takes the old one’s place', {new: {}}, ['new']],
  ['that the answer doesn’t name leaves the list as it is', {}, ['old']],
])('a replaced card %s', (_, payload, expected) => {
  const {kid} = members({kid: child({physicalCards: ['old']})}, {
    type: 'PHYSICAL_CARDS/REQUEST_NEW_PHYSICAL_CARD_SUCCESS',
    memberId: 'kid',
    payload,
  } as never)
  expect(kid.physicalCards).toEqual(expected)
})

test('a task that a fetched list holds already is not added again', () => {
  const payload = {childMemberId: 'kid', taskPayoutId: 'p2'}
  const {kid} = members({kid: child({activeTaskPayouts: ['p1', 'p2']})}, {
    type: 'CHILDREN/ADD_TASK_PAYOUT_ID',
    payload,
  } as never)
  expect(kid.activeTaskPayouts).toEqual(['p1', 'p2'])
})

test('an unknown or missing member leaves the map as it is', () => {
  const state = {kid: child({})}
  expect(
    members(state, {type: 'CHILDREN/CANCEL_CHILD_INVITE_SUCCESS', payload: {memberId: 'x'}} as never),
  ).toBe(state)
  expect(members(state, {type: 'CHILDREN/toString'})).toBe(state)
})

test('a sign-out is remembered through the next sign-in', () => {
  const out = currentUser(undefined, {type: 'ROOT/LOGOUT'})
  const payload = {memberId: 'kid', userType: 'Child', isFirstHomeScreenLogin: true}
  expect(currentUser(out, {type: 'CURRENT_USER/LOGIN_USER_SUCCESS', payload} as never)).toEqual({
    memberId: 'kid',
    hasUserLoggedOut: true,
    isFirstHomeScreenLogin: true,
  })
})
