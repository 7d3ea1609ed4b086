import {useState, useSyncExternalStore} from 'react'
import {useIsFocused} from '@react-navigation/native'
import {countDoubts, subscribeToDoubts, type Part} from './stale'
import {useLoadOnOpen, type Load} from './useLoadOnOpen'

/**
 * For a screen that stays open below others: loads again what was marked as stale since it opened or last loaded, once
 * it is in sight, and asks until an answer has come.
 */
export const useFreshWhenSeen = (parts: Part[], load: Load) => {
  const isSeen = useIsFocused()
  const count = useSyncExternalStore(subscribeToDoubts, () => countDoubts(parts))
  const [known, setKnown] = useState(count)
  const what = isSeen && count !== known ? `${count}` : ''
  const {isMissing} = useLoadOnOpen(what, load)
  if (what && !isMissing) setKnown(count)
}
