import {overtakes} from './overtakes'
import {sendWithToken} from './renewal'
import type {ServerAnswer, Request, RequestOptions} from './send'
import {countSignOuts} from './tokens'

const readings = new Set<{path: string; isOvertaken: boolean}>()

/** A failed one counts, too: the back end may have done it, and only its answer was lost. */
const change = <Data>(request: Request) =>
  sendWithToken<Data>(request).finally(() => {
    for (const reading of readings) reading.isOvertaken ||= overtakes(request.path, reading.path)
  })

/**
 * An answer that a change has overtaken shows balances, locks and tasks as they were, so it is asked for again. When
 * that fails, it still counts.
 */
const fetchLatest = async <Data>(request: Request): Promise<ServerAnswer<Data>> => {
  const reading = {path: request.path, isOvertaken: false}
  const signOutsBefore = countSignOuts()
  readings.add(reading)
  const answer = await sendWithToken<Data>(request).finally(() => readings.delete(reading))
  if (!reading.isOvertaken) return answer
  return fetchLatest<Data>(request).catch((failure: unknown) => {
    if (countSignOuts() !== signOutsBefore) throw failure
    return answer
  })
}

/** The one way to the back end. */
export const apiClient = {
  get: <Data = unknown>(path: string, options?: RequestOptions) =>
    fetchLatest<Data>({method: 'GET', path, ...options}),
  post: <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    change<Data>({method: 'POST', path, body, ...options}),
  /** For what is asked with a body, and changes nothing. */
  ask: <Data = unknown>(path: string, body: unknown) => sendWithToken<Data>({method: 'POST', path, body}),
  put: <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    change<Data>({method: 'PUT', path, body, ...options}),
  patch: <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    change<Data>({method: 'PATCH', path, body, ...options}),
  delete: <Data = unknown>(path: string, options?: RequestOptions) =>
    change<Data>({method: 'DELETE', path, ...options}),
}
