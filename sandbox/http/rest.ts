import {openCalls, signedInCalls} from '../calls'
import {Answer} from '../calls/calls'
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

export const isCall = (method: string, path: string) =>
  (findOpen(method, path) ?? findSignedIn(method, path)) !== undefined

/** Answers a call of the REST interface; nothing when the path is none of its own. */
export const answerCall = async (world: World, request: Request): Promise<Answer | undefined> => {
  const {method, path} = request
  const open = findOpen(method, path)
  const signedIn = findSignedIn(method, path)
  const caller = signedInMember(world, bearerOf(request))
  try {
    // "/users/:id/..." of one table must not hide a fixed path of the other.
    if (open && (!signedIn || open.variables <= signedIn.variables)) {
      return toAnswer(await open.handler({...request, world, caller, params: open.params}))
    }
    if (!signedIn) return undefined
    return caller
      ? toAnswer(await signedIn.handler({...request, world, caller, params: signedIn.params}))
      : TOKEN_REFUSED
  } catch (failure) {
    return failureAnswer(failure)
  }
}
