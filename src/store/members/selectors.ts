/*
 * Reads the family from the store: who is signed in, single members, the parent, the children and
 * their cards. Selectors that build new maps or lists go through createSelector, so their result
 * keeps its identity until an input changes; plain lookups are ordinary functions. The lists of
 * children start from childrenState, which filters the members by type, and are then narrowed by
 * activation or card and put in order.
 */
import {createSelector} from 'reselect'
import {formatSum} from '@/core/format/money'
import {nickNameOrFirstName} from '@/core/format/names'
import {isLocked, type Card, type CardsMap} from '../cards/types'
import type {RootState} from '../types'
import {checkHasUserOnboardedOnZunto, getUsersLatestValidIDVData} from './onboarding'
import {inCarouselOrder, inFamilyOrder} from './order'
import {RegistrationStatus, UserType, type CarouselChild, type Member, type MembersMap} from './types'

export {checkHasUserOnboardedOnZunto, getUsersLatestValidIDVData} from './onboarding'

const cardsMap = (state: RootState): CardsMap => state.cards
/**
 * Gives a new object on each call, so it is used inside createSelector; called from a plain
 * selector, it would make components render again without a change. The member records themselves
 * are not copied.
 */
const filterMembers = (members: MembersMap, isWanted: (member: Member) => boolean): MembersMap =>
  Object.fromEntries(Object.entries(members).filter(([, member]) => isWanted(member)))

// Who is signed in

export const selectMembers = (state: RootState) => state.members
export const getCurrentUserMemberId = (state: RootState) => state.currentUser.memberId
export const isCurrentUsersFirstHomeScreenLogin = (state: RootState) =>
  state.currentUser.isFirstHomeScreenLogin
export const hasCurrentUsersLoggedOut = (state: RootState) => state.currentUser.hasUserLoggedOut
export const isFamilyKnown = (state: RootState) => state.currentUser.isFamilyKnown
/**
 * The map's type promises a member for any id, so undefined is declared here by hand. It occurs
 * when no record is loaded under the signed-in id, and the selectors built on this one must allow
 * for it.
 */
export const currentUserState = (state: RootState): Member | undefined =>
  state.members[state.currentUser.memberId]
export const getCurrentUserCardId = (state: RootState) => currentUserState(state)?.card
export const getCurrentUserType = (state: RootState) => currentUserState(state)?.userType
export const isCurrentUserParent = (state: RootState) => getCurrentUserType(state) === UserType.Parent
export const isCurrentUserChild = (state: RootState) => getCurrentUserType(state) === UserType.Child
export const selectCurrentUserRegistrationStatus = (state: RootState) =>
  currentUserState(state)?.registrationStatus
/**
 * Has three outcomes: undefined means that the member or its type isn't known, which is not the
 * same as false.
 */
export const isCurrentUserOnboardedOnZunto = (state: RootState) =>
  checkHasUserOnboardedOnZunto(selectCurrentUserRegistrationStatus(state), getCurrentUserType(state))
/**
 * Gives the valid record with the earliest time of creation, and runs again only when the list of
 * records is another object.
 */
export const selectUsersLatestIDVData = createSelector(
  (state: RootState) => currentUserState(state)?.idv,
  getUsersLatestValidIDVData,
)

// Any member

export const getMemberById = (state: RootState, memberId?: string): Member | undefined =>
  memberId ? state.members[memberId] : undefined
export const getMemberTransactionsIds = (state: RootState, memberId?: string) =>
  getMemberById(state, memberId)?.transactions
export const getMemberCmsAnswerIds = (state: RootState, memberId?: string) =>
  getMemberById(state, memberId)?.cmsAnswerIds
/** For use beside selectors whose second argument is something else. */
export const selectSecondArgumentChildByMemberId = (state: RootState, _other: unknown, memberId?: string) =>
  getMemberById(state, memberId)

// The parent

export const normalizedParentState = createSelector(selectMembers, (members) =>
  filterMembers(members, ({userType}) => userType === UserType.Parent),
)
/**
 * If the map held several parents, the first in key order would count.
 */
export const getParent = (state: RootState): Member | undefined =>
  Object.values(normalizedParentState(state))[0]
/**
 * Without a parent the result is undefined, and the name helper isn't called.
 */
export const getParentNicknameOrFirstName = (state: RootState) => {
  const parent = getParent(state)
  return parent && nickNameOrFirstName(parent)
}

// Children

