import {useEffect, useState, type PropsWithChildren} from 'react'
import {Provider, useStore} from 'react-redux'
import {createPausableStore} from './pausableStore'

/** While paused, what is inside sees the store as it was, so it doesn't redraw when the store changes. */
export const PausedStore = ({isPaused, children}: PropsWithChildren<{isPaused: boolean}>) => {
  const store = useStore()
  const [pausable] = useState(() => createPausableStore(store))
  useEffect(() => pausable.setPaused(isPaused), [pausable, isPaused])
  return <Provider store={pausable.store}>{children}</Provider>
}
