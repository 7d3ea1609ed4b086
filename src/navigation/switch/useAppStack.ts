import {useEffect, useState, type ComponentType} from 'react'
import {captureException} from '@/core/tracking/breadcrumbs'
import {useZLoader} from '@/overlays/loader'

const PAUSE = 2000

const loadAppStack = () => import('../stacks/AppStack')

/**
 * What members see. In a browser it comes while people sign in, and whoever is quicker waits for it; a phone has
 * it at hand.
 */
export const useAppStack = (isSignedIn: boolean) => {
  const [AppStack, setAppStack] = useState<ComponentType>()
  const {setIsLoading} = useZLoader()
  const isWaiting = isSignedIn && !AppStack

  useEffect(() => {
    let retry: ReturnType<typeof setTimeout>
    const load = () =>
      loadAppStack().then(
        (loaded) => setAppStack(() => loaded.AppStack),
        (error) => {
          captureException(error)
          retry = setTimeout(load, PAUSE)
        },
      )
    void load()
    return () => clearTimeout(retry)
  }, [])

  useEffect(() => {
    if (!isWaiting) return
    setIsLoading(true)
    return () => setIsLoading(false)
  }, [isWaiting, setIsLoading])

  return isSignedIn ? AppStack : undefined
}
