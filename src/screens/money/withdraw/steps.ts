import type {StepProps} from '@/components/form-flow/StepFlow'

export interface Withdrawal {
  withdrawalAmount: string
  /** "Confirm Withdrawal" has been pressed since. */
  isConfirmed: boolean
}

export type WithdrawStep = StepProps<Withdrawal>
