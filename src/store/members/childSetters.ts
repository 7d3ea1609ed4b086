/*
 * Makes the actions that record the ids of allowances, physical cards and task payouts for
 * children.
 */
import {setter} from '../handleActions'

/**
 * Without as const the type would widen to string and no longer tell the actions apart.
 */
export const setChildAllowanceId = (memberId: string, allowanceId?: string) =>
  ({type: 'CHILDREN/SET_CHILD_ALLOWANCE_ID', memberId, allowanceId}) as const

export const setPhysicalCardId = (memberId: string, physicalCardId: string) =>
  ({type: 'CHILDREN/SET_PHYSICAL_CARDS_ID', memberId, physicalCardId}) as const

export const setChildActiveTaskPayoutIds = setter('CHILDREN/SET_CHILD_TASK_PAYOUT_IDS')
export const setChildPayoutChildResultIds = setter('CHILDREN/SET_CHILD_PAYOUT_CHILD_RESULT_IDS')
export const deleteChildTaskPayoutIds = setter('CHILDREN/DELETE_CHILD_TASK_PAYOUTS_IDS')
export const addCreatedTaskPayoutId = setter('CHILDREN/ADD_TASK_PAYOUT_ID')
