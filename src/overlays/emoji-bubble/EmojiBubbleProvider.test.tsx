/*
 * Opens the bubble through the real providers and follows one pick from the touch to the last
 * emoji's going. Time is faked, and the animations run in JavaScript, so that advancing the clock
 * moves them.
 */
import {AccessibilityInfo, type View} from 'react-native'
import {act, fireEvent, renderHook, screen} from '@testing-library/react-native'
import type {PropsWithChildren} from 'react'
import {MessageBubbleProvider} from '../message-bubble/MessageBubbleProvider'
import {useEmojiBubble} from './EmojiBubbleContext'
import {EmojiBubbleProvider} from './EmojiBubbleProvider'

// The native driver's stand-in ends every animation at once.
jest.mock('@/platform/nativeDriver', () => ({useNativeDriver: false}))

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => {})
})
afterEach(() => jest.useRealTimers())

const after = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const names = () => screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel as string)

/**
 * Stands in for the element reacted to: it reports a box of 20 by 20 at 100, 200 at once, whatever
 * container it is measured against.
 */
const ref = {
  current: {
    measureLayout: (_container: unknown, onMeasured: (...box: number[]) => void) =>
      onMeasured(100, 200, 20, 20),
  } as unknown as View,
}

const Providers = ({children}: PropsWithChildren) => (
  <MessageBubbleProvider>
    <EmojiBubbleProvider>{children}</EmojiBubbleProvider>
  </MessageBubbleProvider>
)

test('a picked emoji is told once, however long it was pressed, and then the bubble goes', async () => {
  const {result} = renderHook(useEmojiBubble, {wrapper: Providers})
  // The second round opens the bubble again, which shows that the guard against a double pick
  // starts afresh with each opening.
  for (const emoji of ['😍', '😭']) {
    const onEmojiSelected = jest.fn()
    act(() => result.current.openEmojiBubble({ref, onEmojiSelected}))
    await after(500)
    expect(names()).toEqual(['😁', '😍', '😎', '🤔', '😞', '😭'].map((name) => `React with ${name}`))

    const button = screen.getByLabelText(`React with ${emoji}`)
    fireEvent(screen.root, 'startShouldSetResponderCapture')
    fireEvent(button, 'startShouldSetResponderCapture')
    await after(1000)
    fireEvent.press(button)
    fireEvent.press(button)
    expect(onEmojiSelected.mock.calls).toEqual([[emoji]])
    // Six emojis go one after another, 30 ms apart and 30 ms each: 5 × 30 + 30 = 180 ms. At 150 ms
    // all the buttons are still there; at 400 ms the bubble has gone.
    await after(150)
    expect(names()).toHaveLength(6)
    await after(250)
    expect(names()).toEqual([])
  }
})
