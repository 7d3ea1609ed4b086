/*
 * Tests the pin input by sending keys to its rendered fields, with a small owner component that
 * holds the code. The simulated events move no real focus, so a spy on `focus` notes the label of
 * the field that was asked to take it, and `press` sends the next key there.
 */
import {useState} from 'react'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {StyleSheet, TextInput} from 'react-native'
import {PinCodeInput} from './PinCodeInput'

let focused: string
jest.spyOn(TextInput.prototype, 'focus').mockImplementation(function (this: TextInput) {
  focused = this.props.accessibilityLabel!
})

/** Android tells each key, but of the text only what differs; a box that takes the focus has its character selected. */
const press = (key: string) => {
  const field = screen.getByLabelText(focused)
  const before = field.props.value
  fireEvent(field, 'keyPress', {nativeEvent: {key}, preventDefault: () => {}})
  // A key equal to the character in the box changes no text, so L, E and O arrive through
  // `keyPress` alone, while 7 over 1 also sends a text change.
  if (key !== before) fireEvent.changeText(field, key === 'Backspace' ? '' : key)
}

const Owner = ({start}: {start: string}) => {
  const [code, setCode] = useState(start)
  return <PinCodeInput length={4} value={code} onChange={setCode} />
}

test('on Android a code typed over another one replaces it', () => {
  render(<Owner start="LEO1" />)
  // No field has been focused yet, so the first target is set by hand.
  focused = 'Character 1 of 4'
  for (const key of ['L', 'E', 'O', '7', 'Backspace', '8']) press(key)
  expect(screen.getAllByLabelText(/Character/).map(({props}) => props.value)).toEqual(['L', 'E', 'O', '8'])
})

test('no field is wholly transparent: Android’s screen reader would pass over it', () => {
  render(<Owner start="" />)
  const opacities = screen
    .getAllByLabelText(/Character/)
    .map(({props}) => StyleSheet.flatten(props.style).opacity)
  expect(opacities).toHaveLength(4)
  expect(Math.min(...opacities)).toBeGreaterThan(0)
})
