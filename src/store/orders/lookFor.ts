import {countSignOuts} from '../http/tokens'
import {inTime} from '../session/inTime'

/** Seconds before each look. A bank may be done some seconds after a gateway has given it up. */
const PAUSES = [0, 1, 2, 2, 3]

/** Tests wait for nothing. */
export const waiting = {pause: (seconds: number) => new Promise((done) => setTimeout(done, seconds * 1000))}

/** On a line that has died without a word each question would wait for a minute, and the button with it. */
export const LONGEST_WAIT = 20_000

const lookAgain = async <Found>(look: () => Promise<Found | undefined>, pauses: number[]) => {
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

/** Looks for some seconds until something is found; nothing when it isn't, or when the session has ended. */
export const lookFor = <Found>(look: () => Promise<Found | undefined>, pauses = PAUSES) =>
  inTime(lookAgain(look, pauses), LONGEST_WAIT, 'Nothing was found in time').catch(() => undefined)

/** For looks that must not be repeated. */
export const ONE_LOOK = [PAUSES.reduce((sum, pause) => sum + pause)]
