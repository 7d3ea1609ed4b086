/*
 * Runs the processing card with its real hook and a real store, while the http client and
 * navigation are mocked. Time is advanced by hand, because the card waits before it moves on. The
 * cases cover an upload that must leave no trace, refusals, an answer that got lost, a second try,
 * and a parent who leaves while the request is under way.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {Modal} from 'react-native'
import {getCurrentStoreState, getExportContent} from '@/feedback-reporter/recorder/recorder'
import {navigate, reset} from '@/routing/navigation'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {appState} from '@/platform/appState'
import {errorTracking} from '@/platform/errorTracking'
import {RequestFailure} from '@/store/http/RequestFailure'
import {removeToken} from '@/store/http/tokens'
import {renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {ProcessIDVDataCard} from './ProcessIDVDataCard'
import type {DocumentStepProps} from './types'

jest.mock('@/platform/blur', () => ({Blur: () => null}))
jest.mock('@/routing/navigation')
jest.spyOn(appState, 'current').mockReturnValue('active')
/**
 * The client mock reaches these through arrow functions, since its factory runs with the imports,
 * before these constants have a value.
 */
const mockPost = jest.fn()
const mockGet = jest.fn()
jest.mock('@/store/http/client', () => ({
  ...jest.requireActual('@/store/http/client'),
  apiClient: {post: (...args: unknown[]) => mockPost(...args), get: (path: string) => mockGet(path)},
}))

/**
 * Each text contains OF-A-, so a single pattern finds any of them in what was kept.
 */
const captured = {
  frontImage: 'PICTURE-OF-A-LICENCE',
  barcode: 'CODE-OF-A-LICENCE',
  selfieImage: 'PICTURE-OF-A-FACE',
}
const answer = {idvId: 'idv-1', data: {extractedData: {name: {fullName: 'HÉLÈNE ROY'}}}}
/**
 * A refusal carries a type that decides the way on; the lost answer below has neither status nor
 * data.
 */
const refusal = (type: string) => new RequestFailure('Refused', {status: 400, data: {type}})
const lost = new RequestFailure('No answer')

const addToFormData = jest.fn()
const goToNextPage = jest.fn()
/**
 * The async variant lets promises settle between timers, and act applies the renders they cause.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

const show = async () => {
  // The path and documentType differ, so the expected request shows that the path is what gets
  // sent as documentType.
  const page = {
    isPageShowing: true,
    verificationPath: 'the front',
    formData: {consent: true, documentType: 'the back', ...captured},
    addToFormData,
    goToNextPage,
  } as Partial<DocumentStepProps> as DocumentStepProps
  const store = renderWithStore(
    <ModalProvider>
      <ProcessIDVDataCard {...page} />
    </ModalProvider>,
    storeAfter(...signedInAs({memberId: 'p1', userType: 'Parent', registrationStatus: 'activated'})),
  )
  // Long enough for the request to go out and for an immediate answer or refusal to be handled.
  await pass(100)
  return store
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  // Unless a test says otherwise, looking up the check finds no valid one.
  mockGet.mockResolvedValue({data: {idv: [{isValid: false}]}})
})
afterEach(() => jest.useRealTimers())

test('what was captured is sent once, and then kept nowhere', async () => {
  const breadcrumbs = jest.spyOn(errorTracking, 'addBreadcrumb')
  mockPost.mockResolvedValue({data: answer})
  const store = await show()
  expect(mockPost.mock.calls).toEqual([
    ['/idv/verify', {deviceId: expect.any(String), documentType: 'the front', consent: true, ...captured}],
  ])
  // The answer is already in after 100 ms, but the card stays for a while; another 3500 ms is
  // enough for it to move on.
  expect(goToNextPage).not.toHaveBeenCalled()
  await pass(3500)
  expect(goToNextPage).toHaveBeenCalledTimes(1)
  expect(addToFormData.mock.calls).toEqual([
    [{idvId: 'idv-1', ...answer.data, frontImage: undefined, barcode: undefined, selfieImage: undefined}],
  ])
  const kept = JSON.stringify([
    store.getState(),
    breadcrumbs.mock.calls,
    getExportContent(),
    getCurrentStoreState(),
  ])
  // The member's id must be found, which shows that there was something to search; otherwise the
  // next line could pass on empty content.
  expect(kept).toContain('p1')
  expect(kept).not.toMatch(/OF-A-|ROY/)
})

test.each([
  ['INVALID_DATA', false],
  ['MAX_INVALID_ATTEMPTS', true],
])('a refusal with %s leads to the other ways', async (type, hasMaxFailedAttempt) => {
  mockPost.mockRejectedValue(refusal(type))
  await show()
  expect(navigate).toHaveBeenCalledWith('IDVFailedScreen', {hasMaxFailedAttempt})
})

test('a check whose answer was lost is looked up, not made again', async () => {
  mockPost.mockRejectedValue(lost)
  mockGet.mockResolvedValue({data: {idv: [{isValid: true, ...answer}]}})
  await show()
  await pass(3500)
  // The result came from the get request, so the pictures weren't sent a second time.
  expect(mockPost).toHaveBeenCalledTimes(1)
  expect(addToFormData).toHaveBeenCalledWith(expect.objectContaining({idvId: 'idv-1'}))
})

test.each([
  ['Age Limit', 'Logout', refusal('AGE_REQUIREMENT_NOT_MET')],
  ['Uh oh!', 'Try Again', refusal('SOMETHING_ELSE')],
  ['Uh oh!', 'Try Again', lost],
])('%s is told with a way on: %s', async (title, label, failure) => {
  mockPost.mockRejectedValue(failure)
  await show()
  // A lost answer is looked for meanwhile.
  await pass(9000)
  expect(screen.getAllByText(title)[0]).toBeTruthy()
  expect(screen.getAllByText(label)[0]).toBeTruthy()
  expect(reset).not.toHaveBeenCalled()
})

test('whoever has put the explanation aside can send the same again', async () => {
  // The first request is refused and later ones succeed, so two posts mean exactly one repeat.
  mockPost.mockRejectedValueOnce(refusal('SOMETHING_ELSE')).mockResolvedValue({data: answer})
  await show()
  // This is what the Android back button triggers on a Modal. With the modal closed, the button
  // pressed below is the card's own.
  act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose())
  await pass(1000)
  fireEvent.press(screen.getByText('Try Again'))
  await pass(3500)
  expect(mockPost).toHaveBeenCalledTimes(2)
  expect(goToNextPage).toHaveBeenCalledTimes(1)
})

test.each([
  ['has left the page', () => screen.unmount()],
  ['has signed out', () => void removeToken()],
])('what comes after the parent %s changes nothing', async (_, leave) => {
  // Both an accepted and a refused check are tried, as each could still act after the parent is
  // gone. The answer takes 1000 ms and show() uses up 100, so the parent leaves about 900 ms
  // before it arrives; 4500 ms then covers the answer and the wait after it.
  for (const failure of [undefined, refusal('INVALID_DATA')]) {
    mockPost.mockImplementation(
      () =>
        new Promise((done, fail) => setTimeout(() => (failure ? fail(failure) : done({data: answer})), 1000)),
    )
    await show()
    act(leave)
    await pass(4500)
  }
  expect(goToNextPage).not.toHaveBeenCalled()
  expect(navigate).not.toHaveBeenCalled()
})
