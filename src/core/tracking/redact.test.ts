/*
 * Checks what redact and redactPayload remove, and also what they must leave alone: the given
 * value itself, references without secrets, and the useful part of an error.
 */
import Decimal from 'decimal.js'
import {redact, redactPayload} from './redact'

test('secrets leave at any depth, and everything else stays as it is', () => {
  const balance = new Decimal('12.50')
  const card = {accountId: 'a1', balance, cardDetails: {cardId: '4111', cvv: '123'}}
  const value = {
    cards: {a1: card},
    members: [{memberId: 'm1', inviteCode: 'AB12', kyc: {}, idv: []}, {memberId: 'm2'}],
    login: {accessToken: 't', refreshToken: 'r', newPassword: 'p', passwordConfirm: 'p', securityAnswer: 's'},
  }
  expect(redact(value)).toEqual({
    cards: {a1: {accountId: 'a1', balance}},
    members: [{memberId: 'm1'}, {memberId: 'm2'}],
    login: {},
  })
  expect(card.cardDetails.cvv).toBe('123')
})

test('a value without secrets is kept without a copy', () => {
  const value = {transactions: [{amount: new Decimal(5), posted: new Date()}]}
  // The same reference has to come back, which works because Decimal and Date are no plain records
  // and pass through untouched.
  expect(redact(value)).toBe(value)
})

test('a failure keeps its message and loses the request that it carries', () => {
  const failure = Object.assign(new Error('Refused'), {status: 403, headers: {authorization: 'Bearer t'}})
  // An error's message isn't enumerable, so redact copies name and message by hand; status comes
  // along as an own field.
  expect(redact({error: failure})).toEqual({error: {name: 'Error', message: 'Refused', status: 403}})
})

test('a value that holds itself ends', () => {
  const value: Record<string, unknown> = {name: 'loop'}
  value.self = value
  expect(redact(value)).toEqual({name: 'loop', self: undefined})
})

test('of the parameters of a route only who it is about is kept', () => {
  const payload = {
    screenName: 'ResetPassword',
    path: ['SignIn', 'ResetPassword'],
    params: {memberId: 'm1', email: 'a@b.c', code: 'x', child: {userType: 'Child'}},
  }
  // The child goes as well: only the top level of params is compared with the safe keys, so its
  // userType doesn't save it.
  expect(redactPayload('NAVIGATION_SCREEN_CHANGED', payload)).toEqual({...payload, params: {memberId: 'm1'}})
})
