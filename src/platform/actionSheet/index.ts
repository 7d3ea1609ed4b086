/*
 * Offers a list of choices, in the system's sheet on iOS and in an alert elsewhere. The sheet
 * answers with an index, which leads back to the choice and its `onPress`.
 */
import {ActionSheetIOS, Platform} from 'react-native'
import {showAlert} from '../alert'
import type {ShowActionSheet} from './types'

/** Android has no such sheet; its alerts take three choices. */
export const showActionSheet: ShowActionSheet = (title, choices) => {
  if (Platform.OS !== 'ios') return showAlert(title, undefined, choices, {cancelable: true})
  const indexOf = (wanted: string) => {
    const index = choices.findIndex(({style}) => style === wanted)
    // `findIndex` gives -1 for a style that no choice has; the option is then left undefined.
    return index < 0 ? undefined : index
  }
  ActionSheetIOS.showActionSheetWithOptions(
    {
      options: choices.map(({text}) => text),
      cancelButtonIndex: indexOf('cancel'),
      destructiveButtonIndex: indexOf('destructive'),
    },
    (index) => choices[index]?.onPress?.(),
  )
}
