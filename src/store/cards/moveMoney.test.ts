/*
 * Sends the same deposit twice over a slow connection that refuses it with a 422, and checks that
 * the customer isn't asked whether they want another.
 */
import {apiClient} from '../http/client'
import {nobodyToAsk} from '../orders/changeOnce'
import {storeAfter} from '../testing/renderWithStore'
import {moveMoney} from './moveMoney'

test('whoever was refused on a slow line is asked nothing before the next try', async () => {
  jest.useFakeTimers()
  globalThis.fetch = async (_address, init) => {
    // Holds up history reads and the deposit alike, on the fake clock.
    await new Promise((done) => setTimeout(done, 2700))
    return init?.method === 'GET' ? Response.json([]) : Response.json({type: 'OTHER'}, {status: 422})
  }
  const store = storeAfter()
  const wantsAnother = jest.fn(async () => undefined)
  const deposit = () =>
    store.dispatch(
      moveMoney(
        {
          type: 'DEPOSIT',
          amount: '$20',
          history: '/transactions',
          direction: 'in',
          customer: {...nobodyToAsk, wantsAnother},
        },
        async () => Object((await apiClient.post('/cards/fund', {})).data),
        () => true,
      ),
    )
  for (let tries = 0; tries < 2; tries += 1) {
    // Caught at once, so that a rejection while the clock advances isn't reported as unhandled.
    const end = deposit().catch((failure: unknown) => failure)
    await jest.advanceTimersByTimeAsync(30_000)
    // The refusal itself must reach the caller, both times.
    expect(await end).toMatchObject({response: {status: 422}})
  }
  expect(wantsAnother).not.toHaveBeenCalled()
})
