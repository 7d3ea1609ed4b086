/*
 * Tests how a change that must not happen twice by accident ends: unknown, refused, repeated or
 * called off. The hook runs with a store and the modal provider around it, so its questions appear
 * as dialogs that the tests can press. A test first presses, then answers a dialog if one is open,
 * and calls explain to have the hook deal with the failure it ended with.
 */
import {act, fireEvent, renderHook, screen} from '@testing-library/react-native'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {RequestFailure} from '@/store/http/RequestFailure'
import {CalledOff} from '@/store/orders/fate'
import {storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {useChangeOnce} from './useChangeOnce'

jest.mock('@/platform/blur', () => ({Blur: () => null}))

// In place before anything renders, so that the timers of the dialogs are fake too and can be run
// on demand.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Presses the button of a page whose change fails so, or after a no to an equal one. */
const press = async (failure?: RequestFailure) => {
  // A new store for each press, so nothing is carried over from an earlier one.
  const Store = storeWrapper(storeAfter())
  const open = jest.fn()
  const onRefused = jest.fn()
  const {result} = renderHook(
    () =>
      useChangeOnce<string>(
        (mayRepeat) => async () => {
          // With a failure given, the change ends at once and asks nothing. Without one it waits
          // for the dialog: a yes succeeds, and another answer ends as called off.
          if (failure) return {ok: false, error: 'body', failure}
          const answer = await mayRepeat()
          return answer === 'yes'
            ? {ok: true, value: ''}
            : {ok: false, error: undefined, failure: new CalledOff(answer)}
        },
        {
          deed: 'your task has been created',
          another: 'Create another one?',
          place: {name: 'Earn', open},
          onRefused,
        },
      ),
    {
      wrapper: ({children}) => (
        <Store>
          <ModalProvider>{children}</ModalProvider>
        </Store>
      ),
    },
  )
  // The run is not awaited: while a dialog is open it can't end, and waiting for it here would
  // hang the test.
  await act(async () => void result.current.run())
  // Reads the result when called and not when made, so it passes on the state after an answer.
  const explain = () => act(() => result.current.explain(result.current.error, result.current.failure))
  return {result, open, onRefused, explain}
}

/**
 * Pressing comes first and the pending timers run after it, so what the dialog has put off is done
 * before the test goes on.
 */
const answer = async (name: string) => {
  await act(async () => void fireEvent.press(screen.getByRole('button', {name})))
  await act(() => jest.runOnlyPendingTimersAsync())
}

test('an unknown end is told as one, with the way to where it shows', async () => {
  // A 504 comes from a gateway that got no reply in time, so the change may have been made all the
  // same.
  const {explain, open, onRefused} = await press(new RequestFailure('', {status: 504, data: ''}))
  explain()
  expect(screen.getByText('No Answer Yet')).toBeTruthy()
  expect(screen.getByText(/^It isn’t known yet whether your task has been created\./)).toBeTruthy()
  await answer('Back to Earn')
  expect(open).toHaveBeenCalledTimes(1)
  expect(onRefused).not.toHaveBeenCalled()
})

test('a refusal is the page’s own business', async () => {
  // A 422 is a clear no from the server, so no dialog is needed.
  const refusal = new RequestFailure('', {status: 422, data: ''})
  const {explain, onRefused} = await press(refusal)
  explain()
  // The error and the failure arrive just as the change returned them.
  expect(onRefused).toHaveBeenCalledWith('body', refusal)
})

test('an equal change goes out after a yes, and a no leads to the first', async () => {
  // The question is already open when press returns, as the change has got no further than asking.
  const first = await press()
  expect(screen.getByText(/^It still isn’t known whether your task has been created\. Create/)).toBeTruthy()
  await answer('Yes')
  expect(first.result.current.status).toBe('succeeded')
  // Renders a second hook, and screen looks at the latest render, so the No below answers the
  // second question.
  const second = await press()
  await answer('No')
  second.explain()
  // The no has led to the place without a further dialog to answer.
  expect(second.open).toHaveBeenCalledTimes(1)
})
