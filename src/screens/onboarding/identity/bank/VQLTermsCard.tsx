/*
 * Submits the bank flow's answers by giving CardTerms the declaration and the action that sends
 * it.
 */
import {onboardParentVQL} from '@/store/parent/actions'
import type {ParentOnboardingRequest} from '@/store/parent/types'
import {CardTerms} from '../questions/CardTerms'
import type {BankStepProps} from './types'

export const VQLTermsCard = ({formData, goToNextPage}: BankStepProps) => {
  // The cast removes Partial without a check, so earlier steps must have filled these fields.
  const {address, taxation, occupation, mailingAddress} = formData as ParentOnboardingRequest
  return (
    <CardTerms
      onboard={onboardParentVQL}
      declaration={{address, taxation, occupation, mailingAddress}}
      goToNextPage={goToNextPage}
    />
  )
}
