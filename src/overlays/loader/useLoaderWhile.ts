import {useEffect, useEffectEvent} from 'react'
import {useZLoader} from './ZLoaderContext'

/** Covers the application as long as the caller is busy, and not beyond its own time on screen. */
export const useLoaderWhile = (isBusy: boolean) => {
  const {setIsLoading} = useZLoader()
  const cover = useEffectEvent(setIsLoading)
  useEffect(() => {
    if (!isBusy) return
    cover(true)
    return () => cover(false)
  }, [isBusy])
}
