import {useEffect, useState} from 'react'
import {keyboard} from '@/platform/keyboard'

/** Tells whether the on-screen keyboard is shown. The callbacks of the first draw are kept. */
export const useKeyboardListener = (onShow?: () => void, onHide?: () => void) => {
  const [isShown, setIsShown] = useState(false)
  const [callbacks] = useState({onShow, onHide})

  useEffect(
    () =>
      keyboard.subscribe(({isVisible}) => {
        setIsShown(isVisible)
        if (isVisible) callbacks.onShow?.()
        else callbacks.onHide?.()
      }),
    [callbacks],
  )
  return isShown
}
