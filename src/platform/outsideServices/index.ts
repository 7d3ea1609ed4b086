import {readAnswerText} from '../answerText'

/** An iPhone gives up after about as long; an Android phone would wait for ever, and whoever signs in with it. */
const LONGEST_SILENCE = 60

/** Characters a second over a poor connection. Nobody tells how far an upload has come. */
const SLOWEST_UPLOAD = 20_000

/** Counts seconds while the application runs: when a phone wakes up, the answer may be waiting to be read. */
export const watchSilence = (uploaded: number, giveUp: () => void) => {
  let left = LONGEST_SILENCE + Math.floor(uploaded / SLOWEST_UPLOAD)
  const timer = setInterval(() => {
    left -= 1
    if (left === 0) giveUp()
  }, 1000)
  return {
    hear: () => {
      left = LONGEST_SILENCE
    },
    stop: () => clearInterval(timer),
  }
}

interface OutsideRequest {
  method?: string
  headers?: Record<string, string>
  body?: string | ArrayBuffer | FormData
  /** Length of a body that doesn't tell it. */
  size?: number
  /** Ends the call earlier. */
  signal?: AbortSignal
  /** For what doesn't belong to the member who is signed in. */
  outlivesSession?: boolean
}

const lengthOf = (body: OutsideRequest['body']) => {
  if (typeof body === 'string') return body.length
  return body instanceof ArrayBuffer ? body.byteLength : 0
}

const endings = new Set<() => void>()

/** Whatever a member waits for ends with the session. */
export const endOutsideCalls = () => endings.forEach((end) => end())

/**
 * Asks a service that isn't our back end, so neither our headers nor the member's token go there. Fails when no whole
 * answer comes; whether it is a yes, its status tells.
 */
export const askOutside = async (
  address: string,
  {signal, outlivesSession = false, body, size = lengthOf(body), ...request}: OutsideRequest = {},
) => {
  const call = new AbortController()
  const end = () => call.abort()
  const silence = watchSilence(size, end)
  if (!outlivesSession) endings.add(end)
  signal?.addEventListener('abort', end)
  try {
    if (signal?.aborted) end()
    const answer = await fetch(address, {...request, body, signal: call.signal})
    silence.hear()
    return {ok: answer.ok, status: answer.status, text: await readAnswerText(answer, silence.hear)}
  } catch {
    // The platform's own error may quote the whole request.
    throw new Error('No answer arrived from outside')
  } finally {
    silence.stop()
    endings.delete(end)
    signal?.removeEventListener('abort', end)
  }
}

/** What a service says in JSON; a no is a failure, too. */
export const readOutside = async <Answer>(address: string, request?: OutsideRequest): Promise<Answer> => {
  const {ok, status, text} = await askOutside(address, request)
  if (!ok) throw new Error(`The service answered with status ${status}`)
  return JSON.parse(text)
}
