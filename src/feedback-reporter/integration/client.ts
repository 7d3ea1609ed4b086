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

/** A failure tells nothing of what was sent, nor to whom. */
export const ask = async <Answer>(
  {baseURL, headers}: Client,
  method: 'GET' | 'POST',
  path: string,
  {params, body}: Options = {},
): Promise<Answer> => {
  const query = params ? `?${new URLSearchParams(params)}` : ''
  const json = body === undefined ? undefined : {'Content-Type': 'application/json'}
  const answer = await fetch(`${baseURL}${path}${query}`, {
    method,
    headers: {...headers, ...json},
    body: body === undefined ? undefined : JSON.stringify(body),
  })
  if (!answer.ok) throw new Error(`The service answered with status ${answer.status}`)
  return answer.json()
}
