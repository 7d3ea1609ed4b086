/*
 * Checks the timing of the picture choices: when the sheet may appear, and when its buttons may
 * still act. The permission request is mocked with a promise that stays open until a test calls
 * mockAnswer, so each test decides when the question is answered. The sheet is read through the
 * spy on Alert.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Alert} from 'react-native'
import {removeToken} from '@/store/http/tokens'
import type {Member} from '@/store/members/types'
import {ProfilePictureView} from './ProfilePictureView'

/**
 * Replaced by the resolve function of the latest request, so it has to be called after the press
 * that asks.
 */
let mockAnswer = (_isGranted: boolean) => {}
jest.mock('@/core/permissions/usePhotoLibraryPermission', () => ({
  usePhotoLibraryPermission: () => ({
    request: () => new Promise<boolean>((resolve) => (mockAnswer = resolve)),
  }),
}))

test('on Android the choices wait for the question for access, which would take their place', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue()
  render(
    <ProfilePictureView
      isLoading={false}
      hasError={false}
      openModal={jest.fn()}
      onPictureSelect={jest.fn()}
    />,
  )
  await act(async () => fireEvent.press(screen.getByLabelText('Change picture')))
  expect(alert).not.toHaveBeenCalled()
  await act(async () => mockAnswer(false))
  // The answer was no, and the choices still come: the sheet waits for an answer, not for a yes.
  expect(alert.mock.lastCall?.[0]).toBe('Profile picture')
})

test('a sheet that is still open after the sign-out changes nobody’s picture', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue()
  const onPictureSelect = jest.fn()
  render(
    <ProfilePictureView
      member={{memberId: 'claire', profileImgKey: '/profile-images/claire.jpg'} as Member}
      isLoading={false}
      hasError={false}
      openModal={jest.fn()}
      onPictureSelect={onPictureSelect}
    />,
  )
  const pressDelete = async (signOut?: () => Promise<void>) => {
    await act(async () => fireEvent.press(screen.getByLabelText('Change picture')))
    await act(async () => mockAnswer(true))
    await signOut?.()
    // Delete is the last button, and it is there because this member has a stored picture.
    await act(async () => alert.mock.lastCall?.[2]?.at(-1)?.onPress?.())
  }
  await pressDelete(removeToken)
  expect(onPictureSelect).not.toHaveBeenCalled()
  // The same press without a sign-out does go through, which shows that the sign-out was what
  // stopped the first.
  await pressDelete()
  expect(onPictureSelect).toHaveBeenCalledTimes(1)
})
