import {useEffect, useRef} from 'react'
import {say} from '@/platform/speech'

/** For what others see change: a screen reader hears how it stands now. */
export const useSpokenChange = (state: string) => {
  const last = useRef(state)
  useEffect(() => {
    if (last.current !== state) say(state)
    last.current = state
  }, [state])
}
