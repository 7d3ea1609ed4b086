/*
 * Drives the browser's picker through its date field, calendar keys and year select, which all
 * share one text, and checks what Confirm hands on.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {DatePicker} from '.'

const field = () => screen.getByLabelText<HTMLInputElement>('Choose a date', {selector: 'input'})

test('months are counted by the calendar, and the picked day is midnight here', () => {
  const onConfirm = jest.fn()
  render(
    <DatePicker isVisible date={new Date(2024, 0, 31, 18, 30)} onConfirm={onConfirm} onCancel={jest.fn()} />,
  )
  // Finds the chosen day anew for each key, since every move chooses another button; the event
  // bubbles up to the grid.
  const press = (key: string) => fireEvent.keyDown(screen.getByRole('button', {pressed: true}), {key})
  press('PageDown')
  expect(field().value).toBe('2024-02-29')
  // 29 February doesn't exist in 2023, so the day falls back to the 28th. One day on is 1 March,
  // and a week more is the 8th.
  fireEvent.change(screen.getByLabelText('Year'), {target: {value: '2023'}})
  expect(field().value).toBe('2023-02-28')
  press('ArrowRight')
  press('ArrowDown')
  expect(field().value).toBe('2023-03-08')
  fireEvent.click(screen.getByText('Confirm'))
  expect(onConfirm).toHaveBeenCalledWith(new Date(2023, 2, 8))
})

test('a day outside of the bounds, or half typed, is not taken', () => {
  const onConfirm = jest.fn()
  render(
    <DatePicker
      isVisible
      date={new Date(2024, 5, 10)}
      maximumDate={new Date(2024, 5, 10)}
      onConfirm={onConfirm}
      onCancel={jest.fn()}
    />,
  )
  // The first value is one day past the maximum; a half typed date reaches the page as an empty
  // value.
  for (const value of ['2024-06-11', '']) {
    fireEvent.change(field(), {target: {value}})
    fireEvent.click(screen.getByText('Confirm'))
  }
  expect(onConfirm).not.toHaveBeenCalled()
})
