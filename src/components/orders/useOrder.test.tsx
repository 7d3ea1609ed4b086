/*
 * Tests `useOrder` as a rendered hook, with a fake `send` that lets each test decide how the order
 * ends. `press` starts the order and hands back the hook's result with two spies. The tests then
 * answer the question on the screen or call the order off, and check through `explain` whether
 * `onBack` or `tell` is reached.
 */
import {Modal} from 'react-native'
import {act, fireEvent, renderHook, screen} from '@testing-library/react-native'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import type {Customer} from '@/store/orders/changeOnce'
import {CalledOff} from '@/store/orders/fate'
import type {Outcome} from '@/store/requests/serverAction'
import {storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {moneyOrdered} from './orderWords'
import {useOrder} from './useOrder'

jest.mock('@/platform/blur', () => ({Blur: () => null}))

// Time stands still in these tests until `answer` runs the pending timers.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const failed = (failure: unknown): Outcome<string> => ({ok: false, error: undefined, failure})

/** Presses the button of a page whose order goes so. */
const press = async (send: (customer: Customer) => Promise<Outcome<string>>) => {
  const Store = storeWrapper(storeAfter())
  const tell = jest.fn()
  const onBack = jest.fn()
  const ordered = moneyOrdered('transfer', '10')
  const {result} = renderHook(() => useOrder((customer) => () => send(customer), {ordered, tell, onBack}), {
    wrapper: ({children}) => (
      <Store>
        <ModalProvider>{children}</ModalProvider>
      </Store>
    ),
  })
  // `void` leaves the order unawaited, since one that still waits for an answer must not hold up
  // `act`.
  await act(async () => void result.current.run())
  // Reads `result.current` when called, so it passes on the failure of the latest render.
  const explain = () => act(() => result.current.explain(result.current.error, result.current.failure))
  return {result, tell, onBack, explain}
}

describe('the question before an equal order', () => {
  // Behaves like an action that has met an equal earlier order. `hasArrived` picks the wording:
  // true asks with `hasHappened`, false with `isStillUnknown`. Any answer but 'yes' ends in a
  // `CalledOff` that carries it.
  const ask =
    (hasArrived: boolean) =>
    async ({wantsAnother}: Customer) => {
      const answer = await wantsAnother(hasArrived)
      return answer === 'yes' ? {ok: true as const, value: 'second'} : failed(new CalledOff(answer))
    }
  const answer = async (reply: () => void) => {
    await act(async () => reply())
    await act(() => jest.runOnlyPendingTimersAsync())
  }
  const choose = (name: string) => answer(() => void fireEvent.press(screen.getByRole('button', {name})))

  test('lets it go after a yes', async () => {
    const {result} = await press(ask(true))
    expect(result.current.isLoading).toBe(true)
    expect(screen.getByText('Your earlier $10.00 has arrived. Send another $10.00?')).toBeTruthy()
    await choose('Yes')
    expect(result.current.status).toBe('succeeded')
  })

  test('leads back after a no', async () => {
    const {explain, onBack, tell} = await press(ask(false))
    expect(screen.getByText(/^It still isn’t known whether your earlier \$10.00/)).toBeTruthy()
    await choose('No')
    explain()
    expect(onBack).toHaveBeenCalledTimes(1)
    expect(tell).not.toHaveBeenCalled()
  })

  test('is no answer when it was merely closed', async () => {
    const {result, explain, onBack} = await press(ask(true))
    // Calls what Android's back button calls. The order fails without a 'no', so `explain` leads
    // nowhere.
    await answer(() => screen.UNSAFE_getByType(Modal).props.onRequestClose())
    expect(result.current.isFailed).toBe(true)
    explain()
    expect(onBack).not.toHaveBeenCalled()
  })
})

// In the first run `callOff` comes before `letsGo`, so the order ends at once and `letsGo` then
// refuses. In the second run `letsGo` comes first: it takes `callOff` away while the order goes on
// loading.
test('an order can be called off until it has gone out', async () => {
  let customer: Customer | undefined
  const {result, explain, tell} = await press((each) => {
    customer = each
    // Never settles, so nothing but `callOff` can end the first run.
    return new Promise(() => {})
  })
  await act(async () => void expect(result.current.callOff?.()).toBe(true))
  expect(result.current).toMatchObject({isFailed: true, callOff: undefined})
  explain()
  expect(tell).not.toHaveBeenCalled()
  expect(customer?.letsGo()).toBe(false)

  await act(async () => void result.current.run())
  act(() => void expect(customer?.letsGo()).toBe(true))
  expect(result.current).toMatchObject({isLoading: true, callOff: undefined})
})
