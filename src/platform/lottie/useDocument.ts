import {useEffect, useState} from 'react'
import type {LottieSource} from './types'

/** The document as soon as it is there. One that can't be loaded is left out: the animation only adorns. */
export function useDocument(source: LottieSource): object | undefined {
  const [loaded, setLoaded] = useState<{source: LottieSource; document: object}>()

  useEffect(() => {
    let isGone = false
    source().then(
      ({default: document}) => !isGone && setLoaded({source, document}),
      () => {},
    )
    return () => {
      isGone = true
    }
  }, [source])

  return loaded?.source === source ? loaded.document : undefined
}
