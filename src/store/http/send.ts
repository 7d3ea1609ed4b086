import {Config} from '@/core/config/Config'
import {watchSilence} from '@/platform/outsideServices'
import {readAnswerText} from '@/platform/answerText'
import {RequestFailure} from './RequestFailure'

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

export interface RequestOptions {
  params?: Record<string, string | number | boolean | undefined>
}

export interface ServerAnswer<Data> {
  data: Data
  status: number
}

export interface Request extends RequestOptions {
  method: Method
  path: string
  body?: unknown
}

const addressOf = ({path, params = {}}: Request) => {
  const given = Object.entries(params).filter(([, value]) => value !== undefined)
  const query = new URLSearchParams(given.map(([key, value]) => [key, String(value)])).toString()
  const origin = (Config.ORIGIN ?? '').replace(/\/$/, '')
  return `${origin}/${path.replace(/^\//, '')}${query ? `?${query}` : ''}`
}

const read = (text: string): {isJson: boolean; data: unknown} => {
  if (text === '') return {isJson: true, data: undefined}
  try {
    return {isJson: true, data: JSON.parse(text)}
  } catch {
    return {isJson: false, data: text}
  }
}

/**
 * A phone may take an answer that breaks off after its head for an empty one. Whoever reads is due a body unless
 * the head says that there is none; after a change only a length that it names counts.
 */
const isCutOff = ({ok, status, headers}: Response, method: Method) => {
  const length = headers.get('content-length') ?? (method === 'GET' ? 'unknown' : '0')
  return ok && status !== 204 && length !== '0'
}

/** Half a record is an answer that broke off, and a page is that of a gateway. */
const isBroken = (text: string) => /^\s*[<{[]/.test(text)

/** One request and its answer. Fails when there is none, or one that says no. */
export const send = async <Data>(request: Request, bearer?: string): Promise<ServerAnswer<Data>> => {
  const headers: Record<string, string> = {
    'Cache-Control': 'no-cache',
    'Content-Type': 'application/json',
    'X-Requested-With': 'XMLHttpRequest',
  }
  if (bearer) headers.authorization = bearer
  const body = request.body === undefined ? undefined : JSON.stringify(request.body)
  const patience = new AbortController()
  const silence = watchSilence(body?.length ?? 0, () => patience.abort())
  let answer: Response
  let text: string
  try {
    const {method} = request
    const {signal} = patience
    answer = await fetch(addressOf(request), {method, headers, signal, body, credentials: 'include'})
    silence.hear()
    text = await readAnswerText(answer, silence.hear)
  } catch {
    // The platform's own error may quote the whole request.
    throw new RequestFailure('No answer arrived')
  } finally {
    silence.stop()
  }
  if (text === '' && isCutOff(answer, request.method)) throw new RequestFailure('The answer broke off')
  const {status} = answer
  const {isJson, data} = read(text)
  if (!answer.ok) throw new RequestFailure(`The request failed with status ${status}`, {status, data})
  if (isJson) return {data: data as Data, status}
  if (request.method === 'GET' || isBroken(text)) throw new RequestFailure('The answer is not JSON')
  // Plain words, such as "OK", say that a change is done, and hold nothing to read.
  return {data: undefined as Data, status}
}
