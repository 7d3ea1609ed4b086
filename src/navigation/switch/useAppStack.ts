import {useEffect, useState, type ComponentType} from 'react'
import {captureException} from '@/core/tracking/breadcrumbs'

const PAUSE = 2000

const loadAppStack = () => import('../stacks/AppStack')

/**
 * What members see. In a browser it comes while people sign in, and they stay where they are until it is there;
 * a phone has it at hand.
 */
export const useAppStack = (isSignedIn: boolean) => {
  const [AppStack, setAppStack] = useState<ComponentType>()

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

  return isSignedIn ? AppStack : undefined
}
