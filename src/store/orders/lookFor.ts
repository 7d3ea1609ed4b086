import {countSignOuts} from '../http/tokens'

/** Seconds before each look. A bank may be done some seconds after a gateway has given it up. */
const PAUSES = [0, 1, 2, 2, 3]

/** Tests wait for nothing. */
export const waiting = {pause: (seconds: number) => new Promise((done) => setTimeout(done, seconds * 1000))}

/** Looks for some seconds until something is found; nothing when it isn't, or when the session has ended. */
export const lookFor = async <Found>(
  look: () => Promise<Found | undefined>,
  pauses = PAUSES,
): Promise<Found | undefined> => {
  const signOutsBefore = countSignOuts()
  for (const pause of pauses) {
    await waiting.pause(pause)
    // Whoever signs in next has other lists.
    if (countSignOuts() !== signOutsBefore) return undefined
    const found = await look().catch(() => undefined)
    if (found !== undefined) return found
  }
  return undefined
}

/** For looks that must not be repeated. */
export const ONE_LOOK = [PAUSES.reduce((sum, pause) => sum + pause)]
