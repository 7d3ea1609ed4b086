import {useEffect, useState} from 'react'
import {Platform} from 'react-native'

/** Longer than any fade; a window that never came up doesn't tell that it has gone. */
const LONGEST_FADE = 700

/** iPhones ignore a window that is opened while the last one still fades out: the next one waits for its end. */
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

  return {isItsTurn: !isFading, onFaded: () => setFading(false)}
}
