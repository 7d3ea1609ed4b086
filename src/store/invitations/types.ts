/**
 * Describes what is sent to invite a child, edit an invitation or accept it, and what the server
 * answers.
 */
export interface ChildInviteRequest {
  firstName: string
  lastName: string
  nickName: string
  /** "YYYY-MM-DD" */
  dateOfBirth: string
  email: string
  physicalCardRequested?: boolean
}

/**
 * Both names are required even if one is unchanged, and the email can't be edited.
 */
export type EditChildInviteRequest = Pick<ChildInviteRequest, 'firstName' | 'lastName'> &
  Partial<Pick<ChildInviteRequest, 'nickName' | 'dateOfBirth'>>

export interface AcceptChildInviteRequest {
  email: string
  password: string
  dateOfBirth: string
  /**
   * The literal type rules out a request without consent.
   */
  acceptedAppTermsAndConditions: true
  acceptedVqlTermsAndConditions: true
}

export interface InviteCodeValidation {
  memberId: string
  email: string
  dateOfBirth: string
}

/** The body of a refused invitation; its message is shown as it is. */
export interface InviteRefusal {
  /**
   * The last member admits types not named here while editors still suggest the named ones.
   */
  type: 'INVITE_ALREADY_ACCEPTED' | 'INVITE_CANCELLED' | 'AGE_RANGE' | 'MAX_CHILDREN_REACHED' | (string & {})
  message: string
}
