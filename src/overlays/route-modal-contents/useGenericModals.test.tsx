/*
 * Checks which error modals the hook opens as failures come, go and come back, and what the lock
 * card modal says. The hook runs against a real store while openModal is a mock, so the tests read
 * the elements handed to it instead of a screen. The last test renders such an element by itself
 * to read its words.
 */
import type {ReactElement} from 'react'
import {act, renderHook, screen} from '@testing-library/react-native'
import {RequestFailure} from '@/store/http/RequestFailure'
import {UnknownEnd} from '@/store/orders/fate'
import {track} from '@/store/requests/serverAction'
import {renderWithStore, storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {requestClearErrorAction} from '@/store/requests/actions'
import type {ErrorModalType} from '@/store/requests/types'
import {GenericErrorModal, LockCardErrorModal, useGenericModals} from './useGenericModals'

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with mock.
 */
const mockOpenModal = jest.fn()
jest.mock('../route-modal/useModal', () => ({
  useModal: () => ({openModal: mockOpenModal, closeModal: () => {}}),
}))

test('each failure that names a modal is told once, also when it is the newest again', () => {
  const store = storeAfter()
  const {unmount} = renderHook(useGenericModals, {wrapper: storeWrapper(store)})
  // Without a modal the failure is silent: it becomes the newest but should open nothing.
  const fail = (requestId: string, modal?: ErrorModalType) =>
    act(() => void store.dispatch({type: 'MEMBERS/GET_MEMBERS_ERROR', requestId, error: {}, modal}))
  const clear = (requestId: string) => act(() => void store.dispatch(requestClearErrorAction(requestId)))
  // Compares component types, so the props of the opened elements don't matter here.
  const opened = () => mockOpenModal.mock.calls.map(([{component}]) => (component as ReactElement).type)

  fail('lock', 'LOCK_CARD_ERROR_MODAL')
  fail('silent')
  expect(opened()).toEqual([LockCardErrorModal])
  // Now lock is the newest failure again, and as the same record it must not be told twice.
  clear('silent')
  expect(opened()).toEqual([LockCardErrorModal])
  fail('other', 'GENERIC_ERROR_MODAL')
  expect(opened()).toEqual([LockCardErrorModal, GenericErrorModal])

  // The other generation of the application's root takes over.
  unmount()
  // Here other is still the newest, and the new mount must not repeat it, so the memory has to
  // outlive the component.
  renderHook(useGenericModals, {wrapper: storeWrapper(store)})
  clear('other')
  // The same request id but a new failure, so it is told again and becomes the third entry.
  fail('lock', 'LOCK_CARD_ERROR_MODAL')
  expect(opened()).toEqual([LockCardErrorModal, GenericErrorModal, LockCardErrorModal])
})

// The first row expects the translated words, the second another title with the failure's own
// message as the text.
test.each([
  ['has failed', new RequestFailure(''), 'Lock Card failed', /^We couldn’t lock/],
  ['nobody knows of', new UnknownEnd('It isn’t known.'), 'No Answer Yet', 'It isn’t known.'],
])('a new card that %s is told as such', async (_, failure, title, text) => {
  const store = storeAfter()
  renderHook(useGenericModals, {wrapper: storeWrapper(store)})
  const send = async () => Promise.reject(failure)
  const lock = {type: 'CARDS/UPDATE_CARD_STATUS', modal: 'LOCK_CARD_ERROR_MODAL'} as const
  await act(() => track(store.dispatch, lock, send, () => false))
  renderWithStore(mockOpenModal.mock.lastCall[0].component as ReactElement)
  expect(screen.getByText(title)).toBeTruthy()
  expect(screen.getByText(text)).toBeTruthy()
})
