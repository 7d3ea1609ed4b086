import type {ServerResponse} from 'node:http'
import {Answer} from '../calls/calls'
import {Refusal} from '../domains/Refusal'

export const toAnswer = (result: unknown) => (result instanceof Answer ? result : new Answer(200, result))

export const failureAnswer = (failure: unknown) => {
  if (failure instanceof Refusal) return new Answer(failure.status, failure.body)
  if (failure instanceof URIError) return new Answer(400, {message: 'The address is malformed.'})
  console.error(failure)
  return new Answer(500, {message: 'The sandbox itself failed; its console says why.'})
}

export const send = (response: ServerResponse, {status, body, headers}: Answer) => {
  if (status === 0) {
    // A browser repeats a call whose connection merely closed; this it takes for a failure.
    response.socket?.end('broken off')
    return
  }
  const isRaw = typeof body === 'string' || Buffer.isBuffer(body)
  response.writeHead(status, {
    ...(!isRaw && {'content-type': 'application/json', 'cache-control': 'no-store'}),
    // Without it an empty answer looks like one that broke off.
    ...(body === undefined && status !== 204 && {'content-length': 0}),
    ...headers,
  })
  response.end(isRaw || body === undefined ? body : JSON.stringify(body))
}
