import {batch} from '../batch'
import type {CardStatus} from '../cards/types'
import {apiClient} from '../http/client'
import {path} from '../http/path'
import {changeInFamily} from '../members/changeInFamily'
import {setPhysicalCardId} from '../members/childSetters'
import {getMemberById} from '../members/selectors'
import {mapById} from '../normalise'
import {freshId, track, type Outcome} from '../requests/serverAction'
import {ErrorModalTypeEnum} from '../requests/types'
import type {AppThunk, RootState} from '../types'
import {physicalCardSchema} from './schema'
import {selectPhysicalCardsByMemberId} from './selectors'
import type {PhysicalCard, PhysicalCardsMap, PhysicalCardStatusUpdate} from './types'

const {GENERIC_ERROR_MODAL, LOCK_CARD_ERROR_MODAL} = ErrorModalTypeEnum

const toMap = (answer: unknown) => mapById<PhysicalCard>(answer, physicalCardSchema)

type Answered = PhysicalCard & {user?: unknown; card?: unknown}
const withoutNested = ({user: _user, card: _card, ...physicalCard}: Answered): PhysicalCard => physicalCard
const asMap = (card: PhysicalCard): PhysicalCardsMap => ({[card.physicalCardId]: card})

/** Tells whether the child has been given a card since: none may be ordered twice because an answer was lost. */
const watchForNewCard = (state: RootState, memberId: string) => {
  const known = getMemberById(state, memberId)?.physicalCards ?? []
  return (later: RootState) => {
    const cards = selectPhysicalCardsByMemberId(later, memberId) ?? []
    return {cards, added: cards.find(({physicalCardId}) => !known.includes(physicalCardId))}
  }
}

export const orderPhysicalCard =
  (
    {childId, addressIdShipTo}: {childId: string; addressIdShipTo?: string},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<PhysicalCard>>> =>
  (dispatch, getState) => {
    const type = 'PHYSICAL_CARDS/ORDER_PHYSICAL_CARD'
    return track(
      dispatch,
      {type, requestId, memberId: childId, modal: GENERIC_ERROR_MODAL},
      async () => {
        const look = watchForNewCard(getState(), childId)
        const order = {
          subject: `${childId}-order`,
          terms: 'first',
          find: (later: RootState) => look(later).added,
        }
        const send = async () =>
          withoutNested(
            (await apiClient.post<Answered>('/cards/physical-card', {childId, addressIdShipTo})).data,
          )
        const card = await dispatch(changeInFamily(order, send))
        batch(() => {
          dispatch(setPhysicalCardId(childId, card.physicalCardId))
          const payload = {physicalCard: asMap(card), memberId: childId}
          dispatch({type: `${type}_SUCCESS`, requestId, memberId: childId, payload})
        })
        return card
      },
      () => false,
    )
  }

/** A refusal tells how many attempts were made; the slice keeps that on the card. */
export const activateCard =
  (
    {cardId, pinCode}: {cardId: string; pinCode: string},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<PhysicalCard>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'PHYSICAL_CARDS/ACTIVATE_CARD', requestId},
      () => {
        const find = ({physicalCards}: RootState) =>
          physicalCards[cardId]?.physicalCardStatus === 'ACTIVE' ? physicalCards[cardId] : undefined
        const send = async () =>
          withoutNested((await apiClient.post<Answered>(path`cards/${cardId}/activate`, {pinCode})).data)
        return dispatch(changeInFamily({subject: cardId, terms: 'activation', find}, send))
      },
      (card) => ({memberId: card.memberId, payload: {physicalCard: asMap(card)}}),
    )

export const changePhysicalCardStatus =
  (
    memberId: string,
    {
      physicalCardId,
      replacementReason,
    }: {physicalCardId: string; replacementReason: PhysicalCardStatusUpdate},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<CardStatus>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'PHYSICAL_CARDS/UPDATE_CARD_STATUS', requestId, memberId, modal: LOCK_CARD_ERROR_MODAL},
      () => {
        const wanted = replacementReason === 'DEFAULT_UNLOCK' ? 'ACTIVE' : 'FROZEN'
        const find = ({physicalCards}: RootState) =>
          physicalCards[physicalCardId]?.physicalCardStatus === wanted ? wanted : undefined
        const send = async () => {
          const address = path`cards/physical-card/${physicalCardId}/status`
          const {data} = await apiClient.patch<{accountStatus: CardStatus}>(address, {replacementReason})
          return data.accountStatus
        }
        const change = {subject: physicalCardId, terms: replacementReason, find}
        return dispatch(changeInFamily<CardStatus>(change, send))
      },
      (accountStatus) => ({payload: {accountStatus, physicalCardId}}),
    )

/** Without `reissue` the card is only locked and the report kept. */
export const requestNewPhysicalCard =
  (
    memberId: string,
    body: {physicalCardId: string; replacementReason: PhysicalCardStatusUpdate; reissue: boolean},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<PhysicalCardsMap>>> =>
  (dispatch, getState) => {
    const {physicalCardId, replacementReason, reissue} = body
    const modal = reissue ? GENERIC_ERROR_MODAL : LOCK_CARD_ERROR_MODAL
    return track(
      dispatch,
      {type: 'PHYSICAL_CARDS/REQUEST_NEW_PHYSICAL_CARD', requestId, memberId, modal},
      async () => {
        const address = path`cards/physical-card/${physicalCardId}/status`
        const send = async () => toMap((await apiClient.patch(address, {replacementReason, reissue})).data)
        const countReports = ({physicalCards}: RootState) =>
          physicalCards[physicalCardId]?.physicalCardReplacements?.length ?? 0
        const reportsBefore = countReports(getState())
        const look = watchForNewCard(getState(), memberId)
        const find = (later: RootState) => {
          const {added, cards} = look(later)
          const isDone = reissue ? !!added : countReports(later) > reportsBefore
          return isDone ? Object.fromEntries(cards.map((card) => [card.physicalCardId, card])) : undefined
        }
        const order = reissue
          ? {subject: `${memberId}-order`, terms: physicalCardId}
          : {subject: physicalCardId, terms: replacementReason}
        return dispatch(changeInFamily({...order, find}, send))
      },
    )
  }

export const reportLostOrStolenMissingDate =
  (
    {missingDate, physicalCardId}: {missingDate: string; physicalCardId: string},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<PhysicalCardsMap>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'PHYSICAL_CARDS/REPORT_LOST_OR_STOLEN_MISSING_DATE', requestId, modal: GENERIC_ERROR_MODAL},
      async () => {
        const address = path`cards/physical-card/${physicalCardId}/missingDate`
        const send = async () => toMap((await apiClient.patch(address, {missingdate: missingDate})).data)
        const find = ({physicalCards}: RootState) => {
          const card = physicalCards[physicalCardId]
          const isKnown = card?.physicalCardReplacements?.some((report) => report.missingDate === missingDate)
          return isKnown ? {[physicalCardId]: card} : undefined
        }
        return dispatch(changeInFamily({subject: physicalCardId, terms: missingDate, find}, send))
      },
    )
