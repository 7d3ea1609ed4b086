/*
 * Runs the cards' reducer on small hand-made states to pin down three rules: what clearing the
 * details leaves, what a reload keeps, and which cards a transfer changes.
 */
import Decimal from 'decimal.js'
import {clearCardDetails, setCards} from './setters'
import {cards} from './slice'
import type {Card} from './types'

const card = (fields: Partial<Card> = {}): Card => ({
  accountId: 'a',
  status: 'ACTIVE',
  balance: new Decimal(10),
  ...fields,
})
/**
 * The last four digits of `cardId` are the '1111' expected below.
 */
const cardDetails = {cardId: '4000123412341111', cardholderName: 'Kit', expiryDate: '01/30', cvv: '123'}

test('cleared details leave their last digits, unless the card has some', () => {
  const clear = (fields: Partial<Card>) => cards({a: card({cardDetails, ...fields})}, clearCardDetails('a')).a
  expect(clear({})).toEqual(card({lastFourDigits: '1111'}))
  expect(clear({lastFourDigits: '9999'})).toEqual(card({lastFourDigits: '9999'}))
  const without = {a: card()}
  // The very same state object, so nothing that reads it sees a change.
  expect(cards(without, clearCardDetails('a'))).toBe(without)
})

test('a reloaded card keeps what is shown of it, unless it has another number', () => {
  // The loaded card always brings a new status, which shows that fresh fields win over known ones.
  const reload = (known: Partial<Card>, loaded: Partial<Card>) =>
    cards({a: card(known)}, setCards({a: card({status: 'CANCELLED', ...loaded})})).a
  const shown = {status: 'CANCELLED', cardDetails, lastFourDigits: '1111'}
  expect(reload({cardDetails}, {})).toMatchObject(shown)
  expect(reload({cardDetails}, {lastFourDigits: '1111'})).toMatchObject(shown)
  expect(reload({lastFourDigits: '1111'}, {}).lastFourDigits).toBe('1111')
  // '2222' against the known '1111' means a different card, so the old details have to go.
  const replaced = reload({cardDetails, lastFourDigits: '1111'}, {lastFourDigits: '2222'})
  expect(replaced).toEqual(card({status: 'CANCELLED', lastFourDigits: '2222'}))
})

test('a transfer changes both cards, or the sender’s alone', () => {
  const type = 'CARDS/SEND_MONEY_SUCCESS'
  const payload = {
    accountId: 'a',
    accountNewBalance: new Decimal(4),
    toAccountId: '',
    toAccountNewBalance: new Decimal(6),
  }
  // With no account for the recipient, no stray entry may appear beside 'a'.
  expect(Object.keys(cards({a: card()}, {type, payload}))).toEqual(['a'])
  const toBoth = {type, payload: {...payload, toAccountId: 'b'}} as const
  const both = cards({a: card(), b: card({accountId: 'b'})}, toBoth)
  expect([both.a.balance?.toFixed(2), both.b.balance?.toFixed(2)]).toEqual(['4.00', '6.00'])
})
