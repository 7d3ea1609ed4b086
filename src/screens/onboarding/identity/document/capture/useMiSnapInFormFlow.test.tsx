/*
 * Runs useMiSnapInFormFlow against a lent capture screen, with the real path from kit to form data
 * in between. Each test decides how the screen answers: with a capture, with nothing, or with a
 * failure. What reached the flow is then read from the calls of successfulCallback.
 */
import {act, renderHook} from '@testing-library/react-native'
import type {PropsWithChildren} from 'react'
import {ModalContext} from '@/overlays/modal-slot/ModalContext'
import {lendScreen, type CaptureRequest} from '@/platform/camera/captureScreen'
import {MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {slideStatusBar} from '@/platform/statusBar'
import {useMiSnapInFormFlow} from './useMiSnapInFormFlow'

jest.mock('@/platform/statusBar', () => ({slideStatusBar: jest.fn()}))

const {DRIVERS_FRONT_DOCTYPE, DRIVERS_BACK_DOCTYPE, PASSPORT_DOCTYPE} = MiSnapDocTypes
const openModal = jest.fn()
const Slot = ({children}: PropsWithChildren) => (
  <ModalContext value={{openModal, closeModal: jest.fn(), isModalOpen: false}}>{children}</ModalContext>
)

/**
 * The answer function plays the person at the camera: it gets the request as soon as the screen is
 * opened. The result is the list of argument lists that successfulCallback received.
 */
const capture = async (docType: string, answer: (request: CaptureRequest) => void) => {
  const successfulCallback = jest.fn()
  const takeBack = lendScreen({prepare: jest.fn(), open: answer, close: jest.fn()})
  const {result} = renderHook(() => useMiSnapInFormFlow({successfulCallback}), {wrapper: Slot})
  // The hand-over needs one more render after the answer; act lets it and its effect finish before
  // the calls are read.
  await act(() => result.current.initializeCapture(docType))
  takeBack()
  return successfulCallback.mock.calls
}

beforeEach(() => jest.clearAllMocks())
// Success, cancel and failure must all end with the status bar back in. The mocks are cleared
// before each test, so an earlier test's call can't satisfy this.
afterEach(() => expect(slideStatusBar).toHaveBeenLastCalledWith('in'))

test.each([
  [DRIVERS_FRONT_DOCTYPE, {picture: 'jpeg'}, {documentType: DRIVERS_FRONT_DOCTYPE, frontImage: 'jpeg'}],
  [PASSPORT_DOCTYPE, {picture: 'jpeg'}, {documentType: PASSPORT_DOCTYPE, frontImage: 'jpeg'}],
  [DRIVERS_BACK_DOCTYPE, {barcode: 'ANSI'}, {documentType: DRIVERS_BACK_DOCTYPE, barcode: 'ANSI'}],
])('what is seen of %s reaches the flow once', async (docType, captured, formData) => {
  const calls = await capture(docType, ({end}) => end(captured))
  // One inner array means one call, and its single entry means one argument.
  expect(calls).toEqual([[formData]])
})

test('whoever backs out stays where they were, and is told nothing', async () => {
  const calls = await capture(PASSPORT_DOCTYPE, ({end}) => end())
  expect(calls).toEqual([])
  expect(openModal).not.toHaveBeenCalled()
})

test('a camera that does not open is told', async () => {
  expect(await capture(PASSPORT_DOCTYPE, ({fail}) => fail(new Error('in use')))).toEqual([])
  expect(openModal).toHaveBeenCalledWith(expect.objectContaining({name: 'Uh oh!'}))
})
