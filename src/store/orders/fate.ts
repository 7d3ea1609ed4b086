import {statusOf} from '../http/RequestFailure'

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

/** Nobody could tell whether it has been done. */
export class UnknownEnd extends Error {
  override name = 'UnknownEnd'
  /** `words` are for people, where doing it again does harm. */
  constructor(readonly words?: string) {
    super('It isn’t known whether it has been done')
  }
}

/** What people read in the stead of a failure, where it would be a guess. */
export const unknownEndOf = (failure: unknown) => (failure instanceof UnknownEnd ? failure.words : undefined)

/** What is known of a request that failed. */
type Fate = 'refused' | 'not sent' | 'unknown'

/** Only a refusal says that nothing has happened: a back end may trip after the deed, and a gateway give up before it. */
export const fateOf = (failure: unknown): Fate => {
  if (failure instanceof NotSent) return 'not sent'
  if (failure instanceof Refusal) return 'refused'
  const status = statusOf(failure)
  return status >= 400 && status < 500 && status !== 408 ? 'refused' : 'unknown'
}

/** Whether it has failed where nothing shows of it: after silence, or when a gateway gave up, it may still be done. */
export const hasEnded = (failure: unknown) =>
  fateOf(failure) !== 'unknown' || ![0, 408, 502, 504].includes(statusOf(failure))
