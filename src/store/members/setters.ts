import type {MembersMap} from './types'

export const setMembers = (payload: MembersMap) => ({type: 'MEMBERS/SET_MEMBERS', payload}) as const

export const setMemberTransactionIds = (payload: {memberId: string; transactionIds: string[]}) =>
  ({type: 'MEMBERS/SET_MEMBER_TRANSACTION_IDS', payload}) as const

export const setMemberAddresses = (payload: {memberId: string; addresses: string[]}) =>
  ({type: 'MEMBERS/SET_MEMBERS_ADDRESSES', payload}) as const

export const setMemberCard = (payload: {memberId: string; cardId: string}) =>
  ({type: 'MEMBERS/SET_MEMBER_CARD', payload}) as const

export const clearMembersState = () => ({type: 'MEMBERS/CLEAR_MEMBERS_STATE'}) as const
