/*
 * Checks that the bubble opens after a successful copy and stays away after a failed one.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {clipboard} from '@/platform/clipboard'
import {CopyButton} from './CopyButton'

/**
 * Jest lets a hoisted mock factory use this variable because its name starts with "mock".
 */
const mockOpen = jest.fn()
jest.mock('@/overlays/message-bubble/MessageBubbleContext', () => ({
  useMessageBubble: () => ({openMessageBubble: mockOpen}),
}))

test('only what was copied is called copied', async () => {
  const setText = jest.spyOn(clipboard, 'setText')
  render(<CopyButton value="CLAIRE10" message="copied" />)
  // The async act lets the promise of setText settle before anything is checked.
  const press = () => act(async () => void fireEvent.press(screen.getByLabelText('Copy')))
  setText.mockResolvedValueOnce(false)
  await press()
  expect(mockOpen).not.toHaveBeenCalled()
  setText.mockResolvedValueOnce(true)
  await press()
  expect(mockOpen).toHaveBeenCalledTimes(1)
})
