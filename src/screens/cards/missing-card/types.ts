import type {StepProps} from '@/components/form-flow/StepFlow'

/** What the pages about a missing card tell each other. */
export interface MissingCardData {
  /** The card that was locked on the way, for it is the one that is missing. */
  lockedCardId?: string
}

export type MissingCardStep<Shared extends object = object> = StepProps<
  MissingCardData,
  Shared & {memberId: string}
>
