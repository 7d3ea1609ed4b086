import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Question} from '../questions/Question'
import type {BankStepProps} from './types'

export const TaxInformationIntroCard = ({goToNextPage}: BankStepProps) => (
  <Question
    image="taxation"
    title="Tax Information"
    description="We are required by law to collect this information."
  >
    <ZuntoButton label="Next" onPress={goToNextPage} />
  </Question>
)
