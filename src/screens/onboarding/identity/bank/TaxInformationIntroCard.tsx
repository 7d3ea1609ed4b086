/*
 * Tells the parent that tax information has to be collected by law. It adds nothing to the form
 * data; the button just moves on.
 */
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {QuestionCard} from '../questions/QuestionCard'
import type {BankStepProps} from './types'

export const TaxInformationIntroCard = ({goToNextPage}: BankStepProps) => (
  <QuestionCard
    image="taxation"
    title="Tax Information"
    description="We are required by law to collect this information."
  >
    <ZuntoButton label="Next" onPress={goToNextPage} />
  </QuestionCard>
)
