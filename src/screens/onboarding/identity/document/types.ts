import type {Step, StepProps} from '@/components/form-flow/StepFlow'
import type {ExtractedData, ParentOnboardingRequest} from '@/store/parent/types'

/** Pictures, documents and tax details stand here, in the memory of the screen, and nowhere else. */
export interface IDVFormData extends Partial<ParentOnboardingRequest> {
  consent?: true
  /** The side that was captured last. */
  documentType?: string
  /** The driver's licence, or the passport's page with the photograph. */
  frontImage?: string
  /** What the code on the back of a driver's licence says. */
  barcode?: string
  selfieImage?: string
  extractedData?: ExtractedData
}

interface Shared {
  /** The document that the parent has chosen, by the type of its front; empty before that. */
  verificationPath: string
  setVerificationPath: (documentType: string) => void
}

export type DocumentStepProps = StepProps<IDVFormData, Shared>
export type DocumentStep = Step<IDVFormData, Shared>
