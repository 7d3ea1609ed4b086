/*
 * Holds the family members by id and works out the next map for each action. A full load decides
 * who is in the map, while set members and new or edited invitations are merged into it; most
 * other actions change one member's fields. In a full load, a field that is absent from the loaded
 * record keeps its old value, but one that is present as undefined overwrites it. Lists of ids are
 * either replaced whole or extended through append, which drops duplicates and keeps the order:
 * p1, p2 plus p2 stays p1, p2.
 */
import {handleActions, merged, patched, withoutKey} from '../handleActions'
import type {MembersMap} from './types'

/**
 * append reads and writes these fields through one computed key, which works because each is an
 * optional list of ids. `transactions` is such a list too, but its handler replaces it whole.
 */
type ListField = 'activeTaskPayouts' | 'payoutChildResultIds' | 'cmsAnswerIds' | 'physicalCards'

/** A list that was fetched meanwhile may hold them already: a task would count twice. */
const append = (state: MembersMap, id: string, field: ListField, added: string[]) =>
  patched(state, id, {[field]: [...new Set([...(state[id]?.[field] ?? []), ...added])]})

/** The physical cards that a child holds now; a card that was replaced is no longer among them. */
const holds = (state: MembersMap, id: string, cards: object) => {
  // The ids are the keys of the object; the card records under them are not looked at here.
  const physicalCards = Object.keys(cards)
  // An answer that names no card must not empty the list: {} leaves ['old'] as it is, while {new:
  // {}} turns it into ['new']. A member who isn't in the map is passed over, and in both cases the
  // same state object is returned, so nothing that depends on it is computed again.
  return id in state && physicalCards.length > 0 ? patched(state, id, {physicalCards}) : state
}

/** The answer decides who is there; what we attached to those who stay is kept. */
const reload = (state: MembersMap, loaded: MembersMap) =>
  Object.fromEntries(Object.entries(loaded).map(([id, member]) => [id, {...state[id], ...member}]))

/** Every family member that the signed-in one can see. */
export const members = handleActions<MembersMap>(
  {},
  {
    'MEMBERS/GET_MEMBERS_SUCCESS': (state, {payload}) => reload(state, payload),
    'MEMBERS/SET_MEMBERS': (state, {payload}) => merged(state, payload),
    'MEMBERS/SET_MEMBER_TRANSACTION_IDS': (state, {payload: {memberId, transactionIds}}) =>
      patched(state, memberId, {transactions: transactionIds}),
    'MEMBERS/UPDATE_PROFILE_SUCCESS': (state, {payload: member}) =>
      member
        ? patched(state, member.memberId, {nickName: member.nickName, profileImgKey: member.profileImgKey})
        : state,
    'MEMBERS/CLEAR_MEMBERS_STATE': () => ({}),
    'MEMBERS/SET_MEMBERS_ADDRESSES': (state, {payload: {memberId, addresses}}) =>
      patched(state, memberId, {addresses}),
    'MEMBERS/SET_MEMBER_CARD': (state, {payload: {memberId, cardId}}) =>
      patched(state, memberId, {card: cardId}),
    'CHILDREN/POST_CHILD_INVITE_SUCCESS': (state, {payload: {childMember}}) =>
      merged(state, {[childMember.memberId]: childMember}),
    'CHILDREN/CANCEL_CHILD_INVITE_SUCCESS': (state, {payload}) => withoutKey(state, payload.memberId),
    'CHILDREN/EDIT_CHILD_INVITE_SUCCESS': (state, {payload}) => merged(state, payload),
    'CHILDREN/SET_CHILD_ALLOWANCE_ID': (state, {memberId, allowanceId}) =>
      patched(state, memberId, {allowance: allowanceId}),
    'CHILDREN/SET_CHILD_TASK_PAYOUT_IDS': (state, {payload: {memberId, taskPayoutIds}}) =>
      patched(state, memberId, {activeTaskPayouts: taskPayoutIds}),
    'CHILDREN/SET_CHILD_PAYOUT_CHILD_RESULT_IDS': (state, {payload: {memberId, payoutChildResultIds}}) =>
      append(state, memberId, 'payoutChildResultIds', payoutChildResultIds),
    'CHILDREN/DELETE_CHILD_TASK_PAYOUTS_IDS': (state, {payload: {childMemberId, taskPayoutIds}}) =>
      patched(state, childMemberId, {
        activeTaskPayouts: (state[childMemberId]?.activeTaskPayouts ?? []).filter(
          (id) => !taskPayoutIds.includes(id),
        ),
      }),
    'CHILDREN/ADD_TASK_PAYOUT_ID': (state, {payload: {childMemberId, taskPayoutId}}) =>
      append(state, childMemberId, 'activeTaskPayouts', [taskPayoutId]),
    'CHILDREN/SET_PHYSICAL_CARDS_ID': (state, {memberId, physicalCardId}) =>
      append(state, memberId, 'physicalCards', [physicalCardId]),
    'PHYSICAL_CARDS/REQUEST_NEW_PHYSICAL_CARD_SUCCESS': (state, {memberId, payload}) =>
      holds(state, memberId, payload),
    'PHYSICAL_CARDS/ACTIVATE_CARD_SUCCESS': (state, {memberId, payload}) =>
      holds(state, memberId, payload.physicalCard),
    'CHILDREN/GET_CHILD_TRIVIA_ANSWERS_SUCCESS': (state, {memberId, cmsAnswerIds}) =>
      patched(state, memberId, {cmsAnswerIds}),
    'CHILDREN/SAVE_CHILD_TRIVIA_ANSWERS_SUCCESS': (state, {memberId, cmsAnswerIds}) =>
      append(state, memberId, 'cmsAnswerIds', cmsAnswerIds),
  },
)
