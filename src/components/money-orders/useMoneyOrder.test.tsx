/*
 * Runs the hook with a fake `send` and looks at what people would read or where they are led.
 * `press` mounts the hook within a store and the modal provider, starts one run and hands back the
 * callbacks to check. The fake ends at once with a failure, asks `wantsAnother` first, or never
 * ends; these serve the tests of explaining, of the question and of calling off. Timers are fake
 * throughout, so a test that answers a question must also run those that wait.
 */
import {Modal} from 'react-native'
import {act, fireEvent, renderHook, screen} from '@testing-library/react-native'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {RequestFailure} from '@/store/http/RequestFailure'
import {CalledOff, NotSent} from '@/store/orders/fate'
import type {Customer} from '@/store/orders/orderMoney'
import type {Outcome} from '@/store/requests/serverAction'
import {storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {useMoneyOrder} from './useMoneyOrder'

jest.mock('@/platform/blur', () => ({Blur: () => null}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * `error` stays undefined, so that the explanation has to rest on `failure` alone.
 */
const failed = (failure: unknown): Outcome<string> => ({ok: false, error: undefined, failure})

/** Presses the button of a page whose order goes so. */
const press = async (send: (customer: Customer) => Promise<Outcome<string>>) => {
  const Store = storeWrapper(storeAfter())
  const onRefused = jest.fn()
  const onBack = jest.fn()
  const {result} = renderHook(
    () =>
      useMoneyOrder((customer) => () => send(customer), {
        kind: 'transfer',
        amount: '10',
        lost: defaultErrorContent.serviceUnavailable,
        onRefused,
        onBack,
      }),
    {
      wrapper: ({children}) => (
        <Store>
          <ModalProvider>{children}</ModalProvider>
        </Store>
      ),
    },
  )
  // The promise of the run is not awaited: with a question open, or a fake that never ends, it
  // would not settle.
  await act(async () => void result.current.run())
  const explain = () => act(() => result.current.explain(result.current.error, result.current.failure))
  return {result, onRefused, onBack, explain}
}

// No answer and a 503 both leave the fate open, while `NotSent` settles it; in none of these cases
// may the page hear of a refusal.
test.each([
  [
    'a lost answer',
    new RequestFailure('No answer'),
    'No Answer Yet',
    /^It isn’t known yet whether your \$10.00 has arrived/,
  ],
  [
    'a server’s error',
    new RequestFailure('', {status: 503, data: {}}),
    'No Answer Yet',
    /^It isn’t known yet/,
  ],
  ['a line that is down', new NotSent(), 'Sorry', /nothing has been sent/],
])('%s is told as such, and not as a refusal', async (_, failure, title, text) => {
  const {explain, onRefused} = await press(async () => failed(failure))
  explain()
  expect(screen.getByText(title)).toBeTruthy()
  expect(screen.getByText(text)).toBeTruthy()
  expect(onRefused).not.toHaveBeenCalled()
})

describe('the question before an equal order', () => {
  // Plays an action that asks first: a yes succeeds, while any other answer, undefined too, goes
  // into `CalledOff` for `explain` to read.
  const ask =
    (hasArrived: boolean) =>
    async ({wantsAnother}: Customer) => {
      const answer = await wantsAnother(hasArrived)
      return answer === 'yes' ? {ok: true as const, value: 'second'} : failed(new CalledOff(answer))
    }
  // The reply comes first, then the timers that it leaves waiting, so that the answer has arrived
  // when the test goes on.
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
    const {explain, onBack} = await press(ask(false))
    expect(screen.getByText(/^It still isn’t known whether your earlier \$10.00/)).toBeTruthy()
    await choose('No')
    explain()
    expect(onBack).toHaveBeenCalledTimes(1)
  })

  test('is no answer when it was merely closed', async () => {
    const {result, explain, onBack} = await press(ask(true))
    // A request to close, such as the back button on Android sends, gives neither a yes nor a no.
    await answer(() => screen.UNSAFE_getByType(Modal).props.onRequestClose())
    expect(result.current.isFailed).toBe(true)
    explain()
    expect(onBack).not.toHaveBeenCalled()
  })
})

test('an order can be called off until it has gone out', async () => {
  let customer: Customer | undefined
  const {result, explain} = await press((each) => {
    customer = each
    return new Promise(() => {})
  })
  await act(async () => void expect(result.current.callOff?.()).toBe(true))
  expect(result.current).toMatchObject({isFailed: true, callOff: undefined})
  explain()
  expect(screen.queryByText('Sorry')).toBeNull()
  // The customer of a run that was called off keeps its refusal; the next run hands `send` a new
  // one with flags of its own.
  expect(customer?.letsGo()).toBe(false)

  await act(async () => void result.current.run())
  act(() => void expect(customer?.letsGo()).toBe(true))
  expect(result.current).toMatchObject({isLoading: true, callOff: undefined})
})
