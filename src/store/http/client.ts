import {captureException} from '@/core/tracking/breadcrumbs'
import {RequestFailure} from './RequestFailure'
import {send, type Answer, type Request, type RequestOptions} from './send'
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

/** Signs the member out on this device; handed in by the session, which itself needs the client. */
let signOutLocally: () => Promise<unknown> = async () => undefined
export const onRenewalFailed = (signOut: () => Promise<unknown>) => {
  signOutLocally = signOut
}

const refusalListeners = new Set<() => void>()
/** Called once the member of a session that the back end no longer knows has been signed out. Returns its end. */
export const onSessionRefused = (listener: () => void) => {
  refusalListeners.add(listener)
  return () => void refusalListeners.delete(listener)
}

let isRenewing = false
let lastRenewal: Promise<unknown> = Promise.resolve()
/** Requests that are refused meanwhile aren't repeated: whoever needs their answer asks again after this. */
export const whenRenewed = () => lastRenewal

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
    setToken(data.accessToken, data.refreshToken).catch(captureException)
    return await dispatch<Data>(request)
  } catch (failure) {
    // Whoever signed out meanwhile stays signed out.
    if (countSignOuts() !== signOutsBefore) throw refusal
    await signOutLocally()
    refusalListeners.forEach((listener) => listener())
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
      await removeToken().catch(captureException)
      throw failure
    }
    // With nobody signed in, only a sign-in may use the token that the device still holds.
    const isBeginning = !bearer && BEGINNINGS.test(request.path)
    const refreshToken = isBeginning
      ? await readRefreshToken().catch(() => null)
      : bearer && getRefreshToken()
    if (!refreshToken || isRenewing) throw failure
    const renewal = renewAndRepeat<Data>(request, refreshToken, failure)
    lastRenewal = renewal.catch(() => {})
    return renewal
  }
}

let changes = 0

/** A failed one counts, too: the back end may have done it, and only its answer was lost. */
const change = <Data>(request: Request) =>
  dispatch<Data>(request).finally(() => {
    changes += 1
  })

/**
 * An answer that a change has overtaken shows balances, locks and tasks as they were, so it is asked for again. When
 * that fails, it still counts.
 */
const fetchLatest = async <Data>(request: Request): Promise<Answer<Data>> => {
  const changesBefore = changes
  const signOutsBefore = countSignOuts()
  const answer = await dispatch<Data>(request)
  if (changes === changesBefore) return answer
  return fetchLatest<Data>(request).catch((failure: unknown) => {
    if (countSignOuts() !== signOutsBefore) throw failure
    return answer
  })
}

/** The one way to the back end. An expired token is renewed once and the refused request sent again. */
export const apiClient = {
  get: <Data = unknown>(path: string, options?: RequestOptions) =>
    fetchLatest<Data>({method: 'GET', path, ...options}),
  post: <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    change<Data>({method: 'POST', path, body, ...options}),
  /** For what is asked with a body, and changes nothing. */
  ask: <Data = unknown>(path: string, body: unknown) => dispatch<Data>({method: 'POST', path, body}),
  put: <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    change<Data>({method: 'PUT', path, body, ...options}),
  patch: <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    change<Data>({method: 'PATCH', path, body, ...options}),
  delete: <Data = unknown>(path: string, options?: RequestOptions) =>
    change<Data>({method: 'DELETE', path, ...options}),
}
