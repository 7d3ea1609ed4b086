import type {Day} from '../worlds/days'
import type {World} from '../worlds/World'
import {notFound} from './Refusal'

export interface Member {
  memberId: string
  familyId: string
  userType: 'Parent' | 'Child'
  registrationStatus: 'pendingActivation' | 'activated' | 'onboarded' | 'invited'
  firstName: string
  lastName: string
  nickName?: string
  email: string
  password: string
  dateOfBirth: Day
  createdAt: string
  lastLogin?: string
  accentColor: string
  profileImgKey?: string
  inviteCode?: string
  inviteCancelledAt?: string
  idv: {idvId: string; isValid: boolean; createdAt: string; data: object}[]
  kyc?: Record<string, unknown>
  /** Wrong passwords in a row. */
  failedSignIns: number
  hasSeenHome: boolean
}

/** A member as the application knows it: no password, nothing of the rules' own. */
export const describeMember = (world: World, member: Member) => {
  const {familyId, password, failedSignIns, hasSeenHome, inviteCancelledAt, ...record} = member
  return {
    ...record,
    addresses: world.addresses.filter(({memberId}) => memberId === member.memberId),
    physicalCards: [],
  }
}

export const familyOf = (world: World, member: Member) =>
  world.members.filter(({familyId, inviteCancelledAt}) => familyId === member.familyId && !inviteCancelledAt)

/** Somebody else's family can't be told from nobody. */
export const relativeOf = (world: World, member: Member, memberId: string): Member =>
  familyOf(world, member).find((relative) => relative.memberId === memberId) ?? notFound('member')
