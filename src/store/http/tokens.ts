import {createTurns} from '@/core/createTurns'
import {endOutsideCalls} from '@/platform/outsideServices'
import {secureStore} from '@/platform/secureStore'

export const ACCESS_TOKEN_KEY = '@accessToken:key'
export const REFRESH_TOKEN_KEY = '@refreshToken:key'

let session: {bearer: string; refreshToken: string} | undefined
let signOuts = 0
const signOutListeners = new Set([endOutsideCalls])

/** One after the other, so that a token being stored can't outlast its removal. */
const inTurn = createTurns()

/** Requests carry the token at once; resolves when both are stored. */
export const setToken = async (accessToken: string, refreshToken: string) => {
  session = {bearer: `Bearer ${accessToken}`, refreshToken}
  await inTurn(() =>
    Promise.all([
      secureStore.set(ACCESS_TOKEN_KEY, accessToken),
      secureStore.set(REFRESH_TOKEN_KEY, refreshToken),
    ]),
  )
}

/** The refresh token stays: whoever has set up a touch signs in or carries on with it. */
export const removeToken = async () => {
  session = undefined
  signOuts += 1
  signOutListeners.forEach((listener) => listener())
  await inTurn(() => secureStore.delete(ACCESS_TOKEN_KEY))
}

/** An iPhone keeps them when the application is removed, for whoever installs it again. */
export const removeStoredTokens = () =>
  inTurn(() => Promise.all([ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY].map((key) => secureStore.delete(key))))

export const getBearer = () => session?.bearer
/** This session's own. In a browser the stored one may be that of somebody who signed in in another tab. */
export const getRefreshToken = () => session?.refreshToken
export const countSignOuts = () => signOuts
/** Returns the end of the subscription. */
export const onSignOut = (listener: () => void) => {
  signOutListeners.add(listener)
  return () => void signOutListeners.delete(listener)
}
/** For what goes on after it has waited. Returns a check that fails once the member has signed out. */
export const watchSignOut = () => {
  const signOutsBefore = signOuts
  return () => {
    if (signOuts !== signOutsBefore) throw new Error('The member has signed out meanwhile')
  }
}
/** Waits for a pair that is being stored: the one before it is worth nothing any more. */
export const readRefreshToken = () => inTurn(() => secureStore.get(REFRESH_TOKEN_KEY))

/** A later session's stays, and what is gone doesn't come back. */
const whileStored = (refreshToken: string, change: () => Promise<void>) =>
  inTurn(async () => {
    if ((await secureStore.get(REFRESH_TOKEN_KEY)) === refreshToken) await change()
  })

/** After a renewal that a sign-out overtook: the old one is used up. */
export const replaceRefreshToken = (old: string, fresh: string) =>
  whileStored(old, () => secureStore.set(REFRESH_TOKEN_KEY, fresh))

export const removeRefreshToken = (own: string) =>
  whileStored(own, () => secureStore.delete(REFRESH_TOKEN_KEY))
