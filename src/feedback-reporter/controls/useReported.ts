import {useEffect, useEffectEvent} from 'react'

/** Tells the owner of a control its value: the first one, and every other. */
export const useReported = <Value>(value: Value, onChange?: (value: Value) => void) => {
  const report = useEffectEvent((now: Value) => onChange?.(now))
  useEffect(() => report(value), [value])
}
