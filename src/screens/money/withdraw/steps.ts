import type {StepProps} from '@/components/form-flow/StepFlow'

export type WithdrawStep = StepProps<{withdrawalAmount: string}>
