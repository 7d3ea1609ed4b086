import {createSelector} from 'reselect'
import {addressesState} from '../addresses/selectors'
import type {Address} from '../addresses/types'
import {cardsState, getCardByMemberId} from '../cards/selectors'
import {
  CardStatusEnum,
  CardTypeEnum,
  isLocked,
  type Card,
  type CardStatus,
  type CardType,
} from '../cards/types'
import {getMemberById} from '../members/selectors'
import {UserType} from '../members/types'
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'
import {
  CardReplacementEnum,
  type CardReplacement,
  type PhysicalCard,
  type PhysicalCardReplacement,
} from './types'

/** A card as the card screens list it, digital or physical. */
export type MemberCardEntry = Partial<Card> &
  Partial<PhysicalCard> & {type: CardType; status: CardStatus; address?: Address}

export const physicalCardsState = (state: RootState) => state.physicalCards

export const selectPhysicalCardByPrn = (state: RootState, prn: string) =>
  Object.values(state.physicalCards).find(({physicalCardPrn}) => physicalCardPrn === prn)

export const {isLoading: selectIsOrderPhysicalCardLoading, error: selectOrderCardHasErorrs} = requestState(
  'PHYSICAL_CARDS/ORDER_PHYSICAL_CARD',
)
export const {isLoading: selectIsActivateCardLoading, error: selectActivateCardErrorAction} = requestState(
  'PHYSICAL_CARDS/ACTIVATE_CARD',
)

export const selectSecondArgumentCardByType = (_: RootState, _memberId: string, type: CardType) => type
export const selectCardReplacementType = (
  _: RootState,
  _memberId: string | undefined,
  reason: CardReplacement,
) => reason

/** Nothing, and not an empty list, for a member whose cards aren't known. */
export const selectPhysicalCardsByMemberId = createSelector(
  physicalCardsState,
  (state: RootState, memberId?: string) => getMemberById(state, memberId)?.physicalCards,
  (cards, ids) => ids?.map((id) => cards[id]).filter((card) => card !== undefined),
)

export const selectPhysicalCardIsLocked = (state: RootState, memberId?: string) => {
  const cards = selectPhysicalCardsByMemberId(state, memberId) ?? []
  return cards.length > 0 && cards.every(isLocked)
}

/** The reports on a card from the first to the last; one without a readable time counts as made now. */
const reportsOf = ({physicalCardReplacements = []}: PhysicalCard) => {
  const now = Date.now()
  const requestTime = ({requestedAt}: PhysicalCardReplacement) => {
    const time = Date.parse(requestedAt ?? '')
    return Number.isNaN(time) ? now : time
  }
  return [...physicalCardReplacements].sort((a, b) => requestTime(a) - requestTime(b))
}

/** The report that was made first. */
export const getLatestPhysicalCardReplacement = (card: PhysicalCard) => reportsOf(card).at(0)

/** A loss must not stay hidden behind a report that was made before it, so all of its reports count. */
const lossesOf = (card: PhysicalCard) =>
  reportsOf(card).filter(({replacementReason}) => replacementReason === CardReplacementEnum.LOST_STOLEN)

export const selectDateMissingIsSet = (state: RootState, memberId?: string) => {
  const cards = selectPhysicalCardsByMemberId(state, memberId) ?? []
  return cards.length > 0 && cards.every((card) => lossesOf(card).some(({missingDate}) => missingDate))
}

/** Whether the newest word on a loss is the child's: a parent's is that the card is lost, too, or doesn't work. */
const isLossToTell = (card: PhysicalCard) => {
  const {LOST_STOLEN, DAMAGED} = CardReplacementEnum
  const words = reportsOf(card).filter(
    ({userType, replacementReason}) =>
      replacementReason === LOST_STOLEN || (userType === UserType.Parent && replacementReason === DAMAGED),
  )
  return words.at(-1)?.userType === UserType.Child
}

/** Whether the child reported the cards, for the given reason. One that is on its way has nothing to do with it. */
export const selectHasChildReportCard = createSelector(
  selectPhysicalCardsByMemberId,
  selectCardReplacementType,
  (cards = [], reason) => {
    const handedOut = cards.filter((card) => card.physicalCardStatus !== CardStatusEnum.ORDERED)
    const isChilds = (card: PhysicalCard) => {
      if (reason === CardReplacementEnum.LOST_STOLEN) return isLossToTell(card)
      const report = getLatestPhysicalCardReplacement(card)
      return report?.userType === UserType.Child && report.replacementReason === reason
    }
    return handedOut.length > 0 && handedOut.every((card) => isLocked(card) && isChilds(card))
  },
)

/** The physical cards from the last to the first, and the digital one after them. */
export const selectCardsByMemberId = createSelector(
  selectPhysicalCardsByMemberId,
  getCardByMemberId,
  addressesState,
  (physicalCards, digitalCard, addresses): MemberCardEntry[] | undefined => {
    if (!physicalCards) return undefined
    const physical = physicalCards.map((card) => ({
      ...card,
      type: CardTypeEnum.PHYSICAL,
      status: card.physicalCardStatus,
      address: addresses[card.addressId ?? ''],
    }))
    return [...physical.reverse(), ...(digitalCard ? [{...digitalCard, type: CardTypeEnum.DIGITAL}] : [])]
  },
)

const NO_CARDS: MemberCardEntry[] = []

export const selectCardsByMemberIdAndType = createSelector(
  selectCardsByMemberId,
  selectSecondArgumentCardByType,
  (cards, type) => cards?.filter((card) => card.type === type) ?? NO_CARDS,
)

export const selectHasAllLockedCard = (state: RootState, memberId?: string) => {
  const cards = selectCardsByMemberId(state, memberId) ?? NO_CARDS
  return cards.length > 0 && cards.every(({status}) => status !== CardStatusEnum.ACTIVE)
}

export const selectCardById = createSelector(
  physicalCardsState,
  cardsState,
  (_: RootState, id: string) => id,
  (physicalCards, cards, id): MemberCardEntry | undefined => {
    if (cards[id]) return {...cards[id], type: cards[id].type ?? CardTypeEnum.DIGITAL}
    const card = physicalCards[id]
    return card && {type: CardTypeEnum.PHYSICAL, status: card.physicalCardStatus, ...card}
  },
)
