/*
 * Orders a replacement for a damaged card, choosing the card itself as no earlier page names it.
 */
import {CardStatusEnum} from '@/store/cards/types'
import {CardReplacementEnum} from '@/store/physicalCards/types'
import {useFirstCardId} from '../missing-card/useMissingCardId'
import {PhysicalCardOrderReview} from './PhysicalCardOrderReview'
import type {NewCardStep} from './types'

export const PhysicalCardDamageAddress = ({memberId}: NewCardStep) => {
  const activeCardId = useFirstCardId(memberId, CardStatusEnum.ACTIVE)
  // Used when no card is active. The hook gives '' rather than undefined for none, hence || below:
  // '' and 'p2' give 'p2'.
  const firstCardId = useFirstCardId(memberId)
  return (
    <PhysicalCardOrderReview
      memberId={memberId}
      physicalCardId={activeCardId || firstCardId}
      replacementReason={CardReplacementEnum.DAMAGED}
      confirmation="PhysicalCardDamageConfirmation"
    />
  )
}
