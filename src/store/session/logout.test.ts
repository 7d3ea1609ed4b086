import {getBearer, setToken} from '../http/tokens'
import {createAppStore} from '../store'
import {logoutUser} from './actions'

test('a back end that never answers keeps nobody signed in', async () => {
  jest.useFakeTimers()
  globalThis.fetch = () => new Promise(() => {})
  await setToken('access', 'refresh')
  const {store} = createAppStore()
  const signingOut = store.dispatch(logoutUser())
  await jest.advanceTimersByTimeAsync(10_000)
  expect(getBearer()).toBeUndefined()
  await signingOut
  expect(store.getState().currentUser.hasUserLoggedOut).toBe(true)
})
