/*
 * Runs sign-outs through a real store against a fake `fetch` that records each request. Every test
 * starts with a stored pair of tokens and a fake clock, so waits are stepped through by hand. The
 * cases cover a silent back end, an expired access token, and a tab that has no session of its
 * own.
 */
import {keyValueStore} from '@/platform/keyValueStore'
import {secureStore} from '@/platform/secureStore'
import {getBearer, readRefreshToken, REFRESH_TOKEN_KEY, removeToken, setToken} from '../http/tokens'
import {createAppStore} from '../store'
import {loginUser, logoutUser} from './actions'

type Answer = (path: string, authorization?: string) => Response | Promise<Response>

let sent: {path: string; authorization?: string; refreshToken?: string}[]
const answerWith = (answer: Answer) => {
  sent = []
  globalThis.fetch = async (address, init) => {
    const {pathname: path} = new URL(String(address), 'http://zunto.example')
    const {authorization} = Object.fromEntries(new Headers(init?.headers))
    // A request without a body is read as an empty object, which leaves `refreshToken` undefined.
    const {refreshToken} = JSON.parse(String(init?.body ?? '{}'))
    sent.push({path, authorization, refreshToken})
    return answer(path, authorization)
  }
}

beforeEach(async () => {
  jest.useFakeTimers()
  await setToken('access', 'refresh')
})
afterEach(() => jest.useRealTimers())

test('a session ends at once, and whoever signs in waits five seconds for a silent back end', async () => {
  answerWith(() => new Promise(() => {}))
  const {store} = createAppStore()
  void store.dispatch(logoutUser())
  expect(getBearer()).toBeUndefined()
  expect(store.getState().currentUser.hasUserLoggedOut).toBe(true)

  void store.dispatch(loginUser({username: 'theo@zunto.example', password: 'Zunto2026!'}))
  // At 4900 ms only the sign-out has been sent; 200 ms more pass the five-second mark, and the
  // sign-in goes out.
  await jest.advanceTimersByTimeAsync(4900)
  expect(sent).toEqual([{path: '/users/logout', authorization: 'Bearer access', refreshToken: 'refresh'}])
  await jest.advanceTimersByTimeAsync(200)
  expect(sent.map(({path}) => path)).toEqual(['/users/logout', '/users/login'])
})

// Each row gives a name, the stored flags, the refresh token on the device and what is left of it.
// The session's own token is removed, or replaced by the renewed one if a touch signs in with it;
// a different token stays as it was.
test.each([
  ['nothing', {}, 'refresh', null],
  ['what a touch signs in with', {userBiometricOption: 'TouchID'}, 'refresh', 'next'],
  ['what another tab’s session has stored', {}, 'its own', 'its own'],
])(
  'a back end that wants a new token to hear of the sign-out gets one, and the device keeps %s',
  async (_what, flags, stored, kept) => {
    answerWith((path, authorization) => {
      if (path === '/users/token') return Response.json({accessToken: 'new', refreshToken: 'next'})
      // The old access token gets a 401, which leads to `/users/token`; only the new one is
      // accepted.
      return Response.json({}, {status: authorization === 'Bearer new' ? 200 : 401})
    })
    const {store, hasReadStorage} = createAppStore()
    await hasReadStorage
    // Another tab may have written both.
    await keyValueStore.set('@zunto', JSON.stringify({data: flags}))
    await secureStore.set(REFRESH_TOKEN_KEY, stored)
    await store.dispatch(logoutUser())
    await jest.advanceTimersByTimeAsync(100)
    expect(sent.at(-1)).toEqual({path: '/users/logout', authorization: 'Bearer new', refreshToken: 'next'})
    expect(getBearer()).toBeUndefined()
    expect(await readRefreshToken()).toBe(kept)
    expect(store.getState().requests.errored).toEqual([])
  },
)

test('whoever isn’t signed in here ends no session of another tab', async () => {
  answerWith(() => Response.json({}))
  // Undoes the tokens that `beforeEach` has set.
  await removeToken()
  await secureStore.set(REFRESH_TOKEN_KEY, 'another tab’s')
  await createAppStore().store.dispatch(logoutUser())
  await jest.advanceTimersByTimeAsync(100)
  // `toEqual` passes over undefined fields but not over extra values, so this also shows that no
  // token was sent.
  expect(sent).toEqual([{path: '/users/logout'}])
})