export const childrenState = createSelector(selectMembers, (members) =>
  filterMembers(members, ({userType}) => userType === UserType.Child),
)
/**
 * The sort works in place, but on the fresh array from Object.values, so the store isn't touched.
 * Children without a time of creation come first here and last in the carousel.
 */
export const sortedChildrenState = createSelector(childrenState, inFamilyOrder)
export const hasChildren = (state: RootState) => sortedChildrenState(state).length > 0
/**
 * The id of a parent gives undefined, just like an unknown one. The child selectors below rely on
 * this check of the type.
 */
export const getChildById = (state: RootState, memberId?: string): Member | undefined => {
  const member = getMemberById(state, memberId)
  return member?.userType === UserType.Child ? member : undefined
}

const isActivated = ({registrationStatus}: Member) => registrationStatus === RegistrationStatus.activated

export const getActivatedChildren = createSelector(childrenState, (children) =>
  filterMembers(children, isActivated),
)
export const getHasActivatedChildren = (state: RootState) =>
  Object.keys(getActivatedChildren(state)).length > 0
/**
 * An unknown or absent id and the id of a parent all give false.
 */
export const isChildActivated = (state: RootState, memberId?: string) => {
  const child = getChildById(state, memberId)
  return !!child && isActivated(child)
}

/**
 * A missing card counts as a sum of 0. A card record without a balance is different: its undefined
 * is passed on to formatSum and ends as an empty text.
 */
const balanceOf = (card?: Card) => formatSum(card ? card.balance : 0)

/**
 * Takes the maps instead of the state, so that it can run inside a createSelector. The time of
 * creation goes along because inCarouselOrder sorts by it.
 */
export const getChildrenBalanceAndNameArray = (children: MembersMap, cards: CardsMap): CarouselChild[] =>
  Object.values(children).map((child) => ({
    name: nickNameOrFirstName(child) ?? '',
    memberId: child.memberId,
    balance: balanceOf(cards[child.card ?? '']),
    createdAt: child.createdAt,
  }))

/**
 * Locked cards aren't filtered out, so such a child stays in the carousel with its balance. A
 * change to any card computes the list again.
 */
export const getChildrenCarouselData = createSelector(getActivatedChildren, cardsMap, (children, cards) =>
  inCarouselOrder(getChildrenBalanceAndNameArray(children, cards)),
)

/**
 * Looks up any member, so it works for the parent's card too.
 */
export const isChildCardLocked = (state: RootState, memberId?: string) =>
  isLocked(cardsMap(state)[getMemberById(state, memberId)?.card ?? ''])
/**
 * Tells only whether the child has a card id; the card's record may be locked or not loaded.
 */
export const hasChildCard = (state: RootState, memberId?: string) => !!getChildById(state, memberId)?.card
export const hasChildLoggedIn = (state: RootState, memberId?: string) =>
  !!getChildById(state, memberId)?.lastLogin
/**
 * Unlike getMemberTransactionsIds, this gives undefined for a parent.
 */
export const getChildTransactionsIds = (state: RootState, memberId?: string) =>
  getChildById(state, memberId)?.transactions
export const getChildActiveTaskPayoutsIds = (state: RootState, memberId?: string) =>
  getChildById(state, memberId)?.activeTaskPayouts
export const getChildPayoutChildResultsIds = (state: RootState, memberId?: string) =>
  getChildById(state, memberId)?.payoutChildResultIds

/** A child without a card record passes: the card is made at the next sign-in. */
export const getChildrenWithActiveCard = createSelector(childrenState, cardsMap, (children, cards) =>
  filterMembers(children, ({card, lastLogin}) => !!lastLogin && !isLocked(cards[card ?? ''])),
)
export const sortedChildrenWithActiveCard = createSelector(getChildrenWithActiveCard, inFamilyOrder)
export const getHasChildrenWithActiveCard = (state: RootState) =>
  sortedChildrenWithActiveCard(state).length > 0
/**
 * Goes by the card id on the child and not by the cards map, so a locked card counts as well.
 */
export const selectHasChildrenWithCard = (state: RootState) =>
  Object.values(childrenState(state)).some(({card}) => !!card)
/**
 * Goes over the whole map without a look at the type; a member without the list adds nothing. Ids
 * aren't made unique here, so one that occurs twice would come out twice.
 */
export const selectAllChildActiveTaskPayoutIds = createSelector(selectMembers, (members) =>
  Object.values(members).flatMap(({activeTaskPayouts = []}) => activeTaskPayouts),
)
