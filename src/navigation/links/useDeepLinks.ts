import {useContext, useEffect, useEffectEvent, useRef} from 'react'
import {NavigationContext} from '@react-navigation/native'
import {captureException} from '@/core/tracking/breadcrumbs'
import {DeepLinkContext, type ZuntoDeepLinkEnum} from './DeepLinkProvider'
import {useIsScreenFocused} from './useIsScreenFocused'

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
