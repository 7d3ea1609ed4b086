/*
 * Checks the two functions that turn typing into a code, with a table of cases for each and a code
 * length of four throughout.
 */
import {insertedText, insertIntoPin} from './code'

// The columns are title, code before, box index from 0, inserted text and expected change.
// `toEqual` ignores undefined properties, so a row can leave out `focus` where it should not move.
test.each([
  ['a character moves on', '', 0, '1', {code: '1', focus: 1}],
  ['the last box keeps the focus', '123', 3, '4', {code: '1234', focus: undefined}],
  ['a character replaces another', '1234', 1, '9', {code: '1934', focus: 2}],
  ['a paste fills the boxes', '12', 2, '987654', {code: '9876'}],
  ['a backspace blanks the box', '12', 2, '', {code: '12 '}],
  ['a backspace in a blank box moves left', '12 ', 2, '', {focus: 1}],
  ['a backspace in a blank first box does nothing', ' ', 0, '', {focus: undefined}],
  ['an early character falls to the first free place', '', 2, '7', {code: '7', focus: 3}],
])('%s', (_, code, index, text, change) => expect(insertIntoPin(code, 4, index, text)).toEqual(change))

// The columns are title, the box's character, the field's new text and the expected insertion.
// Capitals are on. A text of 2 or 5 characters is taken to include the old one, so AABCD loses an
// A, while ABCD stays whole although it begins with one.
test.each([
  ['a key over the selected character', 'A', 'B', 'B'],
  ['a key after it', 'A', 'AB', 'B'],
  ['a key before it', 'A', 'BA', 'B'],
  ['a key beside a blank', ' ', ' B', 'B'],
  ['a code pasted over it', 'A', 'ABCD', 'ABCD'],
  ['a code pasted after it', 'A', 'AABCD', 'ABCD'],
  ['a code pasted into an empty box', undefined, 'ABCD', 'ABCD'],
  ['a code pasted over it with a blank at its end', 'A', 'AB12 ', 'AB12'],
  ['a code with a blank before it', undefined, ' LEO7', 'LEO7'],
  ['a code in small letters', 'L', 'leo7', 'LEO7'],
  ['the space bar', undefined, ' ', ''],
])('%s is read as it was meant', (_, before, after, inserted) =>
  expect(insertedText(before, after, 4, true)).toBe(inserted),
)

test('small letters stay where the field writes no capitals', () =>
  expect(insertedText(undefined, 'a1b2', 4)).toBe('a1b2'))
