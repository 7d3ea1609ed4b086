export const setChildAllowanceId = (memberId: string, allowanceId?: string) =>
  ({type: 'CHILDREN/SET_CHILD_ALLOWANCE_ID', memberId, allowanceId}) as const

export const setPhysicalCardId = (memberId: string, physicalCardId: string) =>
  ({type: 'CHILDREN/SET_PHYSICAL_CARDS_ID', memberId, physicalCardId}) as const

export const setChildActiveTaskPayoutIds = (payload: {memberId: string; taskPayoutIds: string[]}) =>
  ({type: 'CHILDREN/SET_CHILD_TASK_PAYOUT_IDS', payload}) as const

export const setChildPayoutChildResultIds = (payload: {memberId: string; payoutChildResultIds: string[]}) =>
  ({type: 'CHILDREN/SET_CHILD_PAYOUT_CHILD_RESULT_IDS', payload}) as const

export const deleteChildTaskPayoutIds = (payload: {childMemberId: string; taskPayoutIds: string[]}) =>
  ({type: 'CHILDREN/DELETE_CHILD_TASK_PAYOUTS_IDS', payload}) as const

export const addCreatedTaskPayoutId = (payload: {childMemberId: string; taskPayoutId: string}) =>
  ({type: 'CHILDREN/ADD_TASK_PAYOUT_ID', payload}) as const
