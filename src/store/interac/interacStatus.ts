/*
 * Tells for each status of a money request what to show and whether it can still be cancelled.
 * Lookups accept any string and may give undefined, while satisfies makes the compiler demand an
 * entry for each known status.
 */
import type {InteracLoadRequestStatusType} from './types'

interface InteracStatus {
  isPending: boolean
  title: string
  description: string
  /**
   * Differs from isPending: a 'FULFILLED' request is pending but can't be cancelled.
   */
  isCancelable: boolean
}

/**
 * Shared by the statuses that no longer bring money, whether it arrived or not.
 */
const ended: InteracStatus = {isPending: false, title: '', description: '', isCancelable: false}

/** What the state of a money request means to the parent who made it. */
export const interacStatusMap: Partial<Record<string, InteracStatus>> = {
  INITIATED: {
    isPending: true,
    title: 'Request Sent',
    description: 'Your request has been sent to the recipient.',
    isCancelable: true,
  },
  AVAILABLE: {
    isPending: true,
    title: 'Pending',
    description: 'Your request was sent and we are awaiting the recipient’s response.',
    isCancelable: true,
  },
  FULFILLED: {
    isPending: true,
    title: 'Processing',
    description:
      'The recipient has responded to your request and we are working on processing their response.',
    isCancelable: false,
  },
  DEPOSIT_COMPLETE: ended,
  DECLINED: ended,
  CANCELLED: ended,
  EXPIRED: ended,
  DEPOSIT_FAILED: ended,
} satisfies Record<InteracLoadRequestStatusType, InteracStatus>
