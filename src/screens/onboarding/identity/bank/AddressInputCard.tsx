/*
 * Puts the addresses already known into the shared address questions and stores the confirmed
 * ones, with normalised postal codes, for the next steps.
 */
import {normalisePostalCode} from '@/components/validations/AddressValidation'
import type {Address} from '@/store/addresses/types'
import {AddressQuestions} from '../questions/AddressQuestions'
import type {BankStepProps} from './types'

/**
 * An address without a postal code comes back with that key left out and the rest as it was.
 */
const normalise = ({postalCode, ...address}: Partial<Address>): Partial<Address> =>
  postalCode ? {...address, postalCode: normalisePostalCode(postalCode)} : address

/**
 * A mailing address counts as separate only if it has an id that differs from the address's own:
 * ids 'a' and 'a' give false, 'a' and 'b' give true.
 */
export const AddressInputCard = ({
  userKYCData: {address, mailingAddress},
  addToFormData,
  goToNextPage,
}: BankStepProps) => (
  <AddressQuestions
    address={address ?? undefined}
    mailingAddress={mailingAddress ?? undefined}
    hasMailingAddress={!!mailingAddress?.addressId && mailingAddress.addressId !== address?.addressId}
    onConfirm={(confirmed) => {
      addToFormData({
        address: normalise(confirmed.address),
        mailingAddress: normalise(confirmed.mailingAddress),
      })
      goToNextPage()
    }}
  />
)
