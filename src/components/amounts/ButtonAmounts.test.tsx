/*
 * Checks that an error given from outside is shown once "Custom" is pressed, and is also the
 * accessibility hint of the field that then appears.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {ButtonAmounts} from './ButtonAmounts'

test('what is wrong with the amount is shown as soon as "Custom" is chosen, and read with its field', () => {
  render(<ButtonAmounts onChange={() => {}} error="Amount is required" />)
  fireEvent.press(screen.getByRole('radio', {name: 'Custom'}))
  expect(screen.getByText('Amount is required')).toBeOnTheScreen()
  expect(screen.getByLabelText('Amount').props.accessibilityHint).toBe('Amount is required')
})
