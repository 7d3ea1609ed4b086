import {Modal} from 'react-native'
import {act, fireEvent, renderHook, screen} from '@testing-library/react-native'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {RequestFailure} from '@/store/http/RequestFailure'
import {NotSent} from '@/store/orders/fate'
import {EarlierOrder} from '@/store/orders/orderMoney'
import type {Outcome} from '@/store/requests/serverAction'
import {storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {useMoneyOrder} from './useMoneyOrder'

jest.mock('@/platform/blur', () => ({Blur: () => null}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const failed = (failure: unknown): Outcome<string> => ({ok: false, error: undefined, failure})

/** Presses the button of a page whose orders end so, one after the other. */
const press = async (...outcomes: Outcome<string>[]) => {
  const Store = storeWrapper(storeAfter())
  const onRefused = jest.fn()
  const onBack = jest.fn()
  const {result} = renderHook(
    () =>
      useMoneyOrder(() => async () => outcomes.shift()!, {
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
  await act(async () => void result.current.run())
  const explain = () => act(() => result.current.explain(result.current.error, result.current.failure))
  return {result, onRefused, onBack, explain}
}

test.each([
  ['a lost answer', new RequestFailure('No answer'), /^It isn’t known yet whether your \$10.00 has arrived/],
  ['a server’s error', new RequestFailure('', {status: 503, data: {}}), /^It isn’t known yet/],
  ['a line that is down', new NotSent(), /nothing has been sent/],
])('%s is told under the page’s title, and not as a refusal', async (_, failure, text) => {
  const {explain, onRefused} = await press(failed(failure))
  explain()
  expect(screen.getByText('Sorry')).toBeTruthy()
  expect(screen.getByText(text)).toBeTruthy()
  expect(onRefused).not.toHaveBeenCalled()
})

describe('an equal order after one that nobody knows the end of', () => {
  const forget = jest.fn()
  const answer = async (name: string) => {
    await act(async () => void fireEvent.press(screen.getByRole('button', {name})))
    await act(() => jest.runOnlyPendingTimersAsync())
  }
  beforeEach(() => forget.mockClear())

  test('goes out after a yes', async () => {
    const {result} = await press(failed(new EarlierOrder('first', forget)), {ok: true, value: 'second'})
    expect(result.current).toMatchObject({isLoading: true, isAsking: true})
    expect(screen.getByText('Your earlier $10.00 has arrived. Send another $10.00?')).toBeTruthy()
    await answer('Yes')
    expect(result.current).toMatchObject({status: 'succeeded', isAsking: false})
    expect(forget).toHaveBeenCalledTimes(1)
  })

  test('counts as done after a no when the first has arrived', async () => {
    const {result} = await press(failed(new EarlierOrder('first', forget)))
    await answer('No')
    expect(result.current.status).toBe('succeeded')
    expect(forget).toHaveBeenCalledTimes(1)
  })

  test('leads back after a no while that isn’t known', async () => {
    const {explain, onBack} = await press(failed(new EarlierOrder(undefined, forget)))
    expect(screen.getByText(/^It still isn’t known whether your earlier \$10.00/)).toBeTruthy()
    await answer('No')
    explain()
    expect(onBack).toHaveBeenCalledTimes(1)
    expect(forget).toHaveBeenCalledTimes(1)
  })

  test('is asked about again when the question was merely closed', async () => {
    const {result, explain, onBack} = await press(failed(new EarlierOrder('first', forget)))
    await act(async () => screen.UNSAFE_getByType(Modal).props.onRequestClose())
    await act(() => jest.runOnlyPendingTimersAsync())
    expect(result.current.isFailed).toBe(true)
    explain()
    expect(onBack).not.toHaveBeenCalled()
    expect(forget).not.toHaveBeenCalled()
  })
})
