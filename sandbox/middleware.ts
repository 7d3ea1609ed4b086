import type {IncomingMessage, ServerResponse} from 'node:http'
import {makeListener} from './http/listener'
import {isCall} from './http/rest'
import {Worlds} from './worlds/Worlds'

/** The sandbox inside another server, which keeps every address that isn't the sandbox's. */
export const makeMiddleware = () => {
  const listen = makeListener(new Worlds())
  return (request: IncomingMessage, response: ServerResponse, next: () => void) => {
    const {pathname} = new URL(request.url ?? '/', 'http://localhost')
    const isOurs = pathname.startsWith('/__sandbox') || isCall(request.method ?? 'GET', pathname)
    if (isOurs) void listen(request, response)
    else next()
  }
}
