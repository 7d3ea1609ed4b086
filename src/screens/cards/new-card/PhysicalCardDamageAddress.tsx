import {CardStatusEnum} from '@/store/cards/types'
import {CardReplacementEnum} from '@/store/physicalCards/types'
import {useFirstCardId} from '../missing-card/useMissingCardId'
import {PhysicalCardOrderReview} from './PhysicalCardOrderReview'
import type {NewCardStep} from './types'

export const PhysicalCardDamageAddress = ({memberId}: NewCardStep) => {
  const activeCardId = useFirstCardId(memberId, CardStatusEnum.ACTIVE)
  const frozenCardId = useFirstCardId(memberId, CardStatusEnum.FROZEN)
  return (
    <PhysicalCardOrderReview
      memberId={memberId}
      physicalCardId={activeCardId || frozenCardId}
      replacementReason={CardReplacementEnum.DAMAGED}
      confirmation="PhysicalCardDamageConfirmation"
    />
  )
}
