import {statusOf} from '../http/RequestFailure'
import type {ErrorModalType} from '../requests/types'

/** There was no line to send it over. */
export class NotSent extends Error {
  override name = 'NotSent'
}

/** Said by somebody else than our back end, or known here already: it can't be done, and nothing has happened. */
export class Refusal extends Error {
  override name = 'Refusal'
}

/** Whether an equal order is wanted, too; nothing when the question was merely closed. */
export type Answer = 'yes' | 'no' | undefined

/** Whoever ordered it doesn't want it any more. */
export class CalledOff extends NotSent {
  override name = 'CalledOff'
  constructor(readonly answer?: Answer) {
    super('The order was called off')
  }
}

/** What is known of a change that failed. */
type Fate = 'refused' | 'not sent' | 'unknown'

/** Only a refusal says that nothing has happened: a back end may trip after the deed, and a gateway give up before it. */
export const fateOf = (failure: unknown): Fate => {
  if (failure instanceof NotSent) return 'not sent'
  if (failure instanceof Refusal) return 'refused'
  const status = statusOf(failure)
  return status >= 400 && status < 500 && status !== 408 ? 'refused' : 'unknown'
}

/** For a change whose page tells of all other ends itself. */
export const ifRefused = (modal: ErrorModalType) => (failure: unknown) =>
  fateOf(failure) === 'refused' ? modal : undefined
