/*
 * Puts each sample through the separate rules and through the combined pattern, so that a change
 * to only one of them shows. Accented capitals don't count as capitals.
 */
import {passwordValidationRegex, passwordValidations} from './passwordValidations'

test.each([
  ['Passw0rd!', true],
  ['Passw0rd\u201C', true],
  ['Passw0rd\u201D', false],
  ['Passw0rd\\', false],
  ['Passw0rd ', false],
  ['Passw0rd]', true],
  ['\u00C9assw0rd!', false],
  ['Pass0!', false],
  ['password0!', false],
  ['', false],
])('%p is a good password: %p', (password, isGood) => {
  expect(passwordValidations.every(({validator}) => validator(password))).toBe(isGood)
  expect(passwordValidationRegex.test(password)).toBe(isGood)
})
