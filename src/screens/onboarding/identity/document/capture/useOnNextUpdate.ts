import {useEffect, useEffectEvent, useState} from 'react'

/**
 * What comes from outside the page is kept, and handed over once when the page has been drawn again: only then
 * do its callbacks know the flow's latest data.
 */
export const useOnNextUpdate = <Value>(callback: (value: Value) => void) => {
  const [kept, keep] = useState<{value: Value}>()
  const handOver = useEffectEvent(callback)
  useEffect(() => {
    if (kept) handOver(kept.value)
  }, [kept])
  return (value: Value) => keep({value})
}
