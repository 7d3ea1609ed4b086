import {useLayoutEffect, useState} from 'react'
import {layoutAnimation} from '.'

/** The value, one drawing later: what its change moves is moved smoothly. */
export const useEased = <Value>(value: Value) => {
  const [shown, setShown] = useState<Value>()
  useLayoutEffect(() => {
    if (value === shown) return
    layoutAnimation.animateNext()
    // oxlint-disable-next-line react/set-state-in-effect -- an animation is asked for before its change
    setShown(value)
  }, [value, shown])
  return shown
}
