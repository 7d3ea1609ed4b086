/*
 * Checks that the tracking explanation opens only on iOS, and only when the permission can still
 * be requested.
 */
import {act, renderHook} from '@testing-library/react-native'
import {Platform} from 'react-native'
import {permissions, type PermissionStatus} from '@/platform/permissions'
import {useAttModal} from './useAttModal'

const mockOpenModal = jest.fn()
jest.mock('@/platform/permissions', () => ({permissions: {check: jest.fn()}}))
jest.mock('@/overlays/route-modal/useModal', () => ({useModal: () => ({openModal: mockOpenModal})}))

test.each<[typeof Platform.OS, PermissionStatus | undefined, number]>([
  ['ios', 'requestable', 1],
  ['ios', 'blocked', 0],
  ['ios', undefined, 0],
  ['android', 'requestable', 0],
])('on %s, tracking that reads %s opens %d explanations', async (system, status, times) => {
  mockOpenModal.mockReset()
  jest.replaceProperty(Platform, 'OS', system)
  // An undefined status stands for a check that fails, which must open nothing and must not
  // surface as an unhandled rejection.
  jest.mocked(permissions.check).mockImplementation(async () => {
    if (!status) throw new Error('no answer')
    return status
  })
  renderHook(() => useAttModal())
  // Lets the pending check settle first. Without it the cases that expect 0 would pass before any
  // answer had come.
  await act(async () => {})
  expect(mockOpenModal).toHaveBeenCalledTimes(times)
})
