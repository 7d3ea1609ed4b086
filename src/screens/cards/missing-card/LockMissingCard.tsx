import {RequestButton} from '@/components/RequestButton'
import {CardStatusEnum, isLocked} from '@/store/cards/types'
import {getMembers} from '@/store/members/actions'
import {isCurrentUserParent} from '@/store/members/selectors'
import {requestNewPhysicalCard} from '@/store/physicalCards/actions'
import {isReportedLost, selectPhysicalCardsByMemberId} from '@/store/physicalCards/selectors'
import {PhysicalCardStatusUpdate} from '@/store/physicalCards/types'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import type {AppThunk} from '@/store/types'
import {getRequestId} from '../getRequestId'
import {StepCard} from '../StepCard'
import type {MissingCardStep} from './types'

/**
 * Reports the physical card as lost or stolen, which locks it, and gives its id. Nobody may be told that a missing card
 * is locked because it was so before somebody else unlocked or replaced it: the family is fetched first.
 */
const lockMissingCard =
  (memberId: string): AppThunk<Promise<Outcome<string | undefined>>> =>
  async (dispatch, getState) => {
    const family = await dispatch(getMembers())
    const cards = selectPhysicalCardsByMemberId(getState(), memberId) ?? []
    const isActive = ({physicalCardStatus}: (typeof cards)[number]) =>
      physicalCardStatus === CardStatusEnum.ACTIVE
    // One that is locked already may be so for another reason, of which alone the parent would read.
    const card = cards.find(isActive) ?? cards.find(isLocked)
    const physicalCardId = card?.physicalCardId
    // A parent also reports a card that never arrived.
    const isKnown = card ? isLocked(card) && isReportedLost(card) : isCurrentUserParent(getState())
    if (family.ok && isKnown) return {ok: true, value: physicalCardId}

    const {LOST_STOLEN} = PhysicalCardStatusUpdate
    const report = {physicalCardId: physicalCardId ?? '', replacementReason: LOST_STOLEN, reissue: false}
    const outcome = await dispatch(requestNewPhysicalCard(memberId, report, getRequestId(memberId)))
    return outcome.ok ? {ok: true, value: physicalCardId} : outcome
  }

interface LockMissingCardProps extends MissingCardStep {
  title: string
  paragraphs: readonly string[]
  cta: string
}

/** Reports the active physical card as lost or stolen, which locks it. */
export const LockMissingCard = ({
  memberId,
  addToFormData,
  goToNextPage,
  cta,
  ...card
}: LockMissingCardProps) => {
  const request = useServerAction(lockMissingCard)

  const lock = async () => {
    const outcome = await request.run(memberId)
    if (outcome.ok && outcome.value) addToFormData({lockedCardId: outcome.value})
  }

  return (
    <StepCard svg="PadlockLocked" title={card.title} paragraphs={card.paragraphs}>
      <RequestButton label={cta} request={request} onPress={() => void lock()} onDone={goToNextPage} />
    </StepCard>
  )
}
