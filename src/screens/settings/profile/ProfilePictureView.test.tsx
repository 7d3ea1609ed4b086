import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Alert} from 'react-native'
import {ProfilePictureView} from './ProfilePictureView'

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
  expect(alert.mock.lastCall?.[0]).toBe('Profile picture')
})
