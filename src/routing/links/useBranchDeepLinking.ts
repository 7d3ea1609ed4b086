import {useContext, useEffect, useEffectEvent} from 'react'
import {attributionLinks, type AttributionLink} from '@/platform/attributionLinks'
import {followLink} from './linkTarget'
import {ConfigurationEndedContext, holdLink} from './useStartLink'

/** Follows the links of the attribution service, which lead to signed-out screens only. */
export const useBranchDeepLinking = () => {
  const hasConfigurationEnded = useContext(ConfigurationEndedContext)

  const receive = useEffectEvent(({error, params}: AttributionLink) => {
    const {routeName, params: given} = params ?? {}
    if (error || typeof routeName !== 'string') return
    const follow = hasConfigurationEnded ? followLink : holdLink
    follow({routeName, params: given})
  })

  useEffect(() => attributionLinks.subscribe(receive), [])
}
