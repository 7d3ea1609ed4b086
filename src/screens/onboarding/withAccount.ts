import type {Outcome} from '@/store/requests/serverAction'
import {inTime} from '@/store/session/inTime'

/** On a dead line the making has taken a minute already. */
const LONGEST_QUESTION = 10_000

/** How the making of an account has ended; a failure tells whether there is one all the same. */
export const withAccount = async (
  outcome: Outcome<void>,
  isThere: () => Promise<boolean>,
): Promise<Outcome<void>> => {
  if (outcome.ok) return outcome
  const answer = inTime(isThere(), LONGEST_QUESTION, 'Nobody said in time whether there is an account')
  return {...outcome, error: {hasAccount: await answer.catch(() => false)}}
}
