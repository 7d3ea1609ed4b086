import type {Address} from '../addresses/types'

/** What a new parent's account is made of. */
export interface CreateParentUserRequest {
  firstName: string
  lastName: string
  nickName?: string
  email: string
  password: string
  /** Whether marketing messages may be sent. */
  zuntoConsentPreference: boolean
  acceptedTermsAndConditions: true
  /** Ties the account, and the children that it will invite, to the way in which the application was found. */
  vendorsAttributionId?: string
}

/** What the bank knows of a member who has signed in there; null stands for what it doesn't know. */
export interface UserKYCData {
  firstName?: string
  lastName?: string
  dateOfBirth?: string
  occupation?:
    string | {occupationCode?: string; occupationShortDescription?: string; jobTitle?: string} | null
  /** Read only when `occupation` is a plain text. */
  occupationCode?: string
  address?: Partial<Address> | null
  mailingAddress?: Partial<Address> | null
}

/** What was read from a driver's licence or a passport. Whatever the document doesn't say may be absent or null. */
export interface ExtractedData {
  name?: {fullName?: string | null} | null
  /** "YYYY-MM-DD" */
  dateOfBirth?: string | null
  address?: ExtractedAddress | null
}

export interface ExtractedAddress {
  addressLine1?: string | null
  addressLine2?: string | null
  city?: string | null
  country?: string | null
  postalCode?: string | null
  stateProvince?: string | null
}

export interface Occupation {
  occupationCode: string
  jobTitle: string
}

export interface Taxation {
  canadianResident: boolean
  canadianProvince?: string
  foreignResident: boolean
  /** Codes; absent for whoever declares no other country. */
  foreignCountries?: string[]
}

/** What makes a parent a customer. */
export interface ParentOnboardingRequest {
  /** The checked document, where the bank hasn't vouched for the parent. */
  idvId?: string
  address: Partial<Address>
  mailingAddress: Partial<Address>
  occupation: Occupation
  taxation: Taxation
}
