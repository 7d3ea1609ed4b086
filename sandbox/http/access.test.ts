/*
 * Checks a running sandbox over HTTP: who may reach whom, how refusals and prepared failures are
 * answered, and how settings and cookies are treated. One server serves all the tests, and a
 * header on each call names the world it is meant for. Tests that prepare something first make a
 * world under a key of their own, so what they set up doesn't meet the others.
 */
import {startSandbox} from '../server'

type Sandbox = Awaited<ReturnType<typeof startSandbox>>
let sandbox: Sandbox

beforeAll(async () => {
  // Port 0 lets the system pick a free port, which is why calls go by the sandbox's address.
  sandbox = await startSandbox({port: 0})
})
afterAll(() => sandbox.stop())

/**
 * What a sign-in returns can be passed as the last argument: its token is used and its member id
 * ignored. A GET goes without a body because fetch throws when given one.
 */
const ask = async (world: string, method: string, path: string, {token = '', body = {}} = {}) => {
  const answer = await fetch(sandbox.address + path, {
    method,
    headers: {
      'content-type': 'application/json',
      'x-requested-with': 'XMLHttpRequest',
      'x-sandbox-world': world,
      authorization: `Bearer ${token}`,
    },
    body: method === 'GET' ? undefined : JSON.stringify(body),
  })
  // Read as text first, since parsing an empty answer as JSON would throw.
  const text = await answer.text()
  return {status: answer.status, data: text ? JSON.parse(text) : undefined}
}

const signIn = async (world: string, username: string) => {
  const body = {username, password: 'Zunto2026!'}
  const {data} = await ask(world, 'POST', '/users/login', {body})
  return {token: data.accessToken as string, memberId: data.user.memberId as string}
}

test('nobody reaches beyond the own family, and no child acts as a parent', async () => {
  const world = 'family-with-two-kids'
  const claire = await signIn(world, 'claire@zunto.example')
  const noah = await signIn(world, 'noah@zunto.example')
  const stranger = {firstName: 'Ann', lastName: 'Roy', email: 'ann@roy.example', password: 'Zunto2026!'}
  await ask(world, 'POST', '/users/parent', {body: {...stranger, acceptedTermsAndConditions: true} as object})
  const ann = await signIn(world, 'ann@roy.example')

  // The same body is sent by the stranger, by the child himself and at last by his parent.
  const lock = {status: 'DEACTIVATE_ACCOUNT', childMemberId: noah.memberId}
  const attempts = [
    ask(world, 'GET', `/users/${noah.memberId}`, ann),
    ask(world, 'GET', `/users/${noah.memberId}/transactions`, ann),
    ask(world, 'PATCH', '/cards/status', {...ann, body: lock}),
    ask(world, 'PATCH', '/cards/status', {...noah, body: lock}),
    ask(world, 'GET', `/users/${claire.memberId}/transactions`, noah),
  ]
  // Either status counts as a denial.
  for (const {status} of await Promise.all(attempts)) expect([403, 404]).toContain(status)
  // The parent's success shows that the body was valid and that the attempts failed because of who
  // asked. It comes last so that it can't affect them.
  expect((await ask(world, 'PATCH', '/cards/status', {...claire, body: lock})).status).toBe(200)
})

test('only a refused token is answered with 401, and worlds share none', async () => {
  const {token} = await signIn('family-with-two-kids', 'claire@zunto.example')
  expect((await ask('family-with-two-kids', 'GET', '/users', {token})).status).toBe(200)
  // The token was issued in another world, so this one has to refuse it.
  expect((await ask('outage', 'GET', '/users', {token})).status).toBe(401)
  const wrong = {username: 'claire@zunto.example', password: 'wrong'}
  // A wrong password gets 403, because 401 is kept for a refused token.
  expect(await ask('outage', 'POST', '/users/login', {body: wrong})).toMatchObject({
    status: 403,
    data: {statusCode: 403},
  })
})

test('no setting can break out of the page’s settings element', async () => {
  // Written into the page as it stands, this value would end the element early; the match below
  // would then stop at its first closing tag, and the cut-off JSON wouldn't parse.
  const value = '</script><script>alert(1)</script>'
  sandbox.worlds.make('hostile', 'new-parent', {settings: {SUPPORT_EMAIL: value}})
  const answer = await fetch(sandbox.address, {headers: {'x-sandbox-world': 'hostile'}})
  const [, json] =
    /<script id="settings" type="application\/json">(.*?)<\/script>/.exec(await answer.text()) ?? []
  expect(JSON.parse(json).SUPPORT_EMAIL).toBe(value)
})

test('a cookie of another program on localhost locks nobody out', async () => {
  // The lone percent sign makes decodeURIComponent throw. The flag below is expected to be off,
  // which shows that the second cookie was still read and chose the world.
  const cookie = 'theirs=100%; sandbox-world=features-off'
  const answer = await fetch(`${sandbox.address}/config`, {headers: {cookie}})
  expect(await answer.json()).toMatchObject({FEATURE_FLAGS: {PLAY_FEATURE: false}})
})

test.each([
  ['before it answers', 0, 1],
  ['after its answer', 100, 0],
])('a back end that denies its deed has done it %s', async (_when, doneAfter, mailsByThen) => {
  const world = sandbox.worlds.make('denying', 'family-with-two-kids')
  const path = '/users/forgot-password/email'
  // The caller sees a 500 in both cases; the rows differ in whether the mail is already out by
  // then.
  world.nextAnswers.push({path, status: 500, doneAfter, times: 1})
  const body = {email: 'claire@zunto.example'}
  expect((await ask('denying', 'POST', path, {body})).status).toBe(500)
  expect(world.outbox).toHaveLength(mailsByThen)
  // Waits until the last logged request is marked as done, which may happen after its answer. One
  // mail in the end means that the deed was done once, not skipped or repeated.
  while (!world.requests.at(-1)?.isDone) await new Promise((resolve) => setTimeout(resolve, 10))
  expect(world.outbox).toHaveLength(1)
})

test('a token expires on the way', async () => {
  const world = sandbox.worlds.make('expiring', 'family')
  const claire = await signIn('expiring', 'claire@zunto.example')
  // Prepared after the sign-in, so the 401 concerns a token that had been issued properly.
  world.nextAnswers.push({path: '/users', expiresTokens: true, times: 1})
  expect((await ask('expiring', 'GET', '/users', claire)).status).toBe(401)
})
