export const RequestTypes = {START: 0, SUCCESS: 1, ERROR: 2, CLEAR_ERROR: 3} as const
export type RequestType = (typeof RequestTypes)[keyof typeof RequestTypes]

export const ErrorModalTypeEnum = {
  GENERIC_ERROR_MODAL: 'GENERIC_ERROR_MODAL',
  LOCK_CARD_ERROR_MODAL: 'LOCK_CARD_ERROR_MODAL',
  CHILD_LOCK_CARD_ERROR_MODAL: 'LOCK_CARD_ERROR_MODAL',
} as const
export type ErrorModalType = (typeof ErrorModalTypeEnum)[keyof typeof ErrorModalTypeEnum]

/** An action of a call to the back end: its start, its success or its failure. */
export interface RequestAction {
  type: string
  requestId?: string
  memberId?: string
  /** The task that is being ticked. */
  taskInstanceId?: string
  payload?: unknown
  /** The back end's error body, or the failure itself. */
  error?: unknown
  /** The modal that tells of the failure. */
  modal?: ErrorModalType
  /** What the modal says where nobody knows whether it has been done all the same, and twice would do harm. */
  unknownEnd?: string
}

export interface RequestsState {
  loading: RequestAction[]
  errored: RequestAction[]
}

export const CLEAR_ERROR = 'REQUESTS/CLEAR_ERROR'
