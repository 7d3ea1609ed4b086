/*
 * Holds both stores of doubts to the same rules, which differ only in how long a doubt lasts. The
 * clock is faked, so ages are exact to the millisecond.
 */
import {doubtsInMemory} from './doubts'
import {keptOrders} from './keptOrders'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const MINUTE = 60_000

describe.each([
  ['in memory', doubtsInMemory, 10 * MINUTE],
  ['on the device', keptOrders, 24 * 60 * MINUTE],
])('a doubt %s', (_, {find, keep, settle}, longest) => {
  test('ends with its own order, and not with an older equal one', async () => {
    const older = {since: Date.now()}
    const newer = {since: older.since + 1, before: ['transfer']}
    await keep('order', older)
    await keep('order', newer)
    // Settling compares `since`, so an order one millisecond older leaves the newer doubt in
    // place.
    await settle('order', older)
    expect(await find('order')).toEqual(newer)
    await settle('order', newer)
    expect(await find('order')).toBeUndefined()
  })

  test('answers for no later order', async () => {
    await keep('order', {since: Date.now()})
    jest.setSystemTime(Date.now() + longest - 1)
    // In memory, 599,999 ms still counts and 600,000 doesn't.
    expect(await find('order')).toBeDefined()
    jest.setSystemTime(Date.now() + 1)
    expect(await find('order')).toBeUndefined()
  })
})
