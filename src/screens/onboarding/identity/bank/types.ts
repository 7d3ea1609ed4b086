/*
 * Gives the bank steps a partly filled onboarding request and the shared KYC data.
 */
import type {StepProps} from '@/components/form-flow/StepFlow'
import type {ParentOnboardingRequest, UserKYCData} from '@/store/parent/types'

interface Shared {
  userKYCData: UserKYCData
}

export type BankStepProps = StepProps<Partial<ParentOnboardingRequest>, Shared>
