import {useEffect, useState} from 'react'
import {network} from '.'

/**
 * For a view that loads something itself: its key changes when the connection that it lacked is back. What fails
 * though there is a connection gets one more try.
 */
export const useReload = () => {
  const [key, setKey] = useState(0)
  const [hasFailed, setFailed] = useState(false)

  useEffect(() => {
    if (!hasFailed) return
    let isDue = key === 0
    return network.subscribe((isReachable) => {
      if (isReachable && isDue) {
        setFailed(false)
        setKey(key + 1)
      }
      isDue ||= isReachable === false
    })
  }, [hasFailed, key])

  return {key, onError: () => setFailed(true)}
}
