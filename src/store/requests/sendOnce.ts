import {RequestFailure} from '../http/RequestFailure'
import {countSignOuts, onSignOut} from '../http/tokens'

/** Fetches how things stand now. Nothing when the change hasn't happened; fails when that can't be found out. */
export type Look<Value> = () => Promise<{value: Value} | undefined>

interface Order<Value> {
  /** What mustn't be touched again while nobody knows whether the last change of it has happened, such as "money". */
  subject: string
  /** Tells the same order, sent again, from another one. */
  terms: string
  /** Runs before the order is sent, for the look to have something to compare with. */
  watch: () => Look<Value> | Promise<Look<Value>>
}

const doubts = new Map<string, {terms: string; look: Look<unknown>}>()
onSignOut(() => doubts.clear())

/** Says of a gateway that it stopped waiting for the back end. */
const GAVE_UP = [502, 504]

/** Only a refusal says that nothing has happened. */
export const isRefusal = (failure: unknown) =>
  failure instanceof RequestFailure && !!failure.response && !GAVE_UP.includes(failure.response.status)

/**
 * Sends a change that must not happen twice. When its answer is lost, a look at the back end decides whether it has
 * happened; as long as that fails, too, the next order about the same subject looks first and sends nothing before.
 */
export const sendOnce = async <Value>(
  {subject, terms, watch}: Order<Value>,
  send: () => Promise<Value>,
): Promise<Value> => {
  const doubt = doubts.get(subject)
  if (doubt) {
    const done = await (doubt.look as Look<Value>)()
    doubts.delete(subject)
    if (done && doubt.terms === terms) return done.value
  }
  const look = await watch()
  const signOutsBefore = countSignOuts()
  try {
    return await send()
  } catch (failure) {
    if (isRefusal(failure) || countSignOuts() !== signOutsBefore) throw failure
    doubts.set(subject, {terms, look})
    const done = await look().catch(() => {
      throw failure
    })
    doubts.delete(subject)
    if (!done) throw failure
    return done.value
  }
}
