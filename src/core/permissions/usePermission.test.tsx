/*
 * Drives the permission hook through the camera's variant, with the system's answers, the alert
 * and the application's state all mocked. A test mounts the hook with a first status, starts a
 * request, then plays the person's part by pressing an alert's button or returning to the
 * application. What counts is when the request's promise settles and with which answer.
 */
import {act, renderHook} from '@testing-library/react-native'
import {useCameraPermission} from '@/core/permissions/useCameraPermission'
import {showAlert} from '@/platform/alert'
import {appState} from '@/platform/appState'
import {links} from '@/platform/links'
import {permissions, type PermissionStatus} from '@/platform/permissions'

jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}))
// The returned function does nothing, but the hook's effect needs one to call at unmount.
jest.mock('@/platform/appState', () => ({appState: {subscribe: jest.fn(() => () => {})}}))
jest.mock('@/platform/links', () => ({links: {openSettings: jest.fn(async () => {})}}))
jest.mock('@/platform/permissions', () => ({permissions: {check: jest.fn(), request: jest.fn()}}))

const system = jest.mocked(permissions)

/**
 * The empty `act` lets the first look at the permission settle, so the hook knows `status` before
 * the test goes on.
 */
const mount = async (status: PermissionStatus) => {
  system.check.mockResolvedValue(status)
  const {result} = renderHook(() => useCameraPermission())
  await act(async () => {})
  return result
}

/**
 * Calls the listener that the hook registered last, after changing what its new look at the
 * permission will find.
 */
const returnToApplication = (status: PermissionStatus) => {
  system.check.mockResolvedValue(status)
  return act(async () => jest.mocked(appState.subscribe).mock.lastCall?.[0]('active'))
}

const pressAlert = (button: 'Close' | 'Open Settings') =>
  act(async () => {
    // The buttons are the alert's third argument, and they are found by position: Close first,
    // then Open Settings.
    const [, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? []
    buttons[button === 'Close' ? 0 : 1].onPress?.()
  })

/**
 * Hands back a mock that is called once the request settles. `void` keeps `act` from waiting for
 * that, which would hang while the settings question is still open.
 */
const request = async (hook: {current: ReturnType<typeof useCameraPermission>}) => {
  const ended = jest.fn()
  await act(async () => void hook.current.request().then(ended))
  return ended
}

// Clears the recorded calls but keeps the implementations, so `subscribe` still returns its
// function in the next test.
afterEach(() => jest.clearAllMocks())

test.each<[PermissionStatus, boolean]>([
  ['granted', true],
  ['unavailable', false],
])('a request ends at once when the permission is %s', async (status, isGranted) => {
  const hook = await mount(status)
  // Even a granted permission reads as false here, because the first look only notes the status
  // and reports nothing.
  expect(hook.current.isGranted).toBe(false)
  expect(await request(hook)).toHaveBeenCalledWith(isGranted)
  expect(hook.current).toMatchObject({isGranted, isRequesting: false})
})

test('a request that is quicker than the first look at the permission waits for it', async () => {
  let answer = (_status: PermissionStatus) => {}
  // Holds the first look open until `answer` is called, so the request starts while the status is
  // still unknown.
  system.check.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  system.request.mockResolvedValue('granted')
  const {result} = renderHook(() => useCameraPermission())
  const ended = await request(result)
  expect(ended).not.toHaveBeenCalled()
  await act(async () => answer('requestable'))
  expect(ended).toHaveBeenCalledWith(true)
})

// "requestable" after "requestable" is no change, yet it ends the request because the prompt is no
// longer open.
test.each<[PermissionStatus, boolean]>([
  ['granted', true],
  ['requestable', false],
])(
  'the system prompt answered with %s ends the request without a return to the foreground',
  async (answer, isGranted) => {
    const hook = await mount('requestable')
    system.request.mockResolvedValue(answer)
    expect(await request(hook)).toHaveBeenCalledWith(isGranted)
  },
)

// The prompt's "blocked" opens the settings question. The return then finds "blocked" again, and
// since that question is still open, it neither ends the request nor shows a second alert.
test('a refusal for good leads to the settings', async () => {
  const hook = await mount('requestable')
  system.request.mockResolvedValue('blocked')
  const ended = await request(hook)
  await returnToApplication('blocked')
  expect(showAlert).toHaveBeenCalledTimes(1)
  expect(ended).not.toHaveBeenCalled()
  expect(hook.current.isRequesting).toBe(true)

  await pressAlert('Close')
  expect(ended).toHaveBeenCalledWith(false)
})

// Pressing Open Settings closes the question, so even an unchanged "blocked" ends the request on
// return.
test.each<[PermissionStatus, boolean]>([
  ['granted', true],
  ['blocked', false],
  ['requestable', false],
])('a return from the settings with %s ends the request', async (status, isGranted) => {
  const hook = await mount('blocked')
  const ended = await request(hook)
  await pressAlert('Open Settings')
  expect(links.openSettings).toHaveBeenCalled()
  expect(ended).not.toHaveBeenCalled()

  await returnToApplication(status)
  expect(ended).toHaveBeenCalledWith(isGranted)
  expect(hook.current.isGranted).toBe(isGranted)
})

// The status is known beforehand, so the answer could come before any draw; the hook goes on only
// from an effect that follows the requesting draw.
test('a screen acts when requesting ends, so it must have been drawn', async () => {
  system.check.mockResolvedValue('granted')
  const drawn: boolean[] = []
  const {result} = renderHook(() => {
    const permission = useCameraPermission()
    drawn.push(permission.isRequesting)
    return permission
  })
  await act(async () => {})
  await request(result)
  expect(drawn.slice(-2)).toEqual([true, false])
})
