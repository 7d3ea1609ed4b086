import {captureException} from '@/core/tracking/breadcrumbs'
import {isPlainRecord} from '@/core/tracking/plainRecord'
import {bodyOf, RequestFailure, statusOf} from './RequestFailure'
import {send, type ServerAnswer, type Request} from './send'
import {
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

const endSession = async () => {
  await signOutLocally()
  refusalListeners.forEach((listener) => listener())
}

const isTokenRefused = (failure: unknown) => statusOf(failure) === 401

/** Of the back end itself; a gateway answers with a page. */
const isOwnAnswer = (body: unknown) => isPlainRecord(body) && 'statusCode' in body

/** Nobody is signed out because a server trips or has to be waited for, nor for what a gateway says. */
const isRenewalRefused = (failure: unknown) => {
  const status = statusOf(failure)
  if ([400, 401, 403].includes(status)) return true
  return status > 400 && status < 500 && ![408, 429].includes(status) && isOwnAnswer(bodyOf(failure))
}

interface Tokens {
  accessToken: string
  refreshToken: string
}

/** The old pair is used up then, also when its session has ended meanwhile or somebody else's has begun. */
const fetchTokens = async (old: string): Promise<Tokens> => {
  const request: Request = {method: 'GET', path: '/users/token', params: {refreshToken: old}}
  const {data} = await send<Partial<Tokens> | undefined>(request, getBearer())
  const {accessToken, refreshToken} = data ?? {}
  if (!accessToken || !refreshToken) throw new RequestFailure('The new tokens are missing')
  if (getRefreshToken() === old) setToken(accessToken, refreshToken).catch(captureException)
  else await replaceRefreshToken(old, refreshToken)
  return {accessToken, refreshToken}
}

/**
 * Whoever waits for an answer waits no longer than the session lasts: a loader would lie over the sign-in screen,
 * and what arrives later is the last member's and must not reach the next one's store.
 */
const inSession = <Value>(ask: () => Promise<Value>) =>
  new Promise<Value>((resolve, reject) => {
    const stop = onSignOut(() => reject(new RequestFailure('The session ended before the answer arrived')))
    ask().then(resolve, reject).finally(stop)
  })

/** While the session's tokens are being renewed. What begins or is refused meanwhile waits for it, and fails with it. */
let renewal: Promise<void> | undefined

const renew = async (refreshToken: string, refusal: unknown) => {
  try {
    await inSession(() => fetchTokens(refreshToken))
  } catch (failure) {
    // Without an answer it would seem that nobody knows whether the request was done. It surely wasn't.
    if (!isRenewalRefused(failure)) throw refusal
    await endSession()
    throw failure
  }
}

/** The back end has had its chance: whoever is refused with a new token, too, is signed out. */
const repeat = async <Data>(request: Request, bearer: string) => {
  try {
    return await inSession(() => send<Data>(request, bearer))
  } catch (failure) {
    if (isTokenRefused(failure) && !renewal && getBearer() === bearer) await endSession()
    throw failure
  }
}

const sendInSession = async <Data>(request: Request, bearer: string): Promise<ServerAnswer<Data>> => {
  try {
    return await inSession(() => send<Data>(request, bearer))
  } catch (refusal) {
    const refreshToken = getRefreshToken()
    if (!isTokenRefused(refusal) || !refreshToken) throw refusal
    // Another request may have had the tokens renewed since this one left.
    if (getBearer() === bearer) {
      renewal ??= renew(refreshToken, refusal).finally(() => {
        renewal = undefined
      })
      await renewal
    }
    const fresh = getBearer()
    if (!fresh) throw refusal
    return repeat<Data>(request, fresh)
  }
}

/**
 * For a session that has ended here or is yet to begin. Such a request names its refresh token, and an old access token
 * is renewed for it alone.
 */
const sendOutOfSession = async <Data>(
  request: Request,
  {bearer, refreshToken}: {bearer?: string; refreshToken?: string | null},
): Promise<ServerAnswer<Data>> => {
  try {
    return await send<Data>(request, bearer)
  } catch (refusal) {
    if (!isTokenRefused(refusal) || !refreshToken) throw refusal
    const fresh = await fetchTokens(refreshToken).catch(() => {
      throw refusal
    })
    const body = {...(request.body as object), refreshToken: fresh.refreshToken}
    return send<Data>({...request, body}, `Bearer ${fresh.accessToken}`)
  }
}

/**
 * The last message of a session takes its tokens at once, so that the session can end here meanwhile. Without any it
 * names none: the stored one may be that of another tab.
 */
export const sendFarewell = async (readBody: () => Promise<object>) => {
  const bearer = getBearer()
  const refreshToken = getRefreshToken()
  const body = {refreshToken, ...(await readBody())}
  const request: Request = {method: 'POST', path: '/users/logout', body}
  await sendOutOfSession(request, {bearer, refreshToken})
}

const logIn = async <Data>(request: Request) => {
  try {
    return await inSession(() => send<Data>(request, getBearer()))
  } catch (failure) {
    if (isTokenRefused(failure)) await removeToken().catch(captureException)
    throw failure
  }
}

/** Sign-ins that send the refresh token in place of a password. */
const BEGINNINGS = /\/(biometric-login|session)$/

/** Sends a request with the member's token. An expired one is renewed once and the refused request sent again. */
export const sendWithToken = async <Data>(request: Request): Promise<ServerAnswer<Data>> => {
  if (request.path.endsWith('/login')) return logIn<Data>(request)
  const isBeginning = BEGINNINGS.test(request.path)
  if (renewal && getBearer() && !isBeginning) await renewal
  const bearer = getBearer()
  if (bearer) return sendInSession<Data>(request, bearer)
  if (!isBeginning) return sendOutOfSession<Data>(request, {})
  // With nobody signed in, only a sign-in may use the token that the device still holds.
  return inSession(async () =>
    sendOutOfSession<Data>(request, {refreshToken: await readRefreshToken().catch(() => null)}),
  )
}
