/*
 * Builds the yup schemas for one address and for a primary address with an optional mailing
 * address. A cast runs the transforms before the rules, so the postal code is tested in its
 * normalised form and an unlisted province counts as missing.
 */
import {boolean, object, string} from 'yup'
import {geti18nClient} from '@/core/texts/i18nClient'
import {CANADIAN_PROVINCE_OPTIONS} from '../address-form/provinces'

/** "k1a0b1" is "K1A 0B1". */
export const normalisePostalCode = (typed: string) => {
  const code = typed.toUpperCase().replace(/\s/g, '')
  // The space goes in from the third character on: "m4b1b3" becomes "M4B 1B3", while "m4" only
  // becomes "M4".
  return code.length < 3 ? code : `${code.slice(0, 3)} ${code.slice(3)}`
}

const FIRST = '[ABCEGHJ-NPRSTVXY]'
/**
 * W and Z may stand here, though they can't begin a code.
 */
const LATER = '[ABCEGHJ-NPRSTV-Z]'
const POSTAL_CODE = new RegExp(`^${FIRST}\\d${LATER} ?\\d${LATER}\\d$`)

const isProvince = (code: unknown) => CANADIAN_PROVINCE_OPTIONS.some(({value}) => value === code)

/** A Canadian address; a cast through it gives the postal code as it is written. */
export const AddressValidation = () => {
  // Without an i18n client the messages are the text keys themselves. The lookup runs at each
  // call, so a schema keeps the texts of the moment it was built.
  const t = geti18nClient() ?? ((key: string) => key)
  return object({
    primaryAddress: string().trim().required(t('addressForm:streetNameRequired')),
    city: string().trim().required(t('addressForm:cityRequired')),
    // What the list of provinces doesn't show is missing: the field stands empty.
    provinceState: string()
      .transform((code: unknown) => (isProvince(code) ? code : undefined))
      .required(t('addressForm:provinceRequired')),
    postalCode: string()
      .transform((value: unknown) => (typeof value === 'string' ? normalisePostalCode(value) : value))
      .required(t('addressForm:postalCodeRequired'))
      .matches(POSTAL_CODE, {message: t('addressForm:postalCodeInvalid'), excludeEmptyString: true}),
  }).required()
}

export const PrimaryAndMailingAddressValidation = () =>
  object({
    mailingAddressSelected: boolean(),
    address: AddressValidation(),
    mailingAddress: object().when('mailingAddressSelected', {
      is: true,
      then: () => AddressValidation(),
      // Unless the box is ticked, an incomplete mailing address doesn't block the form.
      otherwise: () => object().notRequired(),
    }),
  })
