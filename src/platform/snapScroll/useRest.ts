import {useEffect, useRef} from 'react'
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native'

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

/** The scroll view of a browser doesn't tell when it has come to rest. */
const REST = 120

export function useRest(onRest: ((event: ScrollEvent) => void) | undefined): (event: ScrollEvent) => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  return (event) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => onRest?.(event), REST)
  }
}
