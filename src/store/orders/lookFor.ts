import {inTime} from '../session/inTime'

/** Seconds before each look. A bank may be done some seconds after a gateway has given it up. */
const PAUSES = [0, 1, 2, 2, 3]

/** Tests wait for nothing. */
export const waiting = {pause: (seconds: number) => new Promise((done) => setTimeout(done, seconds * 1000))}

/** Only a look that was answered says that there is nothing. */
export type Finding<Value> = {value: Value} | 'nothing' | 'no answer'

interface Search {
  pauses?: readonly number[]
  /** On a line that has died without a word each question would wait for a minute, and the button with it. */
  longest?: number
  /** Nothing can come any more: the first answer will do. */
  isOver?: boolean
}

/** Whoever has been refused, or is yet to be asked, is kept no longer than one look takes. */
export const ONE_LOOK: Search = {pauses: [0], longest: 5000, isOver: true}

/**
 * Looks for some seconds until something is found. `checkSession` fails once the session has ended in which the change
 * was sent: that may be why there was no answer, and whoever signs in next has other lists.
 */
export const lookFor = <Value>(
  look: () => Promise<{value: Value} | undefined>,
  checkSession: () => void,
  {pauses = PAUSES, longest = 20_000, isOver = false}: Search = {},
) => {
  const search = async () => {
    let finding: Finding<Value> = 'no answer'
    for (const [index, pause] of pauses.entries()) {
      await waiting.pause(isOver && index === 0 ? 0 : pause)
      checkSession()
      finding = await look().then(
        (found) => found ?? 'nothing',
        () => 'no answer',
      )
      if (typeof finding === 'object' || (isOver && finding === 'nothing')) break
    }
    return finding
  }
  return inTime(search(), longest, 'Nothing was found in time').catch((): Finding<Value> => 'no answer')
}
