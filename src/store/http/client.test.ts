/*
 * Drives the HTTP client against a replaced fetch and checks what reaches the wire and what the
 * caller gets back. Most tests hand answerWith a function that answers by path and token, then
 * read the recorded requests to see how often tokens were renewed, what was repeated and with
 * which bearer. Before each test a session with the tokens "old" and "refresh" begins, and the
 * sign-out is a mock that really removes the token. The token store and the pending renewal are
 * module state that tests share, so a test has to leave no request hanging; the hook after each
 * one releases whatever still waits for the late answer.
 */
import {secureStore} from '@/platform/secureStore'
import {RequestFailure} from './RequestFailure'
import {apiClient} from './client'
import {onRenewalFailed} from './renewal'
import {getBearer, readRefreshToken, REFRESH_TOKEN_KEY, removeToken, setToken} from './tokens'

type Reply = {status: number; body?: unknown} | 'offline'
interface Sent {
  path: string
  bearer?: string
  refreshToken?: string | null
}

/**
 * Begins anew with each call of answerWith, so tests that replace fetch themselves must not read
 * it.
 */
let sent: Sent[]
/** Arrives when the test says so. */
let late: Promise<Reply>
let answerLate: (reply: Reply) => void
const signOut = jest.fn(removeToken)

/** Answers each request by what it asks for and by the token it carries. */
const answerWith = (reply: (request: Sent) => Reply | Promise<Reply>) => {
  // Must precede the first request, since an answer may depend on how many have been sent.
  sent = []
  globalThis.fetch = (async (address: string, {headers}: {headers: Record<string, string>}) => {
    // The base serves only an address that has no origin of its own; without it such an address
    // could not be parsed.
    const {pathname, searchParams} = new URL(address, 'http://zunto.example')
    const refreshToken = searchParams.get('refreshToken')
    const request = {path: pathname, bearer: headers.authorization, refreshToken}
    // Recorded before the answer is worked out, so a reply function already counts its own request
    // in the length.
    sent.push(request)
    const answer = await reply(request)
    // The message quotes a secret on purpose: the test on what a failure holds would find it if
    // send passed the platform's error on.
    if (answer === 'offline') throw new TypeError('secret-password could not be sent')
    // A reply without a body becomes "{}", which is JSON but holds no tokens and no statusCode.
    const {status, body = {}} = answer
    return {ok: status < 400, status, text: async () => JSON.stringify(body)}
  }) as unknown as typeof fetch
}

const renewed = {status: 200, body: {accessToken: 'new', refreshToken: 'next'}}
const refused = {status: 401, body: {message: 'token'}}
/**
 * The renewal succeeds whatever bearer it carries; everything else is refused until it comes with
 * the new token.
 */
const expired = ({path, bearer}: Sent): Reply => {
  if (path === '/users/token') return renewed
  return bearer === 'Bearer new' ? {status: 200, body: 'family'} : refused
}
/**
 * Unlike the client's function of the same name, this gives undefined rather than 0 when no answer
 * arrived, and it throws if the request succeeded and there is no failure to look at.
 */
const statusOf = (failure: unknown) => (failure as RequestFailure).response?.status
/**
 * Turns a rejection into a value, with undefined for success. The handler is attached at once, so
 * a failure may be awaited much later without counting as unhandled.
 */
const failureOf = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (failure: unknown) => failure,
  )

beforeEach(async () => {
  // The executor runs at once, so answerLate belongs to this test's promise before the test
  // begins.
  late = new Promise((resolve) => {
    answerLate = resolve
  })
  await removeToken()
  onRenewalFailed(signOut)
  // Clears the recorded calls but keeps removeToken as the implementation, so that a refused
  // renewal really ends the session.
  signOut.mockClear()
  await setToken('old', 'refresh')
})

afterEach(() => {
  // Ends requests that a test left waiting. Where the test has answered already, this second call
  // does nothing.
  answerLate('offline')
  jest.useRealTimers()
})

test.each(['/users', 'users/biometric-login', '/users/session'])(
  '%s is repeated with a new token',
  async (path) => {
    answerWith(expired)
    expect((await apiClient.get(path)).data).toBe('family')
    // The refused request, the renewal, which carries the old bearer too, and the repeat.
    expect(sent.map(({bearer}) => bearer)).toEqual(['Bearer old', 'Bearer old', 'Bearer new'])
    expect(await readRefreshToken()).toBe('next')
    expect(signOut).not.toHaveBeenCalled()
  },
)

