import {fireEvent, render, screen} from '@testing-library/react-native'
import {ButtonAmounts} from './ButtonAmounts'

test('nobody is blamed for an amount before there was time to type it', () => {
  render(<ButtonAmounts onChange={() => {}} error="Amount is required" />)
  const isBlamed = () => screen.queryByText('Amount is required') !== null
  fireEvent.press(screen.getByRole('radio', {name: 'Custom'}))
  const field = screen.getByLabelText('Amount')
  expect(isBlamed()).toBe(false)
  fireEvent(field, 'blur')
  expect(isBlamed()).toBe(true)
  expect(screen.getByLabelText('Amount').props.accessibilityHint).toBe('Amount is required')
})
