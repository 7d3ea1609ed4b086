import type {Input} from '../domains/input'
import type {Member} from '../domains/members'
import type {World} from '../worlds/World'

/** What a call brings with it. */
export interface Call {
  world: World
  /** The values of the path's ":" segments. */
  params: Record<string, string>
  query: Record<string, string>
  body: Input
  /** The body as it came. */
  bytes: Buffer
  headers: Record<string, string>
  cookies: Record<string, string>
  /** The address that the sandbox was reached at. */
  origin: string
  /** Whose token came along. */
  caller?: Member
}

export interface SignedInCall extends Call {
  caller: Member
}

/** An answer that needs more than a 200 and a JSON body. */
export class Answer {
  constructor(
    readonly status: number,
    readonly body?: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

export const page = (html: string, status = 200) =>
  new Answer(status, html, {'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store'})

/** "GET /users/:id" to what answers it. */
export type OpenCalls = Record<string, (call: Call) => unknown>
export type SignedInCalls = Record<string, (call: SignedInCall) => unknown>
