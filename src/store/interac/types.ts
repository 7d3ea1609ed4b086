export type InteracRecipientNotificationType = 'SMS' | 'EMAIL'

/** Somebody the parent asks for money. */
export interface InteracRecipient {
  recipientId: string
  name: string
  nickName?: string
  email?: string
  /** 10 digits. */
  mobilePhoneNumber?: string
  notificationType: InteracRecipientNotificationType
}

/** A money request as it is checked, shown and sent. */
export interface NewLoadRequest {
  recipientId: string
  /** Dollars, as a plain decimal. */
  amount: string | number
  notificationType: InteracRecipientNotificationType
  saveTemplate: boolean
}

export type InteracLoadRequestStatusType =
  | 'INITIATED'
  | 'AVAILABLE'
  | 'FULFILLED'
  | 'DEPOSIT_COMPLETE'
  | 'DECLINED'
  | 'CANCELLED'
  | 'EXPIRED'
  | 'DEPOSIT_FAILED'

export interface InteracLoadRequest {
  requestId: string
  recipientId: string
  recipient?: string
  createdByUser?: string
  requestAmount: number | string
  interacRequestStatus: InteracLoadRequestStatusType
  requestedAt: string
}

/** A request that the parent saved to send again. */
export interface InteracLoadRequestTemplate {
  templateId: string
  recipientId: string
  recipient?: string
  createdByUser?: string
  requestAmount: number | string
  notificationType: InteracRecipientNotificationType
}
