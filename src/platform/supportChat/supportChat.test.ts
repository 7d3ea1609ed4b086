/*
 * Checks who is known to the messenger after registering and signing out. The mock begins with
 * claire known and refuses a login until she has been logged out, as after a restart of the phone.
 * Both tests share its state and that of `supportChat`, so the second one relies on the first
 * one's `start`.
 */
import messenger from '@intercom/intercom-react-native'
import {supportChat} from '.'

jest.mock('@intercom/intercom-react-native', () => {
  let known = {userId: 'claire'}
  const login = jest.fn(async (user: {userId: string}) => {
    if (known.userId) throw new Error('Somebody is there already')
    known = user
  })
  return {
    __esModule: true,
    default: {
      initialize: async () => true,
      fetchLoggedInUserAttributes: async () => known,
      logout: jest.fn(async () => {
        known = {userId: ''}
      }),
      loginUserWithUserAttributes: login,
    },
  }
})

test('a child doesn’t write as the parent who used the phone before a restart', async () => {
  supportChat.start({appId: 'app', androidApiKey: 'key', iosApiKey: 'key'})
  await supportChat.register({userId: 'theo'})
  expect(await messenger.fetchLoggedInUserAttributes()).toMatchObject({userId: 'theo'})
})

test('who signs out while the messenger is being reached stays unknown to it', async () => {
  const registered = supportChat.register({userId: 'claire'})
  // `register` has already noted the count of clearings and still waits for the messenger. This
  // call raises the count, so claire's login is given up.
  await supportChat.clear()
  await registered
  expect(await messenger.fetchLoggedInUserAttributes()).toMatchObject({userId: ''})
})
