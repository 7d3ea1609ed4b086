/*
 * Orders, activates, locks, reports and replaces the plastic cards of a family's children on the
 * server. Each exported thunk runs its work under `track`, and each change goes through
 * `changeInFamily` with a `send` that makes the request and a `find` that recognises in the state
 * a change that is already there. An order and a report also give a `read`, whose result `find`
 * compares with a later state. What comes out reaches the slice through the success actions.
 */
import {batch} from '../batch'
import {CardStatusEnum, isLocked, type CardStatus} from '../cards/types'
import {apiClient} from '../http/client'
import {path} from '@/core/format/path'
import {bodyOf} from '../http/RequestFailure'
import {requireList, requireRecord} from '../http/shape'
import {getMembers} from '../members/actions'
import {changeInFamily} from '../members/changeInFamily'
import {setPhysicalCardId} from '../members/childSetters'
import {getMemberById, isCurrentUserParent} from '../members/selectors'
import {mapById} from '../normalise'
import {nobodyToAsk, type Customer} from '../orders/changeOnce'
import {Refusal} from '../orders/fate'
import {keptOrders} from '../orders/keptOrders'
import {asPayload, freshId, track, untracked, type Outcome} from '../requests/serverAction'
import {ErrorModalTypeEnum} from '../requests/types'
import type {AppThunk, RootState} from '../types'
import {physicalCardSchema} from './schema'
import {selectPhysicalCardsByMemberId} from './selectors'
import type {CardActivationError, PhysicalCard, PhysicalCardsMap, PhysicalCardStatusUpdate} from './types'

const {GENERIC_ERROR_MODAL, LOCK_CARD_ERROR_MODAL} = ErrorModalTypeEnum

const toMap = (answer: unknown) => mapById<PhysicalCard>(requireList(answer), physicalCardSchema)

type Answered = PhysicalCard & {user?: unknown; card?: unknown}
/**
 * The nested `user` and `card` are taken off, so that the slice gets flat cards. The id is
 * required because `asMap` uses it as the key.
 */
const toCard = (answer: unknown): PhysicalCard => {
  const {user: _user, card: _card, ...physicalCard} = requireRecord<Answered>(answer, 'physicalCardId')
  return physicalCard
}
const asMap = (card: PhysicalCard): PhysicalCardsMap => ({[card.physicalCardId]: card})

/**
 * Empty for an unknown member, too; measured against an empty list, `findNewCard` takes the first
 * card it meets as new.
 */
const cardIdsOf = (state: RootState, memberId: string) => getMemberById(state, memberId)?.physicalCards ?? []

/** A card that the child has been given since: none may be ordered twice because an answer was lost. */
const findNewCard = (state: RootState, memberId: string, known: string[]) =>
  selectPhysicalCardsByMemberId(state, memberId)?.find(({physicalCardId}) => !known.includes(physicalCardId))

