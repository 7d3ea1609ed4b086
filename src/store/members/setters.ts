/*
 * Makes the actions that write to the members map; their types must match handler names in the
 * members reducer.
 */
import {setter} from '../handleActions'

export const setMembers = setter('MEMBERS/SET_MEMBERS')
export const setMemberTransactionIds = setter('MEMBERS/SET_MEMBER_TRANSACTION_IDS')
export const setMemberAddresses = setter('MEMBERS/SET_MEMBERS_ADDRESSES')
export const setMemberCard = setter('MEMBERS/SET_MEMBER_CARD')

export const clearMembersState = () => ({type: 'MEMBERS/CLEAR_MEMBERS_STATE'}) as const
