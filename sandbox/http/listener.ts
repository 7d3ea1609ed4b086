import type {IncomingMessage, ServerResponse} from 'node:http'
import {Answer} from '../calls/calls'
import type {Worlds} from '../worlds/Worlds'
import {failureAnswer, send} from './answer'
import {readRequest, type Request} from './request'
import {answerCall} from './rest'
import {serveWebBuild} from './webBuild'

const isFromApplication = ({headers}: Request) => headers['x-requested-with'] === 'XMLHttpRequest'

const answer = async (worlds: Worlds, request: Request): Promise<Answer> => {
  const {method, path, headers, cookies, origin} = request
  const world = worlds.find(headers['x-sandbox-world'] ?? cookies['sandbox-world'])
  const answered = await answerCall(world, request)
  if (answered) return answered
  if (isFromApplication(request) || !['GET', 'HEAD'].includes(method)) {
    return new Answer(404, {message: `Nothing answers ${method} ${path}.`})
  }
  return serveWebBuild(world, origin, path)
}

export const makeListener =
  (worlds: Worlds) => async (message: IncomingMessage, response: ServerResponse) => {
    try {
      send(response, await answer(worlds, await readRequest(message)))
    } catch (failure) {
      send(response, failureAnswer(failure))
    }
  }
