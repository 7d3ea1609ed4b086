/*
 * Checks which token each platform hands out, with the system's token and the iOS module replaced
 * by mocks.
 */
import {Platform} from 'react-native'
import {push} from '.'

jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    getToken: async (systemToken: string) => `service's for ${systemToken}`,
  }),
}))
jest.mock('expo-notifications', () => ({getDevicePushTokenAsync: async () => ({data: 'system'})}))

// Also puts back `Platform.OS`, which each row replaces.
afterEach(() => jest.restoreAllMocks())

// On Android 'system' comes back as it is; on iOS the native module turns it into "service's for
// system", and the plain one is the second answer.
test.each([
  ['android', 'system', null],
  ['ios', "service's for system", 'system'],
] as const)('%s gives the push service’s token, and an iPhone its own too', async (os, token, apnsToken) => {
  jest.replaceProperty(Platform, 'OS', os)
  expect([await push.getToken(), await push.getApnsToken()]).toEqual([token, apnsToken])
})
