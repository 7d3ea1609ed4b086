import {RequestButton} from '@/components/RequestButton'
import {CardStatusEnum} from '@/store/cards/types'
import {requestNewPhysicalCard} from '@/store/physicalCards/actions'
import {PhysicalCardStatusUpdate} from '@/store/physicalCards/types'
import {useServerAction} from '@/store/requests/useServerAction'
import {getRequestId} from '../getRequestId'
import {StepCard} from '../StepCard'
import type {MissingCardStep} from './types'
import {useFirstCardId} from './useMissingCardId'

interface LockMissingCardProps extends MissingCardStep {
  title: string
  paragraphs: readonly string[]
  cta: string
  /** Goes on when there is no active card to lock. */
  canSkip?: boolean
}

/** Reports the active physical card as lost or stolen, which locks it. */
export const LockMissingCard = ({
  memberId,
  addToFormData,
  goToNextPage,
  cta,
  canSkip = false,
  ...card
}: LockMissingCardProps) => {
  const request = useServerAction(requestNewPhysicalCard)
  const physicalCardId = useFirstCardId(memberId, CardStatusEnum.ACTIVE)

  const lock = async () => {
    if (!physicalCardId && canSkip) return goToNextPage()
    const report = {physicalCardId, replacementReason: PhysicalCardStatusUpdate.LOST_STOLEN, reissue: false}
    const {ok} = await request.run(memberId, report, getRequestId(memberId))
    if (ok) addToFormData({lockedCardId: physicalCardId})
  }

  return (
    <StepCard svg="PadlockLocked" title={card.title} paragraphs={card.paragraphs}>
      <RequestButton
        label={cta}
        request={request}
        onPress={() => void lock()}
        onDone={goToNextPage}
        holdsFlow
      />
    </StepCard>
  )
}
