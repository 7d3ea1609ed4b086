/*
 * Renders the hook where no passed first launch is stored, and checks that a stored refresh token
 * outlives it only when some member's id is on the device.
 */
import {renderHook, waitFor} from '@testing-library/react-native'
import {secureStore} from '@/platform/secureStore'
import {REFRESH_TOKEN_KEY} from '@/store/http/tokens'
import {setStorageItem} from '@/store/storage/actions'
import {store} from '@/store/store'
import {useFirstLaunch} from './useFirstLaunch'

test.each([
  ['of an installation that was removed go', '', null],
  ['of whoever has signed in on this one stay', 'm1', 't0ken'],
])('without a passed first launch, the tokens %s', async (_, value, left) => {
  await secureStore.set(REFRESH_TOKEN_KEY, 't0ken')
  store.dispatch(setStorageItem({key: 'userBiometricMemberId', value}))
  const {result} = renderHook(useFirstLaunch)
  // isRead turns true after the removal has been awaited, so the token can be checked from here
  // on.
  await waitFor(() => expect(result.current.isRead).toBe(true))
  expect(await secureStore.get(REFRESH_TOKEN_KEY)).toBe(left)
})
