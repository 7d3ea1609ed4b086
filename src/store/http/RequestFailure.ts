interface FailedAnswer {
  status: number
  /** The back end's error body. */
  data: unknown
}

/** Why a request failed. It holds nothing that was sent: failures reach the store, the trail and reports. */
export class RequestFailure extends Error {
  override name = 'RequestFailure'
  readonly path: string
  /** Absent when no answer arrived. */
  readonly response?: FailedAnswer

  constructor(message: string, path: string, response?: FailedAnswer) {
    super(message)
    this.path = path
    this.response = response
  }
}

/** The back end's error body, else the failure itself. */
export const bodyOf = (failure: unknown) =>
  failure instanceof RequestFailure && failure.response ? failure.response.data : failure