/** What still runs when a request has already failed. */
const settle = () => new Promise((resolve) => setTimeout(resolve))
/**
 * Matches the leading slash because the recorded path comes from a parsed URL, even where the
 * caller left it out.
 */
const isRenewal = ({path}: Sent) => path === '/users/token'

test('all that is refused at once is repeated with the same new token', async () => {
  answerWith(expired)
  const answers = await Promise.all(['/users', '/cards/balance', '/tasks'].map((path) => apiClient.get(path)))
  expect(answers.map(({data}) => data)).toEqual(Array(3).fill('family'))
  // All three leave with the old token. The first refusal starts the renewal, and the others
  // either join it or find the new bearer already there.
  expect(sent.filter(isRenewal)).toHaveLength(1)
})

// The columns are the renewal's answer, the repeat's answer, the status the caller sees and
// whether the session survives. A renewal that fails without ending the session gives the caller
// the first refusal, 401. Of the two 404 answers only the one with a statusCode in its body comes
// from the back end itself, so only that one signs out; 429 never does, even with one.
test.each<[string, Reply, Reply, number | undefined, boolean]>([
  ['a refused renewal', {status: 403}, refused, 403, false],
  ['a repeat whose new token is refused, too', renewed, refused, 401, false],
  ['a renewal without an answer', 'offline', refused, 401, true],
  ['a renewal that a server trips over', {status: 503}, refused, 401, true],
  ['a renewal that has to wait', {status: 429, body: {statusCode: 429}}, refused, 401, true],
  ['a renewal for a session that is gone', {status: 404, body: {statusCode: 404}}, refused, 404, false],
  ['a renewal that a gateway can’t pass on', {status: 404}, refused, 401, true],
  ['a renewal without tokens', {status: 200}, refused, 401, true],
  ['a repeat refused for another reason', renewed, {status: 403}, 403, true],
  ['a repeat that a server trips over', renewed, {status: 500}, 500, true],
  ['a repeat without an answer', renewed, 'offline', undefined, true],
])('%s', async (_name, renewal, repeat, status, staysSignedIn) => {
  answerWith((request) => {
    if (isRenewal(request)) return renewal
    return request.bearer === 'Bearer new' ? repeat : refused
  })
  const failures = await Promise.all([
    failureOf(apiClient.post('/cards/transfer')),
    failureOf(apiClient.get('/users')),
  ])
  expect(statusOf(failures[0])).toBe(status)
  expect(sent.filter(isRenewal)).toHaveLength(1)
  // Two requests fail, yet one sign-out is due: they share the renewal, and after a refused repeat
  // the session ends only while the bearer is still the one refused.
  expect(signOut).toHaveBeenCalledTimes(staysSignedIn ? 0 : 1)
  expect(!!getBearer()).toBe(staysSignedIn)
})

/** Begins a hundred requests while another one has the token renewed. */
const beginMeanwhile = async (renewal: Reply) => {
  const begun: Promise<unknown>[] = []
  answerWith(async (request) => {
    if (isRenewal(request)) {
      // The renewal's fetch is called while renew is still being started, before its promise is
      // stored. Without this pause the hundred would begin too early to find it and would leave
      // with the old token.
      await settle()
      for (let n = 0; n < 100; n += 1) begun.push(failureOf(apiClient.post(`/tasks/${n}`)))
      // Gives the hundred time to be sent, should they fail to wait.
      await settle()
      return renewal
    }
    // The repeat of the first request hangs, so the hundred can finish only if they wait for the
    // renewal alone.
    return request.path === '/users' && request.bearer === 'Bearer new' ? late : expired(request)
  })
  const first = failureOf(apiClient.get('/users'))
  // Waiting for an empty list would end at once, before anything has begun.
  while (begun.length === 0) await settle()
  const failures = await Promise.all(begun)
  // The first request is handed on inside an object and not awaited, since after a good renewal it
  // hangs until the test is over.
  return {first, failures, tasks: sent.filter(({path}) => path.startsWith('/tasks'))}
}

test('what begins during a renewal waits for the new token, and not for what is repeated', async () => {
  const {failures, tasks} = await beginMeanwhile(renewed)
  expect(new Set(failures)).toEqual(new Set([undefined]))
  expect(tasks.map(({bearer}) => bearer)).toEqual(Array(100).fill('Bearer new'))
  expect(sent.filter(isRenewal)).toHaveLength(1)
})

