/*
 * Turns Node's message into a plain record that handlers can use without waiting for the stream.
 * Bodies and cookies that can't be decoded fall back to something harmless, while a body beyond
 * the limit makes the reading fail.
 */
import type {IncomingMessage} from 'node:http'

const MAX_BODY = 20 * 1024 * 1024

/** A request that has been read to its end. */
export interface Request {
  method: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  cookies: Record<string, string>
  origin: string
  bytes: Buffer
  /** Read from JSON or a form; empty when it is neither. */
  body: Record<string, unknown>
}

const readBytes = async (message: IncomingMessage) => {
  const parts: Buffer[] = []
  let length = 0
  for await (const part of message) {
    length += part.length
    // Checked with each part, so an oversized body isn't gathered in full first.
    if (length > MAX_BODY) throw new Error('The body is too large')
    parts.push(part)
  }
  return Buffer.concat(parts)
}

const readBody = (bytes: Buffer, type = ''): Record<string, unknown> => {
  const text = bytes.toString('utf8')
  if (type.includes('x-www-form-urlencoded')) return Object.fromEntries(new URLSearchParams(text))
  try {
    const body = JSON.parse(text)
    // A bare null, number or string becomes an empty record, so handlers can take fields from it;
    // an array passes as it is.
    return typeof body === 'object' && body !== null ? body : {}
  } catch {
    return {}
  }
}

/** Cookies of other programs on localhost come along too, in whatever form they have. */
const decodeCookie = (value: string) => {
  try {
    return decodeURIComponent(value)
  } catch {
    return value
  }
}

/**
 * Only the first equals sign divides: "a=b=c" gives a the value "b=c". Of two cookies with one
 * name the later stays.
 */
const readCookies = (header = '') =>
  Object.fromEntries(
    header
      .split(';')
      .map((pair) => pair.trim().split('='))
      .filter(([name]) => name)
      .map(([name, ...value]) => [name, decodeCookie(value.join('='))]),
  )

export const readRequest = async (message: IncomingMessage): Promise<Request> => {
  const origin = `http://${message.headers.host ?? 'localhost'}`
  // Node gives only the path and query, and URL needs an origin to parse them.
  const url = new URL(message.url ?? '/', origin)
  const bytes = await readBytes(message)
  return {
    method: message.method ?? 'GET',
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    headers: Object.fromEntries(
      Object.entries(message.headers).map(([name, value]) => [name, String(value)]),
    ),
    cookies: readCookies(message.headers.cookie),
    origin,
    bytes,
    body: readBody(bytes, message.headers['content-type']),
  }
}
