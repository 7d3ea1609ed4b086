import {openCalls, signedInCalls} from '../calls'
import {Answer, type Call} from '../calls/calls'
import {signedInMember} from '../domains/sessions'
import type {World} from '../worlds/World'
import {failureAnswer, toAnswer} from './answer'
import type {Request} from './request'
import {makeRoutes} from './routes'

const findOpen = makeRoutes(openCalls)
const findSignedIn = makeRoutes(signedInCalls)

const bearerOf = ({headers}: Request) => /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1]

/** A 401 means one thing only: this token is refused. */
const TOKEN_REFUSED = new Answer(401, {message: 'TOKEN_REFUSED'})

/** Answers a call of the REST interface; nothing when the path is none of its own. */
export const answerCall = async (world: World, request: Request): Promise<Answer | undefined> => {
  const {method, path, query, body, cookies, origin} = request
  const open = findOpen(method, path)
  const signedIn = open ? undefined : findSignedIn(method, path)
  const params = (open ?? signedIn)?.params
  if (!params) return undefined
  const call: Call = {world, params, query, body, cookies, origin}
  try {
    if (open) return toAnswer(await open.handler(call))
    const caller = signedInMember(world, bearerOf(request))
    return caller ? toAnswer(await signedIn?.handler({...call, caller})) : TOKEN_REFUSED
  } catch (failure) {
    return failureAnswer(failure)
  }
}
