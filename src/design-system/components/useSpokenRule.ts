import {useEffect, useRef} from 'react'
import {readAs} from './pictureRole'
import {say} from '@/platform/speech'

/** What its colour says to others: a screen reader reads whether the rule is met, and hears when that changes. */
export const useSpokenRule = (label: string, isMet: boolean) => {
  const said = `${label}, ${isMet ? 'met' : 'not met'}`
  const last = useRef(said)
  useEffect(() => {
    if (last.current !== said) say(said)
    last.current = said
  }, [said])
  return readAs(said)
}
