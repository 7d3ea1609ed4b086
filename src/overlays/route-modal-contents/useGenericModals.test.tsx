import type {ReactElement} from 'react'
import {act, renderHook} from '@testing-library/react-native'
import {storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {requestClearErrorAction} from '@/store/requests/actions'
import {GenericErrorModal} from './GenericErrorModal'
import {LockCardErrorModal} from './LockCardErrorModal'
import {useGenericModals} from './useGenericModals'

const mockOpenModal = jest.fn()
jest.mock('../route-modal/useModal', () => ({
  useModal: () => ({openModal: mockOpenModal, closeModal: () => {}}),
}))

test('only the newest failure is looked at, once each time it becomes the newest', () => {
  const store = storeAfter()
  renderHook(useGenericModals, {wrapper: storeWrapper(store)})
  const fail = (requestId: string, modal?: string) =>
    act(() => void store.dispatch({type: `TEST/${requestId}_ERROR`, requestId, error: {}, modal} as never))
  const clear = (requestId: string) => act(() => void store.dispatch(requestClearErrorAction(requestId)))
  const opened = () => mockOpenModal.mock.calls.map(([{component}]) => (component as ReactElement).type)

  fail('lock', 'LOCK_CARD_ERROR_MODAL')
  fail('silent')
  expect(opened()).toEqual([LockCardErrorModal])
  clear('silent')
  expect(opened()).toEqual([LockCardErrorModal, LockCardErrorModal])
  fail('other', 'SOMETHING_NEW')
  expect(opened().at(-1)).toBe(GenericErrorModal)

  clear('lock')
  expect(opened()).toHaveLength(3)
})