test('what has waited for a renewal in vain was never sent, and is told so', async () => {
  const {first, failures, tasks} = await beginMeanwhile('offline')
  // The hundred never left, and a failure without a status would suggest that their outcome is
  // unknown. They get the 401 of the request that set off the renewal.
  expect(new Set([await first, ...failures].map(statusOf))).toEqual(new Set([401]))
  expect(tasks).toEqual([])
  expect(signOut).not.toHaveBeenCalled()
})

test('a renewal is waited for no longer than other answers', async () => {
  jest.useFakeTimers()
  globalThis.fetch = async (address, init) => {
    if (!String(address).includes('/users/token')) return new Response('{}', {status: 401})
    // Settles only through the signal that send aborts, so both requests would hang if the renewal
    // had no limit.
    return new Promise((_, reject) => init?.signal?.addEventListener('abort', reject))
  }
  const first = failureOf(apiClient.get('/users'))
  await jest.advanceTimersByTimeAsync(1000)
  // Begins one second into the renewal and waits for it, so it has to fail along with it.
  const second = failureOf(apiClient.post('/cards/transfer'))
  await jest.advanceTimersByTimeAsync(60_000)
  expect([await first, await second].map(statusOf)).toEqual([401, 401])
})

test.each(['/users/login', '/users/biometric-login', '/users/session'])(
  '%s ends with a sign-out, and a late refusal leaves the next session alone',
  async (path) => {
    await removeToken()
    answerWith(() => late)
    const signIn = failureOf(apiClient.post(path, {}))
    await settle()
    await removeToken()
    expect(await signIn).toBeInstanceOf(RequestFailure)
    await setToken('theirs', 'their refresh')
    // The caller has its failure already, so this 401 must not lead to another removal of tokens,
    // which would now hit the new session.
    answerLate(refused)
    await settle()
    expect(getBearer()).toBe('Bearer theirs')
  },
)

test.each(['/users/login', '/users/biometric-login', '/users/session'])(
  '%s waits for no renewal',
  async (path) => {
    answerWith((request) => {
      if (isRenewal(request)) return late
      return request.path === path ? {status: 200} : refused
    })
    // Its renewal hangs on the late answer, so a sign-in that waited for it would never end here.
    void failureOf(apiClient.get('/users'))
    await settle()
    expect((await apiClient.post(path, {})).status).toBe(200)
  },
)

test('an old token that is refused after its renewal is not renewed again', async () => {
  answerWith((request) =>
    request.path === '/late' && request.bearer === 'Bearer old' ? late : expired(request),
  )
  const slow = apiClient.get('/late')
  await apiClient.get('/users')
  // By now the bearer is "new" while the refused request carried "old", so it goes straight to the
  // repeat.
  answerLate(refused)
  expect((await slow).data).toBe('family')
  expect(sent.filter(isRenewal)).toHaveLength(1)
})

test('whoever signs in during the last member’s renewal waits for nothing of theirs', async () => {
  answerWith((request) => {
    if (isRenewal(request)) return late
    return request.bearer === 'Bearer theirs' ? {status: 200, body: 'their family'} : refused
  })
  const requests = [failureOf(apiClient.get('/users'))]
  // Lets the refusal arrive and the renewal begin, so that the next request is held back instead
  // of sent.
  await settle()
  requests.push(failureOf(apiClient.get('/cards/balance')))
  // Rejects the hanging renewal, which also clears it; otherwise the next member's first request
  // would wait for it.
  await removeToken()
  expect(await Promise.all(requests)).toEqual([expect.any(RequestFailure), expect.any(RequestFailure)])
  await setToken('theirs', 'their refresh')
  expect((await apiClient.get('/users')).data).toBe('their family')
  expect(sent.some(({path}) => path === '/cards/balance')).toBe(false)
})

test.each<[string, Reply]>([
  ['a change', {status: 200}],
  ['a change whose answer was lost', 'offline'],
])('what was read before %s is read again', async (_name, reply) => {
  answerWith(async ({path}) => {
    if (path === '/cards/transfer') return reply
    // Only the first reading sends a change while it is under way. The order is reading, change,
    // reading, so the first answer would say 2 and the one that counts says 3.
    if (sent.length === 1) await apiClient.post('/cards/transfer').catch(() => undefined)
    return {status: 200, body: sent.length}
  })
  expect((await apiClient.get('/cards/balance')).data).toBe(3)
})

