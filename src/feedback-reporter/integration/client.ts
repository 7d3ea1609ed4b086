import {readOutside} from '@/platform/outsideServices'

/** How an outside service is reached. A new account makes a new one, so that no request on its way changes. */
export interface Client {
  /** With "/" at its end. */
  baseURL: string
  headers: Record<string, string>
}

interface Options {
  params?: Record<string, string>
  body?: unknown
}

/** Testers may sign out while their report is on its way. */
export const ask = <Answer>(
  {baseURL, headers}: Client,
  method: 'GET' | 'POST',
  path: string,
  {params, body}: Options = {},
): Promise<Answer> => {
  const query = params ? `?${new URLSearchParams(params)}` : ''
  const json = body === undefined ? undefined : {'Content-Type': 'application/json'}
  return readOutside<Answer>(`${baseURL}${path}${query}`, {
    method,
    headers: {...headers, ...json},
    body: body === undefined ? undefined : JSON.stringify(body),
    outlivesSession: true,
  })
}
