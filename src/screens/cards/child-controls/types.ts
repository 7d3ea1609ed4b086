/*
 * Types for the child's reporting steps: the props of a missing-card step, with ControlsShared as
 * the part they share.
 */
import type {MissingCardStep} from '../missing-card/types'

export type CardControlsType = 'REPORT_LOST_OR_STOLEN' | 'REPORT_UNAUTHORIZED_TRANSACTIONS'

export interface ControlsShared {
  /** The child. */
  memberId: string
  setCardControlsType: (type: CardControlsType) => void
}

export type ControlsStep = MissingCardStep<ControlsShared>
