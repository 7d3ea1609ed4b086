import {useEffect, useState} from 'react'
import {Platform} from 'react-native'
import {useIsWindowOpen} from '@/platform/windows'

/** Longer than any fade; a window that never came up doesn't tell that it has gone. */
const LONGEST_FADE = 700

/**
 * iPhones ignore a window that is opened while the last one still fades out, or while a screen's own window is
 * there: it waits for their end. Once open, it may itself hold such a window.
 */
export const useWindowTurn = (isOpen: boolean) => {
  const [wasOpen, setWasOpen] = useState(isOpen)
  const [isFading, setFading] = useState(false)
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen)
    if (!isOpen && Platform.OS === 'ios') setFading(true)
  }

  useEffect(() => {
    if (!isFading) return
    const end = setTimeout(() => setFading(false), LONGEST_FADE)
    return () => clearTimeout(end)
  }, [isFading])

  const isAnotherOpen = useIsWindowOpen()
  const [wasVisible, setWasVisible] = useState(false)
  const isVisible = isOpen && !isFading && (wasVisible || !isAnotherOpen)
  if (wasVisible !== isVisible) setWasVisible(isVisible)

  return {isVisible, onFaded: () => setFading(false)}
}
