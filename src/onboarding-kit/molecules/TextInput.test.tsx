/*
 * Checks what the owner of a text field is told, and when: of typing, but not of a text that it
 * set itself.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {TextInput} from './TextInput'

// The label's animation runs on timers, which must not outlive a test.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const field = () => screen.getByLabelText('Name')

test('the owner hears of every change, also of one back to the text that it gave', () => {
  const onChangeText = jest.fn()
  const draw = (text: string) => <TextInput label="Name" defaultValue={text} onChangeText={onChangeText} />
  const {rerender} = render(draw('Ann'))
  expect(onChangeText).not.toHaveBeenCalled()
  fireEvent.changeText(field(), 'Anna')
  fireEvent.changeText(field(), 'Ann')
  expect(onChangeText.mock.calls).toEqual([['Anna'], ['Ann']])

  // A new default replaces the shown text without a third call.
  rerender(draw('Bo'))
  expect(field().props.value).toBe('Bo')
  expect(onChangeText).toHaveBeenCalledTimes(2)
})

test('an owner that gives no text hears at once that there is none', () => {
  const onChangeText = jest.fn()
  render(<TextInput label="Name" onChangeText={onChangeText} />)
  expect(onChangeText.mock.calls).toEqual([['']])
})
