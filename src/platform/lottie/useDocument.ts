import {useEffect, useState} from 'react'
import {network} from '../network'
import type {LottieSource} from './types'

/**
 * The document as soon as it is there. One that can't be loaded is left out, as the animation only adorns,
 * until the connection is back.
 */
export function useDocument(source: LottieSource): object | undefined {
  const [loaded, setLoaded] = useState<{source: LottieSource; document: object}>()

  useEffect(() => {
    let isGone = false
    let stopWaiting = () => {}
    const load = async () => {
      const {default: document} = await source()
      if (isGone) return
      stopWaiting()
      setLoaded({source, document})
    }
    load().catch(() => {
      if (isGone) return
      stopWaiting = network.subscribe((isReachable) => {
        if (isReachable) load().catch(() => {})
      })
    })
    return () => {
      isGone = true
      stopWaiting()
    }
  }, [source])

  return loaded?.source === source ? loaded.document : undefined
}
