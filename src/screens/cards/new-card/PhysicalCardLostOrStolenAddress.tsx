/*
 * Orders a replacement for the missing card. The hook is called inside the JSX, but
 * unconditionally on each render, as hooks require.
 */
import {CardReplacementEnum} from '@/store/physicalCards/types'
import {useMissingCardId} from '../missing-card/useMissingCardId'
import {PhysicalCardOrderReview} from './PhysicalCardOrderReview'
import type {NewCardStep} from './types'

export const PhysicalCardLostOrStolenAddress = (step: NewCardStep) => (
  <PhysicalCardOrderReview
    memberId={step.memberId}
    physicalCardId={useMissingCardId(step)}
    replacementReason={CardReplacementEnum.LOST_STOLEN}
    confirmation="PhysicalCardLostOrStolenConfirmation"
  />
)
