import {useEffectEvent, useLayoutEffect} from 'react'
import {Platform} from 'react-native'
import {backButton} from '.'

/** A browser's window hears a key when it is let go. On its way down it may have closed another window. */
const ignore = () => {}

/**
 * Lets the back button close a window above the application: gives the window's `onRequestClose`. A phone tells
 * the window of its button, a browser tells the application.
 */
export const useWindowBack = (isOpen: boolean, close: () => void) => {
  const goBack = useEffectEvent(close)
  // Before the window is seen: a press that follows at once must not reach the screen below it.
  useLayoutEffect(() => {
    if (!isOpen) return
    return backButton.subscribe(() => {
      goBack()
      return true
    })
  }, [isOpen])

  return Platform.OS === 'web' ? ignore : close
}
