/*
 * Draws the real controls and checks what they report to their owners. The picker is driven as a
 * user would: open it, search, then press a button in its header.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Checkbox, DropListPicker, Switch} from '.'

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)

/**
 * The first letters serve as keys: A, B and P.
 */
const options = ['Apple pie', 'Banana split', 'Pineapple'].map((value) => ({key: value[0], value}))

const drawPicker = (defaultValue?: string) => {
  const onChange = jest.fn()
  const onBlur = jest.fn()
  const draw = (value?: string) => (
    <DropListPicker
      label="Dessert"
      options={options}
      defaultValue={value}
      onChange={onChange}
      onBlur={onBlur}
    />
  )
  render(draw(defaultValue))
  // Draws the same picker with another default, so its state carries over.
  return {onChange, onBlur, redraw: (value?: string) => screen.rerender(draw(value))}
}

const open = () => fireEvent.press(screen.getByRole('combobox', {name: 'Dessert'}))
const search = (text: string) => fireEvent.changeText(screen.getByLabelText('Search'), text)

test('a search chooses the first option that holds it, and keeps it when nothing is found', () => {
  const {onChange} = drawPicker()
  open()
  search('PPLE')
  // The empty key is the first report; the search then picks A, though "Pineapple" matches as
  // well.
  expect(onChange.mock.calls).toEqual([[''], ['A']])
  expect(screen.getAllByRole('radio')).toHaveLength(2)
  search('split')
  // Neither a search without a match nor an emptied one may move the choice from B.
  search('xyz')
  search('')
  fireEvent.press(screen.getByText('Select'))
  expect(onChange).toHaveBeenLastCalledWith('B')
  expect(screen.getByText('Banana split')).toBeTruthy()
})

test('"Clear" empties the choice, and a new default replaces it', () => {
  const {onChange, onBlur, redraw} = drawPicker('A')
  open()
  fireEvent.press(screen.getByText('Clear'))
  expect(onChange).toHaveBeenLastCalledWith('')
  expect(onBlur).toHaveBeenCalledTimes(1)
  // Gone from both places: the list is closed and the field is empty.
  expect(screen.queryByText('Apple pie')).toBeNull()
  redraw('P')
  // The default went from A to P, which replaces the cleared choice.
  expect(onChange).toHaveBeenLastCalledWith('P')
  expect(screen.getByText('Pineapple')).toBeTruthy()
})

test('ticks and switches tell their first value, and every other', () => {
  const [onTick, onSwitch] = [jest.fn(), jest.fn()]
  render(
    <>
      <Checkbox label="Notes" defaultValue onChange={onTick} />
      <Switch label="Send" onChange={onSwitch} />
    </>,
  )
  fireEvent.press(screen.getByRole('checkbox'))
  fireEvent(screen.getByLabelText('Send'), 'valueChange', true)
  // The default comes first, then the flipped value; the switch without a default starts at false.
  expect(onTick.mock.calls).toEqual([[true], [false]])
  expect(onSwitch.mock.calls).toEqual([[false], [true]])
})
