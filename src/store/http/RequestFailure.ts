interface FailedAnswer {
  status: number
  /** The back end's error body. */
  data: unknown
}

/**
 * Why a request failed. It holds nothing that was sent, nor the path, where an invitation's code may
 * stand: failures reach the store, the trail and reports.
 */
export class RequestFailure extends Error {
  override name = 'RequestFailure'
  /** Absent when no answer arrived. */
  readonly response?: FailedAnswer

  constructor(message: string, response?: FailedAnswer) {
    super(message)
    this.response = response
  }
}

/** The back end's error body, else the failure itself. */
export const bodyOf = (failure: unknown) =>
  failure instanceof RequestFailure && failure.response ? failure.response.data : failure

/** 0 when no answer arrived. */
export const statusOf = (failure: unknown) =>
  failure instanceof RequestFailure ? (failure.response?.status ?? 0) : 0
