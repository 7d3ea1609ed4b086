import {inTime} from '../session/inTime'

/** Seconds before each look. A bank may be done some seconds after a gateway has given it up. */
const PAUSES = [0, 1, 2, 2, 3]

/** Tests wait for nothing. */
export const waiting = {pause: (seconds: number) => new Promise((done) => setTimeout(done, seconds * 1000))}

/** On a line that has died without a word each question would wait for a minute, and the button with it. */
const LONGEST_WAIT = 20_000

const lookAgain = async <Found>(
  look: () => Promise<Found | undefined>,
  checkSession: () => void,
  pauses: readonly number[],
) => {
  for (const pause of pauses) {
    await waiting.pause(pause)
    checkSession()
    const found = await look().catch(() => undefined)
    if (found !== undefined) return found
  }
  return undefined
}

/**
 * Looks for some seconds until something is found; nothing when it isn't. `checkSession` fails once the session has
 * ended in which the change was sent: that may be why there was no answer, and whoever signs in next has other lists.
 */
export const lookFor = <Found>(
  look: () => Promise<Found | undefined>,
  checkSession: () => void,
  pauses: readonly number[] = PAUSES,
  longest = LONGEST_WAIT,
) =>
  inTime(lookAgain(look, checkSession, pauses), longest, 'Nothing was found in time').catch(() => undefined)

/** For looks that must not be repeated. */
export const ONE_LOOK = [PAUSES.reduce((sum, pause) => sum + pause)]
