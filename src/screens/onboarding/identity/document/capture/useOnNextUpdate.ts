import {useEffect, useRef, useState} from 'react'

/**
 * What comes from outside the page waits until the page has been drawn again: only then do its callbacks know the
 * flow's latest data. It is handed over once, and not kept.
 */
export const useOnNextUpdate = <Value>(callback: (value: Value) => void) => {
  const waiting = useRef<{value: Value} | undefined>(undefined)
  const [, draw] = useState({})
  useEffect(() => {
    const arrived = waiting.current
    waiting.current = undefined
    if (arrived) callback(arrived.value)
  })
  return (value: Value) => {
    waiting.current = {value}
    draw({})
  }
}
