/*
 * Checks that the same three choices reach the iPhone's sheet or an Android alert, depending on
 * `Platform.OS`. Both system calls are replaced by spies, so nothing is opened and their arguments
 * can be read.
 */
import {ActionSheetIOS, Alert, Platform} from 'react-native'
import {showActionSheet} from '.'

const press = jest.fn()
/**
 * Cancel stands first and the destructive choice last, so the sheet must get the indexes 0 and 2.
 */
const choices = [
  {text: 'Cancel', style: 'cancel'} as const,
  {text: 'Choose', onPress: press},
  {text: 'Delete', style: 'destructive'} as const,
]

afterEach(() => jest.restoreAllMocks())

test('an iPhone shows its own sheet and runs what was chosen', () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const show = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockReturnValue()
  showActionSheet('Picture', choices)
  const [options, choose] = show.mock.calls[0]
  expect(options).toEqual({
    options: ['Cancel', 'Choose', 'Delete'],
    cancelButtonIndex: 0,
    destructiveButtonIndex: 2,
  })
  // The cancel choice has no `onPress`; choosing it must neither fail nor run another choice's
  // handler.
  choose(0)
  expect(press).not.toHaveBeenCalled()
  choose(1)
  expect(press).toHaveBeenCalledTimes(1)
})

test('Android asks in an alert that can be put aside', () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const show = jest.spyOn(Alert, 'alert').mockReturnValue()
  showActionSheet('Picture', choices)
  expect(show).toHaveBeenCalledWith(
    'Picture',
    undefined,
    choices,
    expect.objectContaining({cancelable: true}),
  )
})
