import {useEffect} from 'react'
import {attributionLinks} from '@/platform/attributionLinks'
import {receiveLink} from './heldLink'

/** Follows the links of the attribution service, which lead to signed-out screens only. */
export const useBranchDeepLinking = () => {
  useEffect(
    () =>
      attributionLinks.subscribe(({error, params}) => {
        const {routeName, params: given} = params ?? {}
        if (!error && typeof routeName === 'string') receiveLink({routeName, params: given})
      }),
    [],
  )
}
