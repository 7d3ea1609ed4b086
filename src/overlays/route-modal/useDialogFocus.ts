import {useEffect, useRef} from 'react'
import type {View} from 'react-native'
import {moveFocusInto} from '../focus/moveFocus'

/** Moves a screen reader into the dialog that the ref is given to. */
export const useDialogFocus = () => {
  const dialog = useRef<View>(null)
  useEffect(() => moveFocusInto(dialog.current), [])
  return dialog
}
