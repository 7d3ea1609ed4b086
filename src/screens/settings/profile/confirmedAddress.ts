import {normalisePostalCode} from '@/components/validations/AddressValidation'
import {formatDate} from '@/core/format/dates'
import type {Address} from '@/store/addresses/types'

/** What the back end takes as the new mailing address; it dates the record itself. */
export const confirmedAddress = ({
  confirmedAt: _confirmedAt,
  updatedAt: _updatedAt,
  createdAt: _createdAt,
  active: _active,
  fromVQL: _fromVQL,
  ...address
}: Partial<Address>): Partial<Address> => ({
  ...address,
  postalCode: normalisePostalCode(address.postalCode ?? ''),
  mailing: true,
  confirmedAt: formatDate(new Date(), 'ddd MMM DD YYYY'),
})
