/*
 * Runs the family selectors on one hand-made state, and the choice among identity checks on a
 * short list. The children differ in time of creation, card and last sign-in, so the same state
 * serves both orders, the balances and the card filter.
 */
import Decimal from 'decimal.js'
import type {RootState} from '../types'
import {getUsersLatestValidIDVData} from './onboarding'
import {
  getChildrenCarouselData,
  getChildrenWithActiveCard,
  isChildCardLocked,
  sortedChildrenState,
} from './selectors'

/**
 * An activated child unless the fields say otherwise; without a nickname its id serves as the
 * name.
 */
const child = (memberId: string, fields: object) => ({
  memberId,
  userType: 'Child',
  registrationStatus: 'activated',
  firstName: memberId,
  ...fields,
})

/**
 * Two children share this time of creation, which leaves their order to the name.
 */
const noon = '2026-03-01T12:00:00.000Z'
const state = {
  currentUser: {memberId: 'mum'},
  members: {
    mum: {memberId: 'mum', userType: 'Parent', registrationStatus: 'onboarded', card: 'wallet'},
    bea: child('bea', {createdAt: noon, card: 'locked', lastLogin: noon}),
    Zoe: child('Zoe', {createdAt: noon, card: 'rich', lastLogin: noon}),
    undated: child('undated', {card: 'half', lastLogin: noon}),
    early: child('early', {createdAt: '2026-01-01T12:00:00.000Z', card: 'rich'}),
  },
  cards: {
    locked: {status: 'CANCELLED', balance: new Decimal(3)},
    rich: {status: 'ACTIVE', balance: new Decimal('1234.5')},
    // A card that is known by the answer to its lock alone.
    half: {status: 'ACTIVE'},
  },
} as unknown as RootState

test('the family and the carousel have an order of their own', () => {
  // The key of the undated child starts with a comma, which sorts before the digit 2. Zoe precedes
  // bea because capitals have lower code units than small letters.
  expect(sortedChildrenState(state).map(({memberId}) => memberId)).toEqual(['undated', 'early', 'Zoe', 'bea'])
  // Here the undated child comes last. Its card record has no balance and gives an empty text,
  // while the locked card still shows its sum.
  expect(getChildrenCarouselData(state).map(({name, balance}) => [name, balance])).toEqual([
    ['early', '$1,234.50'],
    ['Zoe', '$1,234.50'],
    ['bea', '$3.00'],
    ['undated', ''],
  ])
})

test('money goes to children who have signed in and whose card is not locked', () => {
  // The early child has never signed in and bea's card is cancelled, so both drop out.
  expect(Object.keys(getChildrenWithActiveCard(state))).toEqual(['Zoe', 'undated'])
  expect(isChildCardLocked(state, 'bea')).toBe(true)
})

test('of the valid identity checks the first one made counts', () => {
  // The undated record is taken first, June replaces it because it has a date, and March replaces
  // June as the earlier one. The refused record is skipped although its date is the earliest.
  const records = [
    {idvId: 'undated', isValid: true},
    {idvId: 'june', isValid: true, createdAt: '2026-06-01'},
    {idvId: 'march', isValid: true, createdAt: '2026-03-01'},
    {idvId: 'refused', isValid: false, createdAt: '2026-01-01'},
  ]
  expect(getUsersLatestValidIDVData(records)?.idvId).toBe('march')
})
