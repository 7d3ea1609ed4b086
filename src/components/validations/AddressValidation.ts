import {boolean, object, string} from 'yup'
import {geti18nClient} from '@/core/texts/i18nClient'

/** "k1a0b1" is "K1A 0B1". */
export const normalisePostalCode = (typed: string) => {
  const code = typed.toUpperCase().replace(/\s/g, '')
  return code.length < 3 ? code : `${code.slice(0, 3)} ${code.slice(3)}`
}

const FIRST = '[ABCEGHJ-NPRSTVXY]'
const LATER = '[ABCEGHJ-NPRSTV-Z]'
const POSTAL_CODE = new RegExp(`^${FIRST}\\d${LATER} ?\\d${LATER}\\d$`)

/** A Canadian address; a cast through it gives the postal code as it is written. */
export const AddressValidation = () => {
  const t = geti18nClient() ?? ((key: string) => key)
  return object({
    primaryAddress: string().trim().required(t('addressForm:streetNameRequired')),
    city: string().trim().required(t('addressForm:cityRequired')),
    provinceState: string().required(t('addressForm:provinceRequired')),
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
      otherwise: () => object().notRequired(),
    }),
  })
