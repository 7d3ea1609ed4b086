import {useState, useSyncExternalStore} from 'react'
import {useIsFocused} from '@react-navigation/native'
import {countDoubts, subscribeToDoubts, type Part} from './stale'
import {useLoadOnOpen, type Load} from './useLoadOnOpen'

/**
 * Loads again what was marked as stale, once the screen is in sight, and asks until an answer has come. A screen that
 * opens only then does so, too: it may show what the store holds.
 */
export const useFreshWhenSeen = (parts: Part[], load: Load) => {
  const isSeen = useIsFocused()
  const count = useSyncExternalStore(subscribeToDoubts, () => countDoubts(parts))
  const [known, setKnown] = useState(0)
  const what = isSeen && count !== known ? `${count}` : ''
  const loading = useLoadOnOpen(what, load)
  if (what && loading.stage === 'there') setKnown(count)
  return loading
}