export const orderPhysicalCard =
  (
    {
      childId,
      addressIdShipTo,
      customer = nobodyToAsk,
    }: {childId: string; addressIdShipTo?: string; customer?: Customer},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<PhysicalCard>>> =>
  (dispatch) => {
    const type = 'PHYSICAL_CARDS/ORDER_PHYSICAL_CARD'
    return track(
      dispatch,
      {type, requestId, memberId: childId, modal: GENERIC_ERROR_MODAL},
      async () => {
        // `read` gives the ids held beforehand and `find` looks for one that isn't among them:
        // with `['p1']` known and p1 and p2 held later, p2 is the ordered card.
        const order = {
          name: `order card ${childId}`,
          read: (state: RootState) => cardIdsOf(state, childId),
          find: (later: RootState, known: string[]) => findNewCard(later, childId, known),
          customer,
          doubts: keptOrders,
        }
        const send = async () =>
          toCard((await apiClient.post('/cards/physical-card', {childId, addressIdShipTo})).data)
        const card = await dispatch(changeInFamily(order, send))
        // The member's list of ids and the card itself change together, as
        // `selectPhysicalCardsByMemberId` leaves out an id that has no card in the slice. The
        // success action is dispatched by hand here, and the last argument of `track` gives false
        // in place of its fields.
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
          toCard((await apiClient.post(path`cards/${cardId}/activate`, {pinCode})).data)
        // A wrong code has surely activated nothing, and the family doesn't tell how many there were.
        const mayLook = (failure: unknown) => !(Object(bodyOf(failure)) as Partial<CardActivationError>).meta
        // `mayLook` is false when the failure's body has a `meta`, as in `{meta:
        // {activationAttempts: 3}}`. `Object` turns a missing body into an empty one, so a failure
        // without a body may be looked into.
        return dispatch(changeInFamily({name: `activate ${cardId}`, find, mayLook}, send))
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
      {
        type: 'PHYSICAL_CARDS/UPDATE_CARD_STATUS',
        requestId,
        memberId,
        modal: LOCK_CARD_ERROR_MODAL,
      },
      () => {
        // Each reason but DEFAULT_UNLOCK ends in a locked card, so DEFAULT_LOCK and LOST_STOLEN
        // both count as done once the card is FROZEN.
        const wanted = replacementReason === 'DEFAULT_UNLOCK' ? 'ACTIVE' : 'FROZEN'
        const find = ({physicalCards}: RootState) =>
          physicalCards[physicalCardId]?.physicalCardStatus === wanted ? wanted : undefined
        const send = async () => {
          const address = path`cards/physical-card/${physicalCardId}/status`
          const {data} = await apiClient.patch(address, {replacementReason})
          return requireRecord<{accountStatus: CardStatus}>(data, 'accountStatus').accountStatus
        }
        // The reason is part of the name, so that a lock and an unlock of the same card are two
        // different orders.
        const name = `${replacementReason} ${physicalCardId}`
        return dispatch(changeInFamily<CardStatus>({name, find}, send))
      },
      (accountStatus) => ({payload: {accountStatus, physicalCardId}}),
    )

interface CardReport {
  physicalCardId: string
  replacementReason: PhysicalCardStatusUpdate
  /** Without it the card is only locked and the report kept. */
  reissue: boolean
  /**
   * Used with `reissue` alone; `sendReport` leaves it out of a plain report.
   */
  customer?: Customer
}

/** Gives all physical cards that the child holds then. */
const sendReport =
  (
    memberId: string,
    {physicalCardId, replacementReason, reissue, customer = nobodyToAsk}: CardReport,
  ): AppThunk<Promise<PhysicalCardsMap>> =>
  (dispatch) => {
    const address = path`cards/physical-card/${physicalCardId}/status`
    const send = async () => toMap((await apiClient.patch(address, {replacementReason, reissue})).data)
    const countReports = ({physicalCards}: RootState) =>
      physicalCards[physicalCardId]?.physicalCardReplacements?.length ?? 0
    // Both are noted, as `find` needs the ids for a replacement and the number of reports for a
    // plain report.
    const read = (state: RootState) => ({cards: cardIdsOf(state, memberId), reports: countReports(state)})
    // A replacement is done once a card with a new id is there. A plain report adds no card, so it
    // is done when the count has grown, say from 1 to 2; a report with the same reason may have
    // been there before, so the reason alone wouldn't tell.
    const find = (later: RootState, known: ReturnType<typeof read>) => {
      const isDone = reissue
        ? !!findNewCard(later, memberId, known.cards)
        : countReports(later) > known.reports
      const cards = selectPhysicalCardsByMemberId(later, memberId) ?? []
      return isDone ? Object.fromEntries(cards.map((card) => [card.physicalCardId, card])) : undefined
    }
    const name = `${reissue ? 'replace' : 'report'} ${physicalCardId} ${replacementReason}`
    const order = {name, read, find, customer: reissue ? customer : undefined, doubts: keptOrders}
    return dispatch(changeInFamily(order, send))
  }

export const requestNewPhysicalCard =
  (
    memberId: string,
    report: CardReport,
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<PhysicalCardsMap>>> =>
  (dispatch) => {
    const modal = report.reissue ? GENERIC_ERROR_MODAL : LOCK_CARD_ERROR_MODAL
    return track(
      dispatch,
      {type: 'PHYSICAL_CARDS/REQUEST_NEW_PHYSICAL_CARD', requestId, memberId, modal},
      () => dispatch(sendReport(memberId, report)),
      (physicalCards) => ({memberId, payload: physicalCards}),
    )
  }

const isActive = ({physicalCardStatus}: PhysicalCard) => physicalCardStatus === CardStatusEnum.ACTIVE

/**
 * Reports the child's physical card as lost or stolen, which locks it, and gives its id, if there is one. The card that
 * is known here is locked without a delay; the family, which is read beside it, tells of another that the child has now.
 */
export const reportMissingCard =
  (
    memberId: string,
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<{physicalCardId?: string; physicalCards: PhysicalCardsMap}>>> =>
  (dispatch, getState) => {
    const type = 'PHYSICAL_CARDS/REQUEST_NEW_PHYSICAL_CARD'
    // Reads the state anew at each call, because the family that is being loaded may change the
    // cards in between.
    const cardsNow = () => selectPhysicalCardsByMemberId(getState(), memberId) ?? []
    const report = async ({physicalCardId}: PhysicalCard) => {
      const loss = {physicalCardId, replacementReason: 'LOST_STOLEN', reissue: false} as const
      return {physicalCardId, physicalCards: await dispatch(sendReport(memberId, loss))}
    }
    return track(
      dispatch,
      {type, requestId, memberId, modal: LOCK_CARD_ERROR_MODAL},
      async () => {
        // Started but not awaited, so that the lock below doesn't wait for it.
        const family = dispatch(getMembers())
        // One that is locked may be so for another reason, of which alone the parent would read, or no longer.
        const known = cardsNow().find(isActive) ?? cardsNow().find(isLocked)
        // `untracked` gives an outcome instead of throwing, so after a failure here the family can
        // still tell of another card. `first` stays undefined when no card is active or locked.
        const first = known && (await untracked(report(known)))
        if (!first?.ok) await family
        // The answer to a report lists the child's cards, so a success needs no wait for the
        // family.
        const held = first?.ok ? Object.values(first.value.physicalCards) : cardsNow()
        const isKnown = ({physicalCardId}: PhysicalCard) => physicalCardId === known?.physicalCardId
        // With p1 reported and p2 ACTIVE beside it, p2 is reported as well, and its result becomes
        // that of the whole.
        const other = held.find((card) => isActive(card) && !isKnown(card))
        if (other) return report(other)
        if (first?.ok) return first.value
        if (first && held.some(isKnown)) throw first.failure

        // Settled by now, since each way here has passed the `await` above: either no card was
        // known, or its report failed and the card is no longer the child's.
        const read = await family
        if (!read.ok) throw read.failure
        // A parent also reports a card that never arrived.
        if (isCurrentUserParent(getState())) return {physicalCards: {}}
        throw new Refusal('There is no card to lock')
      },
      ({physicalCards}) => ({memberId, payload: physicalCards}),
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
        // The body spells the key `missingdate`, unlike the address and the reports that come
        // back.
        const send = async () => toMap((await apiClient.patch(address, {missingdate: missingDate})).data)
        // Done once a report on the card bears the very same date text. The result is a map of
        // this one card, which the slice merges.
        const find = ({physicalCards}: RootState) => {
          const card = physicalCards[physicalCardId]
          const isKnown = card?.physicalCardReplacements?.some((report) => report.missingDate === missingDate)
          return isKnown ? {[physicalCardId]: card} : undefined
        }
        return dispatch(changeInFamily({name: `missing ${physicalCardId} ${missingDate}`, find}, send))
      },
      asPayload,
    )
