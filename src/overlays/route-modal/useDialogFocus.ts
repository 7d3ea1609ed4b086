import {useEffect, useRef} from 'react'
import {AccessibilityInfo, type View} from 'react-native'

/** Moves a screen reader into the dialog that the ref is given to. */
export const useDialogFocus = () => {
  const dialog = useRef<View>(null)
  useEffect(() => {
    if (dialog.current) AccessibilityInfo.sendAccessibilityEvent(dialog.current, 'focus')
  }, [])
  return dialog
}
