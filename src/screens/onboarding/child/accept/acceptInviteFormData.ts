import type {StepProps} from '@/components/form-flow/StepFlow'

/** What the pages gather. */
export interface AcceptInviteFormData {
  dob: Date
  email: string
  memberId: string
  password: string
  passwordconfirm: string
  acceptedAppTermsAndConditions: true
  acceptedVqlTermsAndConditions: true
}

/** What the invitation says. */
export interface Invitation {
  memberId: string
  email: string
  /** "YYYY-MM-DD"; known when the child came with the code. */
  childDateOfBirth?: string
}

export type AcceptStepProps = StepProps<AcceptInviteFormData, Invitation>
