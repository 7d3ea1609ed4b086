import type {Day} from '../worlds/days'
import type {World} from '../worlds/World'
import {optionalText, type Input} from './input'
import {notFound, refuse} from './Refusal'

export interface Member {
  memberId: string
  familyId: string
  userType: 'Parent' | 'Child'
  registrationStatus: 'pendingActivation' | 'activated' | 'onboarded' | 'invited'
  firstName: string
  lastName: string
  nickName?: string
  email: string
  /** Empty until the member has chosen one. */
  password: string
  dateOfBirth: Day
  createdAt: string
  /** Absent until the member has signed in once. */
  lastLogin?: string
  accentColor: string
  profileImgKey?: string
  inviteCode?: string
  inviteCancelledAt?: string
  idv: {idvId: string; isValid: boolean; createdAt: string; data: object}[]
  /** What the bank knows about the member. */
  kyc?: Record<string, unknown>
  /** Has signed in as somebody who gets beyond the sign-up. */
  hasSeenHome?: boolean
  /** Wrong passwords in a row. */
  wrongPasswords: number
  securityAnswer?: string
}

const COLORS = ['purple', 'green', 'pink', 'red', 'blue']

export const addMember = (
  world: World,
  given: Pick<Member, 'userType' | 'registrationStatus' | 'firstName' | 'email'> & Partial<Member>,
): Member => {
  const member: Member = {
    memberId: world.newId(given.userType.toLowerCase()),
    familyId: world.newId('family'),
    lastName: '',
    password: '',
    dateOfBirth: '',
    createdAt: world.timestamp(),
    accentColor: COLORS[world.members.length % COLORS.length],
    idv: [],
    wrongPasswords: 0,
    ...given,
  }
  world.members.push(member)
  return member
}

export const isSetUp = ({userType, registrationStatus}: Member) =>
  registrationStatus === (userType === 'Parent' ? 'onboarded' : 'activated')

export const isParent = ({userType}: Member) => userType === 'Parent'

export const nameOf = ({nickName, firstName}: Member) => nickName || firstName

export const findByEmail = (world: World, email: string) => {
  const wanted = email.trim().toLowerCase()
  return world.members.find((member) => member.email.toLowerCase() === wanted && !member.inviteCancelledAt)
}

export const familyOf = (world: World, member: Member) =>
  world.members.filter(({familyId, inviteCancelledAt}) => familyId === member.familyId && !inviteCancelledAt)

export const parentOf = (world: World, child: Member): Member =>
  familyOf(world, child).find(isParent) ?? notFound('parent')

/** Somebody of another family can't be told from nobody. */
export const relativeOf = (world: World, member: Member, memberId: unknown): Member =>
  familyOf(world, member).find((relative) => relative.memberId === memberId) ?? notFound('member')

export const requireParent = (member: Member): Member =>
  isParent(member) ? member : refuse({message: 'Only a parent may do this.'}, 403)

export const childOf = (world: World, parent: Member, memberId: unknown): Member => {
  const relative = relativeOf(world, requireParent(parent), memberId)
  return isParent(relative) ? notFound('child') : relative
}

/** A parent looks after the whole family, a child after itself. */
export const inCareOf = (world: World, caller: Member, memberId: unknown): Member =>
  memberId === caller.memberId ? caller : childOf(world, caller, memberId)

/** An absent field stays as it is; null takes the picture away. */
export const changeProfile = (world: World, member: Member, input: Input): Member => {
  const key = optionalText(input, 'profileImgKey')
  if (key && !world.pictures.has(key)) return refuse({message: 'This picture was never sent.'})
  if (input.profileImgKey !== undefined) member.profileImgKey = key
  if (input.nickName !== undefined) member.nickName = optionalText(input, 'nickName')
  return member
}
