import {useEffect, useRef} from 'react'
import type {View} from 'react-native'
import {moveFocusInto} from '../focus/moveFocus'

/** Moves the focus into the dialog that the ref is given to, keeps it there, and gives it back at the end. */
export const useDialogFocus = () => {
  const dialog = useRef<View>(null)
  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement
    const opener = document.activeElement as HTMLElement | null
    const moveInside = () => {
      const dialogs = document.querySelectorAll('[role="dialog"]')
      const isOnTop = dialogs[dialogs.length - 1] === element
      if (isOnTop && !element.contains(document.activeElement)) moveFocusInto(dialog.current)
    }
    moveInside()
    document.addEventListener('focusin', moveInside)
    return () => {
      document.removeEventListener('focusin', moveInside)
      if (opener?.isConnected) opener.focus()
    }
  }, [])
  return dialog
}
