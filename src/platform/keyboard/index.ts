/*
 * Passes the system keyboard's showing and hiding on to a listener as one state with its height,
 * zero when hidden. It also closes the keyboard and tells whether a text input has the focus.
 */
import {Keyboard as SystemKeyboard, Platform, TextInput} from 'react-native'
import type {Keyboard} from './types'

export type {Keyboard} from './types'

/** Only iOS tells before the keyboard moves, so that the screen can move along with it. */
const [SHOWN, HIDDEN] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const)

export const keyboard: Keyboard = {
  subscribe(listener) {
    const shown = SystemKeyboard.addListener(SHOWN, ({endCoordinates}) =>
      listener({isVisible: true, height: endCoordinates.height}),
    )
    const hidden = SystemKeyboard.addListener(HIDDEN, () => listener({isVisible: false, height: 0}))
    // Both listeners have to go, or the caller would still hear half of the changes.
    return () => {
      shown.remove()
      hidden.remove()
    }
  },
  dismiss: () => SystemKeyboard.dismiss(),
  hasField: () => !!TextInput.State.currentlyFocusedInput(),
}
