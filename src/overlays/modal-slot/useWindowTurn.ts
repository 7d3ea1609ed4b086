import {useEffect, useState} from 'react'
import {Platform} from 'react-native'
import {useIsWindowOpen} from '@/platform/windows'

/** Longer than any fade; a window that never came up doesn't tell that it has gone. */
const LONGEST_FADE = 700

/**
 * iPhones ignore a window that is opened while the last one still fades out, or while a screen's own window is
 * there: it waits for their end. Once open, it may itself hold such a window. Browsers draw a window above those that
 * were made before it: each opening makes a new one, by its `turn`.
 */
export const useWindowTurn = (isOpen: boolean) => {
  const [wasOpen, setWasOpen] = useState(isOpen)
  const [isFading, setFading] = useState(false)
  const [turn, setTurn] = useState(0)
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen)
    if (!isOpen && Platform.OS === 'ios') setFading(true)
    if (isOpen && Platform.OS === 'web') setTurn(turn + 1)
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

  return {turn, isVisible, onFaded: () => setFading(false)}
}
