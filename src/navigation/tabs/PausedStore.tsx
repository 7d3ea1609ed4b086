import {useEffect, useState, type PropsWithChildren} from 'react'
import {Provider, useStore} from 'react-redux'
import {createPausableStore} from './pausableStore'

/**
 * While paused, what is inside sees the store as it was, so it doesn't redraw when the store changes. It catches up
 * in the very drawing that ends the pause: whatever acts on coming into focus finds the store as it is now.
 */
export const PausedStore = ({isPaused, children}: PropsWithChildren<{isPaused: boolean}>) => {
  'use no memo' // asks the pausable store, which changes by itself
  const store = useStore()
  const [pausable, setPausable] = useState(() => createPausableStore(store))
  const [wasPaused, setWasPaused] = useState(isPaused)
  if (wasPaused !== isPaused) {
    setWasPaused(isPaused)
    if (!isPaused && pausable.isBehind()) setPausable(createPausableStore(store))
  }
  useEffect(() => pausable.setPaused(isPaused), [pausable, isPaused])
  return <Provider store={pausable.store}>{children}</Provider>
}
