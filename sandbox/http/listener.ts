/*
 * Reads each request to its end, finds the world that it names and sends one answer. Paths of the
 * sandbox's controls go their own way; others are tried as REST calls, which a prepared answer may
 * replace, and then as files of the web build.
 */
import type {IncomingMessage, ServerResponse} from 'node:http'
import {Answer} from '../calls/calls'
import type {LoggedRequest} from '../worlds/traffic'
import type {World} from '../worlds/World'
import type {Worlds} from '../worlds/Worlds'
import {failureAnswer, send} from './answer'
import {answerControl} from './control'
import {readRequest, type Request} from './request'
import {answerCall} from './rest'
import {answerPrepared, isDone, log} from './traffic'
import {serveWebBuild} from './webBuild'

const isFromApplication = ({headers}: Request) => headers['x-requested-with'] === 'XMLHttpRequest'

const answerAny = async (world: World, request: Request): Promise<Answer> => {
  const {method, path, origin} = request
  const receivedAt = world.timestamp()
  let ruled: Answer | undefined
  let entry: LoggedRequest | undefined
  // The call may finish before or after its answer goes out. If before, the log receives its
  // result; if after, the entry exists already and is updated here.
  const answered = await answerPrepared(world, request, async () => {
    ruled = await answerCall(world, request)
    // Pages poll this count to notice that something has changed.
    if (method !== 'GET' && isDone(ruled)) world.news += 1
    // It may have been answered long before it was done.
    if (entry) entry.isDone = isDone(ruled)
    return ruled
  })
  if (answered) {
    entry = log(world, request, receivedAt, answered, ruled)
    return answered
  }
  // The application gets a 404 here, not a web page in place of data.
  if (isFromApplication(request) || !['GET', 'HEAD'].includes(method)) {
    const unknown = new Answer(404, {message: `Nothing answers ${method} ${path}.`})
    log(world, request, receivedAt, unknown)
    return unknown
  }
  return serveWebBuild(world, origin, path)
}

const answer = (worlds: Worlds, request: Request) => {
  // The header wins over the cookie, so a single call can address another world than the
  // browser's.
  const key = request.headers['x-sandbox-world'] ?? request.cookies['sandbox-world']
  return request.path.startsWith('/__sandbox')
    ? answerControl(worlds, key, request)
    : answerAny(worlds.find(key), request)
}

export const makeListener =
  (worlds: Worlds) => async (message: IncomingMessage, response: ServerResponse) => {
    try {
      send(response, await answer(worlds, await readRequest(message)))
    } catch (failure) {
      send(response, failureAnswer(failure))
    }
  }
