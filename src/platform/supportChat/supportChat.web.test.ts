/*
 * Checks which calls the web messenger gets as people change, and that a failed import can be
 * repeated. `supportChat` keeps its person and client in the module, so the first test is one
 * running sequence, while the second loads a module of its own.
 */
import * as messenger from '@intercom/messenger-js-sdk'
import {supportChat} from '.'

jest.mock('@intercom/messenger-js-sdk', () => ({
  __esModule: true,
  default: jest.fn(),
  boot: jest.fn(),
  shutdown: jest.fn(),
  update: jest.fn(),
}))

const {boot, shutdown} = jest.mocked(messenger)

test('each person starts with a messenger that has forgotten the one before', async () => {
  supportChat.start({appId: 'app'})
  await supportChat.register({userId: 'claire', hash: 'proof'})
  // The same person again leads only to `update`, so claire appears once among the boots below.
  await supportChat.register({userId: 'claire', email: 'claire@zunto.example'})
  await supportChat.clear()
  await supportChat.register({userId: ''})
  await supportChat.register({userId: 'theo'})

  expect(boot.mock.calls.map(([settings]) => settings)).toEqual([
    {app_id: 'app', user_id: 'claire', user_hash: 'proof'},
    {app_id: 'app'},
    {app_id: 'app', user_id: 'theo'},
  ])
  const lastShutdown = Math.max(...shutdown.mock.invocationCallOrder)
  expect(lastShutdown).toBeLessThan(Math.max(...boot.mock.invocationCallOrder))
  // One before each of the three boots, and one from `clear`.
  expect(shutdown).toHaveBeenCalledTimes(4)
})

test('a messenger that could not be fetched is fetched again', async () => {
  const show = jest.fn()
  let isOffline = true
  // Forgets the loaded modules, so that the `require` below gives a chat that has no client yet
  // and meets the new mock.
  jest.resetModules()
  jest.doMock('@intercom/messenger-js-sdk', () => {
    if (isOffline) throw new Error('offline')
    return {__esModule: true, show}
  })
  const {supportChat: chat}: typeof import('.') = require('.')
  chat.start({appId: 'app'})
  await chat.open()
  isOffline = false
  await chat.open()
  expect(show).toHaveBeenCalledTimes(1)
})
