/*
 * Pins down how the capitals printed on a document become text for the address form: where words
 * part, which letters stay large, and what an absent value turns into.
 */
import {capitalizeFirstLettersInSentence, formatAddressForAddressInput} from './extractedData'

// A hyphen before a letter parts two words, and the full stop of "ST." is dropped. The letter
// after an apostrophe is raised in O'Brien but not in John's, where it is the last one.
test.each([
  ['HÉLÈNE TREMBLAY-ROY', 'Hélène Tremblay Roy'],
  ["SEÁN O'BRIEN", "Seán O'Brien"],
  ["ST. JOHN'S", "St John's"],
  ['', ''],
  [undefined, ''],
  [null, ''],
])('%s is written as %s', (printed, written) => {
  expect(capitalizeFirstLettersInSentence(printed)).toBe(written)
})

// In 4-1200 a digit follows the hyphen, so the number stays whole; 12A keeps its capital while 1st
// doesn't get one.
test.each([
  ['12 MAIN ST,APT 4', '12 Main St Apt 4'],
  ['4-1200 RUE DE L’ÉGLISE', '4-1200 Rue De L’Église'],
  ['12A 1ST AVE, ', '12A 1st Ave'],
])('the street %s becomes %s', (addressLine1, primaryAddress) => {
  expect(formatAddressForAddressInput({addressLine1}).primaryAddress).toBe(primaryAddress)
})

test.each([
  ['no address', null],
  ['an address without a word', {addressLine1: null, addressLine2: null, city: null, postalCode: null}],
])('a document with %s leaves it to its owner', (_, address) => {
  expect(formatAddressForAddressInput(address)).toMatchObject({primaryAddress: '', city: ''})
})

test('a postal code loses its blanks, and the unit and the province stay as they are', () => {
  expect(
    formatAddressForAddressInput({
      addressLine2: 'APT 5',
      city: 'TROIS-RIVIÈRES',
      country: 'CANADA',
      postalCode: 'H2X 1X2',
      stateProvince: 'QC',
    }),
  ).toEqual({
    primaryAddress: '',
    secondaryAddress: 'APT 5',
    city: 'Trois Rivières',
    country: 'Canada',
    postalCode: 'H2X1X2',
    provinceState: 'QC',
  })
})