test('a good answer counts, though it was to be read again and that failed', async () => {
  answerWith(async ({path}) => {
    if (path !== '/cards/balance') return {status: 200}
    // The second reading fails, and as nobody signed out meanwhile, the first answer is returned.
    if (sent.length > 1) return 'offline'
    await apiClient.post('/cards/transfer')
    return {status: 200, body: 'balance'}
  })
  expect((await apiClient.get('/cards/balance')).data).toBe('balance')
})

// The number is 2 where the change can show in what is read and 1 where it can't: a task instance
// may alter the payouts, but the balance gives way only to changes that move money.
test.each([
  ['/users', 'cards/status', 2],
  ['/users', '/users/1/edit-child-invite', 2],
  ['/users/1/transactions', '/transactions/2/reactions', 2],
  ['/transactions/upcoming', '/users/1/allowance', 2],
  ['/task-payouts/active', 'task-instances/3', 2],
  ['/interac/requests', '/interac/requests/4', 2],
  ['/notifications/unread', '/notifications/mark-as-read', 2],
  ['/users', '/notifications/mark-as-read', 1],
  ['/notifications', '/notifications/mark-as-read', 1],
  ['cards/balance', 'task-instances/3', 1],
  ['/users/1/transactions', '/users/validate-password', 1],
])('%s beside a change at %s is read %i times', async (path, change, times) => {
  const readings = () => sent.filter((each) => each.path.endsWith(path))
  answerWith(async (request) => {
    // The change is sent beside the first reading only, or each new reading would be overtaken
    // again without end.
    if (request.path.endsWith(path) && readings().length === 1) await apiClient.patch(change)
    return {status: 200}
  })
  await apiClient.get(path)
  expect(readings()).toHaveLength(times)
})

test('a session is renewed as itself, whoever has signed in in another tab', async () => {
  // Changes the stored token but not the one this session holds in memory, which the renewal must
  // use.
  await secureStore.set(REFRESH_TOKEN_KEY, 'of somebody else')
  answerWith(expired)
  await apiClient.get('/users')
  expect(sent[1]).toMatchObject({path: '/users/token', refreshToken: 'refresh'})
})

test('a refused password drops the token and renews nothing', async () => {
  answerWith(() => refused)
  expect(statusOf(await failureOf(apiClient.post('/users/login', {})))).toBe(401)
  expect(sent).toHaveLength(1)
  expect(getBearer()).toBeUndefined()
})

test.each([
  ['/users', 'refresh'],
  // The renewal has used up the old one, and a later biometric sign-in needs one that counts.
  ['/users/token', 'next'],
])('a sign-out before the answer of %s holds', async (slowPath, kept) => {
  answerWith(async (request) => {
    if (request.path === slowPath) await removeToken()
    return expired(request)
  })
  expect(await failureOf(apiClient.get('/users'))).toBeInstanceOf(RequestFailure)
  // The request fails at the sign-out, but a renewal under way goes on and stores its new refresh
  // token afterwards.
  await settle()
  expect(getBearer()).toBeUndefined()
  expect(await readRefreshToken()).toBe(kept)
})

test('a renewal that ends after the next sign-in leaves that member’s tokens alone', async () => {
  answerWith(async (request) => {
    if (request.path === '/users/token') {
      // The answer arrives when the refresh token in memory is no longer the one sent, so the new
      // pair must not be set as the session's tokens.
      await removeToken()
      await setToken('theirs', 'their refresh')
    }
    return expired(request)
  })
  expect(statusOf(await failureOf(apiClient.get('/users')))).toBe(401)
  await settle()
  expect(getBearer()).toBe('Bearer theirs')
  expect(await readRefreshToken()).toBe('their refresh')
})

test.each<[string, Reply | Promise<Reply>]>([
  ['arrives after the sign-out reaches nobody', {status: 200, body: 'card number'}],
  ['never arrives is waited for no longer than the sign-out', new Promise(() => {})],
])('an answer that %s', async (_name, reply) => {
  // The clock stands still, so no time limit can end the request; only the sign-out can.
  jest.useFakeTimers()
  answerWith(async () => {
    await removeToken()
    return reply
  })
  expect(await failureOf(apiClient.get('/cards/details'))).toBeInstanceOf(RequestFailure)
})

