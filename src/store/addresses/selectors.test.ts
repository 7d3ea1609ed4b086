/*
 * Checks which of a member's addresses is picked. Each row gives the fields in which two addresses
 * differ, and `expected` has to win although it comes last in the member's list.
 */
import type {RootState} from '../types'
import {selectCurrentUsersMailingAddress} from './selectors'

/**
 * Times in this one format sort as text in the order of time.
 */
const [old, recent] = ['2026-01-05T10:00:00.000Z', '2026-02-05T10:00:00.000Z']

test.each([
  [
    'the last change, whatever is marked as the mailing address',
    {updatedAt: old, mailing: true},
    {updatedAt: recent},
  ],
  [
    'the later one of two changed together',
    {updatedAt: old, createdAt: old},
    {updatedAt: old, createdAt: recent},
  ],
  ['one that was never changed', {updatedAt: recent}, {}],
  ['the only active one', {updatedAt: recent, active: false}, {updatedAt: old}],
])('the mailing address is %s', (_, other, expected) => {
  // `notYetHere` has no entry among the addresses, so each row also checks that an unknown id is
  // skipped.
  const state = {
    currentUser: {memberId: 'mum'},
    members: {mum: {firstName: 'Claire', lastName: 'Roy', addresses: ['notYetHere', 'other', 'expected']}},
    addresses: {
      other: {addressId: 'other', active: true, ...other},
      expected: {addressId: 'expected', active: true, ...expected},
    },
  } as unknown as RootState
  expect(selectCurrentUsersMailingAddress(state)).toMatchObject({
    addressId: 'expected',
    firstName: 'Claire',
    lastName: 'Roy',
  })
})
