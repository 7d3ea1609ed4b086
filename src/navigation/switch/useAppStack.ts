import {useEffect, useSyncExternalStore, type ComponentType} from 'react'
import {captureException} from '@/core/tracking/breadcrumbs'
import {useLoaderWhile} from '@/overlays/loader/useLoaderWhile'

const PAUSE = 2000

let loaded: ComponentType | undefined
const listeners = new Set<() => void>()

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

const load = async () => {
  loaded = (await import('../stacks/AppStack')).AppStack
  listeners.forEach((listener) => listener())
}

/**
 * What members see. In a browser it comes while people sign in, and whoever is quicker waits for it; a phone has
 * it at hand. Its coming draws nothing again for anybody else.
 */
export const useAppStack = (isSignedIn: boolean) => {
  const AppStack = useSyncExternalStore(subscribe, () => (isSignedIn ? loaded : undefined))
  useLoaderWhile(isSignedIn && !AppStack)

  useEffect(() => {
    let retry: ReturnType<typeof setTimeout>
    const attempt = () =>
      load().catch((error) => {
        captureException(error)
        retry = setTimeout(attempt, PAUSE)
      })
    void attempt()
    return () => clearTimeout(retry)
  }, [])

  return AppStack
}
