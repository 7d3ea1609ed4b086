/*
 * Asks for the addresses, starting from those in the form data, and stores the confirmed ones
 * before moving on.
 */
import {AddressQuestions} from '../questions/AddressQuestions'
import type {DocumentStepProps} from './types'

export const AddressInputCard = ({formData, addToFormData, goToNextPage}: DocumentStepProps) => (
  <AddressQuestions
    address={formData.address}
    mailingAddress={formData.mailingAddress}
    onConfirm={(confirmed) => {
      addToFormData(confirmed)
      goToNextPage()
    }}
  />
)
