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
