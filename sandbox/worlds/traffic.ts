/** A request that this world received, and what it was answered. */
export interface LoggedRequest {
  method: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  body: Record<string, unknown>
  status: number
  /** The rules did what was asked, whether or not their answer arrived. */
  isDone: boolean
  receivedAt: string
  answeredAt: string
}

/** What a call is answered in place of the rules. */
export interface NextAnswer {
  method?: string
  /** ":" segments take any value: "/users/:id/allowance". */
  path: string
  /** Only calls whose address says this. */
  query?: Record<string, string>
  /** Without one the rules answer, after the delay. 0 breaks the connection off. */
  status?: number
  body?: unknown
  /** The rules do what was asked, and the connection breaks before they can say so. */
  losesAnswer?: boolean
  /**
   * The rules do what was asked all the same: before this answer with 0, else so many milliseconds after it. A refusal
   * before it is the answer.
   */
  doneAfter?: number
  /** Every access token expires when this call arrives. */
  expiresTokens?: boolean
  /** Milliseconds. */
  delay?: number
  times: number
}
