import type {StepProps} from '@/components/form-flow/StepFlow'

/** What a new parent has typed so far. It lives as long as the flow, and nowhere else. */
export interface ParentSignUpData {
  firstname: string
  lastname: string
  nickname?: string
  email: string
  password: string
  marketingPerference: boolean
  termsAndCondition: boolean
}

export type SignUpStepProps = StepProps<Partial<ParentSignUpData>>
