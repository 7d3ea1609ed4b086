import {Answer} from '../calls/calls'
import type {NextAnswer} from '../worlds/traffic'
import type {World} from '../worlds/World'
import type {Request} from './request'
import {matches} from './routes'

const isFor = (next: NextAnswer, {method, path, query}: Request) =>
  (!next.method || next.method === method) &&
  matches(next.path, path) &&
  Object.entries(next.query ?? {}).every(([name, value]) => query[name] === value)

const takeNextAnswer = (world: World, request: Request): NextAnswer | undefined => {
  const next = world.nextAnswers.find((each) => isFor(each, request))
  if (next) next.times -= 1
  world.nextAnswers = world.nextAnswers.filter(({times}) => times > 0)
  return next
}

const BROKEN_OFF = new Answer(0)

/** Says what a test has prepared for this call, or lets the rules answer. */
export const answerPrepared = async (
  world: World,
  request: Request,
  answer: () => Promise<Answer | undefined>,
): Promise<Answer | undefined> => {
  const next = takeNextAnswer(world, request)
  if (next?.delay) await new Promise((resolve) => setTimeout(resolve, next.delay))
  if (next?.losesAnswer) {
    await answer()
    return BROKEN_OFF
  }
  return next?.status === undefined ? answer() : new Answer(next.status, next.body)
}

const MAX_LOGGED = 2_000

export const log = (
  world: World,
  {method, path, query, headers, body}: Request,
  receivedAt: string,
  {status}: Answer,
  ruled?: Answer,
) => {
  const isDone = !!ruled && ruled.status < 300
  const answeredAt = world.timestamp()
  world.requests.push({method, path, query, headers, body, status, isDone, receivedAt, answeredAt})
  if (world.requests.length > MAX_LOGGED) world.requests.shift()
}
