import {useEffect, useRef} from 'react'
import type {View} from 'react-native'
import {moveFocusInto} from '../focus/moveFocus'

/** Moves a screen reader to the title of the dialog that the refs are given to. */
export const useDialogFocus = () => {
  const dialog = useRef<View>(null)
  const title = useRef<View>(null)
  useEffect(() => moveFocusInto(dialog.current, title.current), [])
  return {dialog, title}
}
