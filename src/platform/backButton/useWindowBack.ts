import {useEffect, useEffectEvent} from 'react'
import {backButton} from '.'

/**
 * Lets the back button close a window above the application: gives the window's `onRequestClose`. A phone tells
 * the window of its button, a browser tells the application.
 */
export const useWindowBack = (isOpen: boolean, close: () => void) => {
  const goBack = useEffectEvent(close)
  useEffect(() => {
    if (!isOpen) return
    return backButton.subscribe(() => {
      goBack()
      return true
    })
  }, [isOpen])

  return () => {
    // A browser's window hears the end of the key press that has closed it, too.
    if (isOpen) close()
  }
}
