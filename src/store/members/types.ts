import type {ExtractedData, UserKYCData} from '../parent/types'

export const UserType = {Parent: 'Parent', Child: 'Child'} as const
export type UserType = (typeof UserType)[keyof typeof UserType]

export const RegistrationStatus = {
  pendingActivation: 'pendingActivation',
  activated: 'activated',
  onboarded: 'onboarded',
  invited: 'invited',
} as const
export type RegistrationStatus = (typeof RegistrationStatus)[keyof typeof RegistrationStatus]

/** One attempt to verify an identity. */
export interface IDVRecord {
  idvId?: string
  isValid: boolean
  createdAt?: string
  data?: {extractedData?: ExtractedData}
}

/** One family member; nested records stand as their ids. */
export interface Member {
  memberId: string
  userType: UserType
  registrationStatus: RegistrationStatus
  firstName: string
  lastName: string
  nickName?: string
  email: string
  /** "YYYY-MM-DD" */
  dateOfBirth: string
  createdAt?: string
  /** Absent until the member has signed in once. */
  lastLogin?: string
  accentColor?: string
  profileImgKey?: string
  inviteCode?: string
  card?: string
  addresses?: string[]
  physicalCards?: string[]
  idv?: IDVRecord[]
  kyc?: UserKYCData
  transactions?: string[]
  allowance?: string
  activeTaskPayouts?: string[]
  payoutChildResultIds?: string[]
  cmsAnswerIds?: string[]
}

export type MembersMap = Record<string, Member>

export interface CurrentUser {
  /** Empty while nobody is signed in. */
  memberId: string
  /** Somebody has signed out since the application started. */
  hasUserLoggedOut: boolean
  isFirstHomeScreenLogin: boolean
  /** Before that, whoever is signed in only seems to be alone. */
  isFamilyKnown: boolean
}

export interface CarouselChild {
  name: string
  memberId: string
  balance: string
  createdAt?: string
}
