import type {Address} from '@/store/addresses/types'
import type {ExtractedAddress} from '@/store/parent/types'

/** A number such as 4-1200 is one word; whatever else stands between two words parts them. */
const WORD = /[a-z\d\u00c0-\u036f'’]+(?:[-/](?=\d)[a-z\d\u00c0-\u036f'’]+)*/g
/** O'Brien and 12A, but John's and 1st. */
const CAPITAL = /^.|['’].(?=.)|\d[a-z](?![a-z])/g

/** Documents are printed in capitals: "HÉLÈNE TREMBLAY-ROY" is "Hélène Tremblay Roy". */
export const capitalizeFirstLettersInSentence = (text?: string | null) =>
  ((text ?? '').toLowerCase().match(WORD) ?? [])
    .map((word) => word.replace(CAPITAL, (letter) => letter.toUpperCase()))
    .join(' ')

/** The address of a document as a parent would write it. */
export const formatAddressForAddressInput = (address?: ExtractedAddress | null): Partial<Address> => ({
  primaryAddress: capitalizeFirstLettersInSentence(address?.addressLine1),
  secondaryAddress: address?.addressLine2 ?? undefined,
  city: capitalizeFirstLettersInSentence(address?.city),
  country: capitalizeFirstLettersInSentence(address?.country),
  postalCode: address?.postalCode?.replace(/\s/g, ''),
  provinceState: address?.stateProvince ?? undefined,
})
