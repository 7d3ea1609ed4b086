import {useSyncExternalStore, useContext, useEffect, useEffectEvent, useRef} from 'react'
import {type NavigationProp, type ParamListBase, NavigationContext} from '@react-navigation/native'
import {captureException} from '@/core/tracking/breadcrumbs'
import {DeepLinkContext, type ZuntoDeepLinkEnum} from './DeepLinkProvider'

type Navigation = NavigationProp<ParamListBase>

/** Like the library's own hook, but answers no outside of a screen instead of failing. */
const useIsScreenFocused = (navigation: Navigation | undefined) =>
  useSyncExternalStore(
    (listener) => {
      const ends = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)]
      return () => ends.forEach((end) => end?.())
    },
    () => navigation?.isFocused() ?? false,
  )

/**
 * The queue of deferred actions. A screen that names kinds runs the items of these kinds, one after another,
 * while it is the focused screen; anyone else only adds to it.
 */
export const useDeepLinks = (kinds?: ZuntoDeepLinkEnum[]) => {
  const {deepLinksState, addDeepLink, removeDeepLink} = useContext(DeepLinkContext)
  const isFocused = useIsScreenFocused(useContext(NavigationContext))
  const isRunning = useRef(false)

  const runNext = useEffectEvent(async () => {
    const item = deepLinksState.find(({type}) => kinds?.includes(type))
    if (!item || isRunning.current) return
    isRunning.current = true
    try {
      await item.action()
      removeDeepLink(item.id)
    } catch (error) {
      captureException(error)
    }
    isRunning.current = false
  })

  useEffect(() => {
    if (isFocused) void runNext()
  }, [isFocused, deepLinksState])

  return {addDeepLink}
}
