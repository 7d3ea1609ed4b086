/*
 * Runs pickPhoto together with the real CropHost, while the photo library and the image
 * manipulator are replaced. The iPhone tests start picking, wait for the crop screen, act on it
 * and only then await the result. The last test covers the way without that screen.
 */
import {Platform} from 'react-native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {launchImageLibraryAsync} from 'expo-image-picker'
import {CropHost} from './CropHost'
import {pickPhoto} from './pickPhoto'

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}))

/**
 * Jest lifts its mock calls above the imports and lets their factories use outer variables only if
 * the names begin with "mock".
 */
const mockChanges = {crop: jest.fn(), resize: jest.fn(), release: jest.fn()}
const mockSave = jest.fn(async (_options: object) => ({uri: 'file:///cache/9f.jpg'}))
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {JPEG: 'jpeg'},
  ImageManipulator: {
    manipulate: () => ({
      ...mockChanges,
      renderAsync: async () => ({saveAsync: mockSave, release: jest.fn()}),
    }),
  },
}))

const photo = {uri: 'file:///photos/1.png', width: 400, height: 200}
const pick = jest.mocked(launchImageLibraryAsync)

beforeEach(() => {
  jest.clearAllMocks()
  pick.mockResolvedValue({canceled: false, assets: [photo]})
  // Mounting lends the crop screen; without it askForFrame would reject.
  render(<CropHost />)
})
// Also puts back the platform that a test has replaced.
afterEach(() => jest.restoreAllMocks())

const touch = (pageX: number) => ({nativeEvent: {touches: [{pageX, pageY: 300}]}})

test('on an iPhone a photo is moved in its circle and becomes a square JPEG', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const picked = pickPhoto()
  const picture = await screen.findByLabelText('Your picture')
  fireEvent(picture, 'responderGrant', touch(100))
  // The first move after the grant only records the finger. The next one drags far beyond the
  // edge, so x stops at 0.5 and the cut begins at the photo's left end, 0, with a side of 200.
  fireEvent(picture, 'responderMove', touch(100))
  fireEvent(picture, 'responderMove', touch(5000))
  fireEvent.press(screen.getByText('Choose'))

  expect(await act(() => picked)).toEqual({
    uri: 'file:///cache/9f.jpg',
    name: '9f.jpg',
    mimeType: 'image/jpeg',
  })
  expect(mockChanges.crop).toHaveBeenCalledWith({originX: 0, originY: 0, width: 200, height: 200})
  expect(mockSave).toHaveBeenCalledWith(expect.objectContaining({format: 'jpeg'}))
  expect(screen.queryByLabelText('Your picture')).toBeNull()
})

test('who cancels there has picked nothing', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const picked = pickPhoto()
  fireEvent.press(await screen.findByText('Cancel'))
  expect(await act(() => picked)).toBeNull()
  expect(mockSave).not.toHaveBeenCalled()
})

// Replaces no platform, so it counts on Platform.OS being "android" already.
test('Android’s picker has cropped already', async () => {
  await pickPhoto()
  expect(pick).toHaveBeenCalledWith(expect.objectContaining({allowsEditing: true, shape: 'oval'}))
  expect(mockSave).toHaveBeenCalledWith(expect.objectContaining({format: 'jpeg'}))
})