test.each([
  ['at all', 60, undefined],
  ['after a sign of life', 59 + 60, 59_000],
])(
  'a server that says nothing %s for a minute is out of reach, but not because the phone slept',
  async (_, seconds, firstSign) => {
    jest.useFakeTimers()
    const aborted = jest.fn()
    globalThis.fetch = (_address, init) => {
      const silence = new Promise<never>((__, reject) =>
        init?.signal?.addEventListener('abort', () => {
          aborted()
          reject(new Error('aborted'))
        }),
      )
      // The head arrives, but its text stays silent until the abort.
      const head = {ok: true, status: 200, text: () => silence} as unknown as Response
      return firstSign ? new Promise((resolve) => setTimeout(() => resolve(head), firstSign)) : silence
    }
    const failure = failureOf(apiClient.get('/users'))
    // Moves the clock on by an hour without running timers, as when a phone sleeps; that hour must
    // not count as silence.
    jest.setSystemTime(Date.now() + 3_600_000)
    // One second short of the limit. A head after 59 seconds starts the minute again, so that case
    // holds out at 118 seconds and ends at 119.
    await jest.advanceTimersByTimeAsync((seconds - 1) * 1000)
    expect(aborted).not.toHaveBeenCalled()
    await jest.advanceTimersByTimeAsync(1000)
    expect(await failure).toMatchObject({message: 'No answer arrived'})
  },
)

test('a picture has the time that it takes over a poor connection', async () => {
  jest.useFakeTimers()
  globalThis.fetch = () =>
    new Promise((resolve) => setTimeout(() => resolve(new Response('"read"')), 150_000))
  // The length of the body is handed to the watch over silence, so an upload this large may take
  // 150 seconds where a small request gets 60.
  const request = apiClient.post('/idv/verify', {picture: 'x'.repeat(2_000_000)})
  await jest.advanceTimersByTimeAsync(150_000)
  expect((await request).data).toBe('read')
})

test('a request sent after the sign-out does not bring the session back', async () => {
  await removeToken()
  answerWith(expired)
  expect(statusOf(await failureOf(apiClient.get('/cards/balance')))).toBe(401)
  // No renewal is tried, although the device still holds a refresh token: without a session only a
  // sign-in may use it.
  expect(sent).toHaveLength(1)
  expect(getBearer()).toBeUndefined()
})

test('a face or finger refused after the sign-out is asked for once more with a new token', async () => {
  await removeToken()
  answerWith(expired)
  expect((await apiClient.post('/users/biometric-login', {})).status).toBe(200)
  // The sign-in, the renewal with the stored refresh token, and the sign-in again, now with the
  // new access token.
  expect(sent.map(({bearer}) => bearer)).toEqual([undefined, undefined, 'Bearer new'])
})

test.each([
  ['a change told in plain words is done', 'PATCH', 'OK', true],
  ['a gateway’s page answers nothing', 'PATCH', '\n<!doctype html>', false],
  ['half a record is an answer that broke off', 'PATCH', '{"memberId": "1', false],
  ['whoever reads is due more than words', 'GET', 'OK', false],
])('%s', async (_name, method, text, isDone) => {
  globalThis.fetch = async () => new Response(text)
  const request = method === 'GET' ? apiClient.get('/users') : apiClient.patch('/users/1/resend-child-invite')
  // Errors are compared by their message here, so a failure for another reason would not pass.
  expect(await failureOf(request)).toEqual(isDone ? undefined : new RequestFailure('The answer is not JSON'))
})

test('a failure holds nothing that was sent', async () => {
  answerWith(() => 'offline')
  const failure = await failureOf(apiClient.post('/users/secret-code/accept', {password: 'secret-password'}))
  expect(failure).toBeInstanceOf(RequestFailure)
  // A spread leaves out the message, which an error holds as a non-enumerable property, so it is
  // added by hand.
  expect(JSON.stringify({...(failure as object), message: (failure as Error).message})).not.toContain(
    'secret',
  )
})

test.each([
  ['GET', 200, {}, false],
  ['POST', 200, {'content-length': '120'}, false],
  ['POST', 200, {'content-length': '0'}, true],
  ['GET', 200, {'content-length': '0'}, true],
  ['GET', 204, {}, true],
] as const)(
  'an empty answer to %s with status %s and %j counts: %s',
  async (method, status, headers, counts) => {
    // A Response with status 204 may not be given a body, not even an empty string, or its
    // constructor throws.
    globalThis.fetch = async () => new Response(status === 204 ? null : '', {status, headers})
    const request = method === 'GET' ? apiClient.get('/cards') : apiClient.post('/cards')
    expect((await failureOf(request)) === undefined).toBe(counts)
  },
)
