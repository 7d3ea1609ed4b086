/*
 * Submits the document flow's answers through onboardParentIdv, together with the idvId that ties
 * them to the identity check.
 */
import {useAppSelector} from '@/store/hooks'
import {selectUsersLatestIDVData} from '@/store/members/selectors'
import {onboardParentIdv} from '@/store/parent/actions'
import type {ParentOnboardingRequest} from '@/store/parent/types'
import {CardTerms} from '../questions/CardTerms'
import type {DocumentStepProps} from './types'

export const IDVVQLTermsCard = ({formData, goToNextPage}: DocumentStepProps) => {
  // The stored record's idvId goes first; the one in the form data is used when there is no
  // record.
  const record = useAppSelector(selectUsersLatestIDVData)
  const {address, mailingAddress, occupation, taxation} = formData as ParentOnboardingRequest
  return (
    <CardTerms
      onboard={onboardParentIdv}
      declaration={{idvId: record?.idvId ?? formData.idvId, address, mailingAddress, occupation, taxation}}
      goToNextPage={goToNextPage}
    />
  )
}
