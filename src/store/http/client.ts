import {Config} from '@/core/config/Config'
import {RequestFailure} from './RequestFailure'
import {
  countSignOuts,
  getBearer,
  getRefreshToken,
  onSignOut,
  readRefreshToken,
  removeToken,
  replaceRefreshToken,
  setToken,
} from './tokens'

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

interface RequestOptions {
  params?: Record<string, string | number | boolean | undefined>
}

export interface Answer<Data> {
  data: Data
  status: number
}

interface Request extends RequestOptions {
  method: Method
  path: string
  body?: unknown
}

const addressOf = ({path, params = {}}: Request) => {
  const given = Object.entries(params).filter(([, value]) => value !== undefined)
  const query = new URLSearchParams(given.map(([key, value]) => [key, String(value)])).toString()
  const origin = (Config.ORIGIN ?? '').replace(/\/$/, '')
  return `${origin}/${path.replace(/^\//, '')}${query ? `?${query}` : ''}`
}

const read = (text: string): {isJson: boolean; data: unknown} => {
  if (text === '') return {isJson: true, data: undefined}
  try {
    return {isJson: true, data: JSON.parse(text)}
  } catch {
    return {isJson: false, data: text}
  }
}

/** An iPhone gives up after about as long; an Android phone would wait for ever, and whoever signs in with it. */
const LONGEST_WAIT = 60

/** Counts seconds while the application runs: when a phone wakes up, the answer may be waiting to be read. */
const watchSilence = (giveUp: () => void) => {
  let seconds = 0
  const timer = setInterval(() => {
    seconds += 1
    if (seconds === LONGEST_WAIT) giveUp()
  }, 1000)
  return () => clearInterval(timer)
}

const send = async <Data>(request: Request, bearer?: string): Promise<Answer<Data>> => {
  const {method, body} = request
  const headers: Record<string, string> = {
    'Cache-Control': 'no-cache',
    'Content-Type': 'application/json',
    'X-Requested-With': 'XMLHttpRequest',
  }
  if (bearer) headers.authorization = bearer
  const patience = new AbortController()
  const stopWatching = watchSilence(() => patience.abort())
  let answer: Response
  let text: string
  try {
    answer = await fetch(addressOf(request), {
      method,
      headers,
      signal: patience.signal,
      body: body === undefined ? undefined : JSON.stringify(body),
      credentials: 'include',
    })
    text = await answer.text()
  } catch {
    // The platform's own error may quote the whole request.
    throw new RequestFailure('No answer arrived')
  } finally {
    stopWatching()
  }
  const {status} = answer
  const {isJson, data} = read(text)
  if (!answer.ok) throw new RequestFailure(`The request failed with status ${status}`, {status, data})
  if (!isJson) throw new RequestFailure('The answer is not JSON')
  return {data: data as Data, status}
}

/** Signs the member out on this device; handed in by the session, which itself needs the client. */
let signOutLocally: () => Promise<unknown> = async () => undefined
export const onRenewalFailed = (signOut: () => Promise<unknown>) => {
  signOutLocally = signOut
}

let isRenewing = false

const renewAndRepeat = async <Data>(request: Request, refreshToken: string, refusal: unknown) => {
  isRenewing = true
  const signOutsBefore = countSignOuts()
  try {
    const {data} = await send<{accessToken: string; refreshToken: string}>(
      {method: 'GET', path: '/users/token', params: {refreshToken}},
      getBearer(),
    )
    if (!data?.accessToken || !data.refreshToken) throw refusal
    if (countSignOuts() !== signOutsBefore) {
      await replaceRefreshToken(refreshToken, data.refreshToken)
      throw refusal
    }
    setToken(data.accessToken, data.refreshToken).catch(() => undefined)
    return await dispatch<Data>(request)
  } catch (failure) {
    // Whoever signed out meanwhile stays signed out.
    if (countSignOuts() !== signOutsBefore) throw refusal
    await signOutLocally()
    throw failure
  } finally {
    isRenewing = false
  }
}

/** Sign-ins that send the refresh token in place of a password. */
const BEGINNINGS = /\/(biometric-login|session)$/

/**
 * Whoever waits for an answer waits no longer than the session lasts: a loader would lie over the sign-in screen,
 * and what arrives later is the last member's and must not reach the next one's store.
 */
const sendInSession = <Data>(request: Request, bearer: string) =>
  new Promise<Answer<Data>>((resolve, reject) => {
    const stop = onSignOut(() => reject(new RequestFailure('The session ended before the answer arrived')))
    send<Data>(request, bearer).then(resolve, reject).finally(stop)
  })

const dispatch = async <Data>(request: Request): Promise<Answer<Data>> => {
  const bearer = getBearer()
  try {
    return await (bearer ? sendInSession<Data>(request, bearer) : send<Data>(request))
  } catch (failure) {
    if (!(failure instanceof RequestFailure) || failure.response?.status !== 401) throw failure
    if (request.path.endsWith('/login')) {
      await removeToken().catch(() => undefined)
      throw failure
    }
    // With nobody signed in, only a sign-in may use the token that the device still holds.
    const isBeginning = !bearer && BEGINNINGS.test(request.path)
    const refreshToken = isBeginning
      ? await readRefreshToken().catch(() => null)
      : bearer && getRefreshToken()
    if (!refreshToken || isRenewing) throw failure
    return renewAndRepeat<Data>(request, refreshToken, failure)
  }
}

let changes = 0

/** A failed one counts, too: the back end may have done it, and only its answer was lost. */
const change = <Data>(request: Request) =>
  dispatch<Data>(request).finally(() => {
    changes += 1
  })

/** An answer that a change has overtaken shows balances, locks and tasks as they were, so it is asked for again. */
const fetchLatest = async <Data>(request: Request): Promise<Answer<Data>> => {
  const changesBefore = changes
  const answer = await dispatch<Data>(request)
  return changes === changesBefore ? answer : fetchLatest(request)
}

/** The one way to the back end. An expired token is renewed once and the refused request sent again. */
export const apiClient = {
  get: <Data = unknown>(path: string, options?: RequestOptions) =>
    fetchLatest<Data>({method: 'GET', path, ...options}),
  post: <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    change<Data>({method: 'POST', path, body, ...options}),
  put: <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    change<Data>({method: 'PUT', path, body, ...options}),
  patch: <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    change<Data>({method: 'PATCH', path, body, ...options}),
  delete: <Data = unknown>(path: string, options?: RequestOptions) =>
    change<Data>({method: 'DELETE', path, ...options}),
}
