import {useEffect, useEffectEvent} from 'react'
import {runAfterInteractions} from '@/platform/interactions'
import {links} from '@/platform/links'
import {ZuntoDeepLinkEnum} from './DeepLinkProvider'
import {receiveLink} from './heldLink'
import {checkDeepLinkResult, followLink} from './linkTarget'
import {useDeepLinks} from './useDeepLinks'

/** Follows the links that arrive while the application runs. One that can't be followed now is kept for later. */
export const useIncomingLinks = () => {
  const {addDeepLink} = useDeepLinks()

  const keepUnlessLanded = useEffectEvent((url: string) => {
    const result = checkDeepLinkResult(url)
    if (!result || result.didDeepLinkLand) return
    addDeepLink({
      id: result.linkPath,
      type: ZuntoDeepLinkEnum.NAVIGATION,
      action: () => followLink(url),
    })
  })

  const receive = useEffectEvent((url: string) => {
    // The attribution service's own addresses come here, too, and must not displace what it tells of them.
    if (!checkDeepLinkResult(url)) return
    receiveLink(url)
    runAfterInteractions(() => keepUnlessLanded(url))
  })

  useEffect(() => links.subscribe(receive), [])
}
