import {getBearer, setToken} from '../http/tokens'
import {createAppStore} from '../store'
import {logoutUser} from './actions'

beforeEach(async () => {
  jest.useFakeTimers()
  globalThis.fetch = () => new Promise(() => {})
  await setToken('access', 'refresh')
})
afterEach(() => jest.useRealTimers())

test('a back end that never answers keeps nobody signed in', async () => {
  const {store} = createAppStore()
  const signingOut = store.dispatch(logoutUser())
  await jest.advanceTimersByTimeAsync(10_000)
  expect(getBearer()).toBeUndefined()
  await signingOut
  expect(store.getState().currentUser.hasUserLoggedOut).toBe(true)
})

test('a slow sign-out does not end the session of whoever came after a quicker one', async () => {
  const {store} = createAppStore()
  const signingOut = store.dispatch(logoutUser())
  await store.dispatch(logoutUser(false))
  await setToken('theirs', 'their refresh')
  store.dispatch({type: 'CURRENT_USER/LOGIN_USER_SUCCESS', payload: {memberId: 'theo', userType: 'Child'}})
  await jest.advanceTimersByTimeAsync(10_000)
  await signingOut
  expect(getBearer()).toBe('Bearer theirs')
  expect(store.getState().currentUser.memberId).toBe('theo')
})
