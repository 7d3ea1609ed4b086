import {Config} from '@/core/config/Config'
import type {Request} from '../../../sandbox/http/request'
import {answerCall} from '../../../sandbox/http/rest'
import type {World} from '../../../sandbox/worlds/World'

interface Call {
  method: string
  path: string
}

/** What the application is answered. A throw breaks the line. */
type Line = (call: Call, answer: () => Promise<Response>) => Response | Promise<Response>

export const respond = (status: number, body?: unknown) => {
  const text = body === undefined ? '' : JSON.stringify(body)
  return new Response(text, {status, headers: {'content-length': String(text.length)}})
}

/** Lets the application talk to a world without a server between them: thousands of calls take seconds. */
export const connect = (world: World, line: Line) => {
  Object.assign(Config, {ORIGIN: 'http://sandbox'})
  globalThis.fetch = (async (address: string, {method = 'GET', headers, body}: RequestInit) => {
    const {origin, pathname: path, searchParams} = new URL(address)
    const request = {
      ...{method, path, origin, headers: headers as Request['headers'], cookies: {}},
      query: Object.fromEntries(searchParams),
      bytes: Buffer.alloc(0),
      body: typeof body === 'string' ? JSON.parse(body) : {},
    }
    return line({method, path}, async () => {
      const answer = await answerCall(world, request)
      return respond(answer?.status ?? 404, answer?.body)
    })
  }) as typeof fetch
}
