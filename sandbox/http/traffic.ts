/*
 * Lets prepared answers step in before the usual rules, and keeps a bounded record of calls in the
 * world. answerPrepared takes the first entry of world.nextAnswers that fits the request, then may
 * wait, expire tokens, lose the reply or replace it. Without a fitting entry the rules answer
 * alone.
 */
import {Answer} from '../calls/calls'
import {expireTokens} from '../domains/sessions'
import type {NextAnswer} from '../worlds/traffic'
import type {World} from '../worlds/World'
import type {Request} from './request'
import {matches} from './routes'

/**
 * An entry without a method or query fits any; parameters that it doesn't list are ignored.
 */
const isFor = (next: NextAnswer, {method, path, query}: Request) =>
  (!next.method || next.method === method) &&
  matches(next.path, path) &&
  Object.entries(next.query ?? {}).every(([name, value]) => query[name] === value)

/**
 * Nothing is awaited here, so two overlapping calls can't spend the same use. With times at 2, the
 * second call brings it to 0 and the filter drops the entry.
 */
const takeNextAnswer = (world: World, request: Request): NextAnswer | undefined => {
  const next = world.nextAnswers.find((each) => isFor(each, request))
  if (next) next.times -= 1
  world.nextAnswers = world.nextAnswers.filter(({times}) => times > 0)
  return next
}

export const isDone = (ruled?: Answer) => !!ruled && ruled.status < 300

const BROKEN_OFF = new Answer(0)

/** Says what a test has prepared for this call, or lets the rules answer. */
export const answerPrepared = async (
  world: World,
  request: Request,
  answer: () => Promise<Answer | undefined>,
): Promise<Answer | undefined> => {
  const next = takeNextAnswer(world, request)
  if (next?.delay) await new Promise((resolve) => setTimeout(resolve, next.delay))
  if (next?.expiresTokens) expireTokens(world)
  // The rules still run, so the deed is done although its answer is lost.
  if (next?.losesAnswer) {
    await answer()
    return BROKEN_OFF
  }
  if (next?.status === undefined) return answer()
  // At 0 the deed comes first, and the prepared status replaces only a success; a refusal by the
  // rules goes out unchanged.
  if (next.doneAfter === 0) {
    const ruled = await answer()
    // A cookie of the deed comes along.
    return isDone(ruled) ? new Answer(next.status, next.body, ruled?.headers) : ruled
  }
  // The prepared answer leaves at once and the rules run that many milliseconds later. Without
  // doneAfter they don't run at all.
  if (next.doneAfter) setTimeout(() => void answer(), next.doneAfter)
  return new Answer(next.status, next.body)
}

const MAX_LOGGED = 2_000

export const log = (
  world: World,
  {method, path, query, headers, body}: Request,
  receivedAt: string,
  {status}: Answer,
  ruled?: Answer,
) => {
  const answeredAt = world.timestamp()
  const entry = {method, path, query, headers, body, status, isDone: isDone(ruled), receivedAt, answeredAt}
  world.requests.push(entry)
  if (world.requests.length > MAX_LOGGED) world.requests.shift()
  return entry
}
