/*
 * Tests the provider through its context, as a caller would use it, on fake timers. Each test
 * opens bubbles with the function that setUp returns, plays touches by firing the responder's
 * capture event, and moves the clock past the slides. What counts is whether the text is still in
 * the tree, not where it stands.
 */
import {BackHandler, Text, type View} from 'react-native'
import {act, fireEvent, renderHook, screen} from '@testing-library/react-native'
import {useMessageBubble, type MessageBubbleParams} from './MessageBubbleContext'
import {MessageBubbleProvider} from './MessageBubbleProvider'

// The native driver's stand-in ends every animation at once.
jest.mock('@/platform/nativeDriver', () => ({useNativeDriver: false}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The async form also lets promises settle, which the hide and the touch check depend on.
 */
const after = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
/**
 * Enough for sliding in: 150 for the animation and a pause of 30.
 */
const SHOW = 200
/**
 * Enough for sliding out, which takes the same 180 once onDismissAsync has settled.
 */
const HIDE = 260
const THROTTLE = 150

/** A target that is mounted at once in the middle of the screen. */
const ref = {
  current: {
    measureLayout: (_container: unknown, onMeasured: (...box: number[]) => void) =>
      onMeasured(100, 200, 20, 20),
  } as unknown as View,
}

const setUp = () => {
  const {result} = renderHook(useMessageBubble, {wrapper: MessageBubbleProvider})
  return (message: string, params?: Partial<MessageBubbleParams>) =>
    act(() => result.current.openMessageBubble({ref, message, ...params}))
}
const isShown = (message: string) => screen.queryByText(message) !== null
const touchBeside = async () => {
  // No event on the content follows, so the provider's microtask finds the touch to be outside and
  // closes.
  fireEvent(screen.root, 'startShouldSetResponderCapture')
  await after(0)
}

test('a bubble hides at a touch beside it, and the next one keeps its own time', async () => {
  const open = setUp()
  open('Copied', {timeout: 1000})
  await after(300)
  await touchBeside()
  await after(HIDE)
  expect(isShown('Copied')).toBe(false)

  open('Again', {timeout: 1000})
  // The first bubble closed after 560, so its timer, if left running, would fire 440 into this one
  // and hide it before 900.
  await after(900)
  expect(isShown('Again')).toBe(true)
  await after(100 + HIDE)
  expect(isShown('Again')).toBe(false)
})

test('going back closes a bubble; one that is on its way out holds nobody up', async () => {
  const subscribe = jest.spyOn(BackHandler, 'addEventListener')
  const open = setUp()
  open('Help')
  await after(SHOW)
  const goBack = subscribe.mock.lastCall![1] as () => boolean
  expect(goBack()).toBe(true)
  // The first call has already set the phase to hiding, so this one isn't consumed.
  expect(goBack()).toBe(false)
  await after(HIDE)
  expect(isShown('Help')).toBe(false)
})

test('a touch on the bubble itself keeps it', async () => {
  const open = setUp()
  open('Help')
  await after(SHOW)
  fireEvent(screen.root, 'startShouldSetResponderCapture')
  // Must follow without an await: the provider decides in a microtask, after both handlers have
  // run.
  fireEvent(screen.getByText('Help'), 'startShouldSetResponderCapture')
  await after(HIDE)
  expect(isShown('Help')).toBe(true)
})

test('while a bubble shows, others are ignored, also those that the throttle held back', async () => {
  const open = setUp()
  open('first')
  open('second')
  // The held call comes at 150, finds the phase no longer hidden and is dropped.
  await after(THROTTLE + SHOW)
  expect(isShown('first')).toBe(true)
  expect(isShown('second')).toBe(false)
})

test('a press without a touch closes the bubble, and the next one opens another', async () => {
  const open = setUp()
  open('first')
  await after(SHOW)
  // Spent on closing the first bubble; its own message is not queued.
  open('second')
  await after(HIDE)
  expect(isShown('first')).toBe(false)
  expect(isShown('second')).toBe(false)
  open('second')
  await after(SHOW)
  expect(isShown('second')).toBe(true)
})

test('the hide waits for what the bubble holds', async () => {
  const open = setUp()
  let finish = () => {}
  const onDismissAsync = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)))
  open('', {component: <Text>emojis</Text>, onDismissAsync})
  await after(SHOW)
  await touchBeside()
  await after(1000)
  expect(onDismissAsync).toHaveBeenCalledWith(true)
  expect(isShown('emojis')).toBe(true)
  finish()
  // Lets the hide go on after its await, before the time of the slide is counted.
  await after(0)
  await after(HIDE)
  expect(isShown('emojis')).toBe(false)
})

test('without a mounted target nothing opens', async () => {
  const open = setUp()
  const onShow = jest.fn()
  open('Help', {ref: {current: null}, onShow})
  await after(1000)
  expect(isShown('Help')).toBe(false)
  expect(onShow).not.toHaveBeenCalled()
})
