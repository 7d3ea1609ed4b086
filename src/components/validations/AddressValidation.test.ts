/*
 * Checks that an address passes with a province code from the list, and fails with a full province
 * name or with null.
 */
import {AddressValidation} from './AddressValidation'

const address = {primaryAddress: '12 Main St', city: 'Toronto', provinceState: 'ON', postalCode: 'm4b1b3'}

test.each([
  ['the province’s code', 'ON', true],
  ['a name that the list doesn’t know', 'Ontario', false],
  ['nothing', null, false],
])('an address with %s for its province', (_, provinceState, isValid) => {
  expect(AddressValidation().isValidSync({...address, provinceState})).toBe(isValid)
})
