/*
 * Sends a status change for a card through one of two store actions, chosen by the card's type as
 * the store knows it. Callers give the id and don't need to know which action applies; both return
 * the same kind of outcome.
 */
import {updateCardStatus} from '@/store/cards/actions'
import {AccountStatusEnum, CardTypeEnum, type CardStatus} from '@/store/cards/types'
import {changePhysicalCardStatus} from '@/store/physicalCards/actions'
import {selectCardById} from '@/store/physicalCards/selectors'
import {PhysicalCardStatusUpdate} from '@/store/physicalCards/types'
import type {Outcome} from '@/store/requests/serverAction'
import type {AppThunk} from '@/store/types'
import {lookOf} from './statusLooks'

interface Toggled {
  /**
   * For a physical card this is also the physicalCardId of the request.
   */
  cardId: string
  cardHolderId: string
  status: CardStatus
}

/** Locks a card that is active and unlocks any other. The request goes by the card's own id. */
export const toggleCardLock =
  ({cardId, cardHolderId, status}: Toggled): AppThunk<Promise<Outcome<CardStatus>>> =>
  (dispatch, getState) => {
    const isActive = lookOf(status).account === AccountStatusEnum.ACTIVE
    // The type is looked up at the time of the call. An id the store doesn't know gives undefined,
    // which isn't PHYSICAL, so it goes the way of the other cards below.
    if (selectCardById(getState(), cardId)?.type === CardTypeEnum.PHYSICAL) {
      const {DEFAULT_LOCK, DEFAULT_UNLOCK} = PhysicalCardStatusUpdate
      const change = {physicalCardId: cardId, replacementReason: isActive ? DEFAULT_LOCK : DEFAULT_UNLOCK}
      return dispatch(changePhysicalCardStatus(cardHolderId, change, cardId))
    }
    const wanted = isActive ? AccountStatusEnum.DEACTIVATE : AccountStatusEnum.ACTIVE
    return dispatch(updateCardStatus(cardHolderId, {cardId, status: wanted}, cardId))
  }
