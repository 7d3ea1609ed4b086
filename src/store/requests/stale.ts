import {useState, useSyncExternalStore} from 'react'
import {useIsFocused} from '@react-navigation/native'
import {useLoadOnOpen, type Load} from './useLoadOnOpen'

/** What the store holds of the back end's records. */
export type Part = 'family' | 'money' | 'requests' | 'earn' | 'card'

/** How often each part has become doubtful. Screens compare, so that nothing here has to end with a session. */
const doubts: Record<Part, number> = {family: 0, money: 0, requests: 0, earn: 0, card: 0}
const listeners = new Set<() => void>()

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** After a change whose end nobody knows: whoever looks at these parts next reads them again. */
export const markStale = (...parts: Part[]) => {
  for (const part of parts) doubts[part] += 1
  listeners.forEach((listener) => listener())
}

/**
 * For a screen that stays open below others: loads again what was marked since it opened or last loaded, once it is
 * in sight, and insists until an answer has come.
 */
export const useFreshWhenSeen = (parts: Part[], load: Load) => {
  const isSeen = useIsFocused()
  const count = useSyncExternalStore(subscribe, () => parts.reduce((sum, part) => sum + doubts[part], 0))
  const [known, setKnown] = useState(count)
  const what = isSeen && count !== known ? `${count}` : ''
  const {isMissing} = useLoadOnOpen(what, load, {insists: true})
  if (what && !isMissing) setKnown(count)
}
