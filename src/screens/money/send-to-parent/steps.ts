/*
 * Types the props that the send-to-parent steps share.
 */
import type {StepProps} from '@/components/form-flow/StepFlow'

export type ToParentStep = StepProps<{amount: string}, {childBalance: number}>
