import {CardStatusEnum, type CardStatus} from '@/store/cards/types'
import {getMembers} from '@/store/members/actions'
import {isCurrentUserParent} from '@/store/members/selectors'
import {requestNewPhysicalCard} from '@/store/physicalCards/actions'
import {selectPhysicalCardsByMemberId} from '@/store/physicalCards/selectors'
import {PhysicalCardStatusUpdate} from '@/store/physicalCards/types'
import type {Outcome} from '@/store/requests/serverAction'
import type {AppThunk} from '@/store/types'
import {getRequestId} from '../getRequestId'

/**
 * Reports the active physical card as lost or stolen, which locks it, and gives its id. Nobody may be told that a
 * missing card is locked because it was so before somebody else unlocked or replaced it: the family is fetched first.
 */
export const lockMissingCard =
  (memberId: string): AppThunk<Promise<Outcome<string | undefined>>> =>
  async (dispatch, getState) => {
    const family = await dispatch(getMembers())
    const cards = selectPhysicalCardsByMemberId(getState(), memberId) ?? []
    const find = (status: CardStatus) =>
      cards.find((card) => card.physicalCardStatus === status)?.physicalCardId
    const physicalCardId = find(CardStatusEnum.ACTIVE)
    // A parent also reports a card that never arrived.
    const needsNoLock = !!find(CardStatusEnum.FROZEN) || isCurrentUserParent(getState())
    if (family.ok && !physicalCardId && needsNoLock) return {ok: true, value: undefined}

    const {LOST_STOLEN} = PhysicalCardStatusUpdate
    const report = {physicalCardId: physicalCardId ?? '', replacementReason: LOST_STOLEN, reissue: false}
    const outcome = await dispatch(requestNewPhysicalCard(memberId, report, getRequestId(memberId)))
    return outcome.ok ? {ok: true, value: physicalCardId} : outcome
  }
