/*
 * Checks the dialog for Android by calling the handlers that were passed to the mocked `open`.
 */
import {DateTimePickerAndroid} from '@react-native-community/datetimepicker'
import {render} from '@testing-library/react-native'
import {DatePicker} from '.'

test('opens the system dialog once, and hands on the picked day at midnight', () => {
  const onConfirm = jest.fn()
  const onCancel = jest.fn()
  // Each draw makes a new date and new callbacks, so the redraw would reopen a dialog that
  // depended on its props.
  const draw = () => (
    <DatePicker
      isVisible
      date={new Date()}
      onConfirm={(date) => onConfirm(date)}
      onCancel={() => onCancel()}
    />
  )
  const {rerender} = render(draw())
  rerender(draw())
  const open = jest.mocked(DateTimePickerAndroid.open)
  expect(open).toHaveBeenCalledTimes(1)

  const [{onValueChange, onDismiss}] = open.mock.calls[0]
  // The time, 18:30, must be gone from what is confirmed.
  onValueChange?.({nativeEvent: {timestamp: 0, utcOffset: 0}}, new Date(2012, 6, 9, 18, 30))
  expect(onConfirm).toHaveBeenCalledWith(new Date(2012, 6, 9))
  onDismiss?.()
  expect(onCancel).toHaveBeenCalledTimes(1)
})
