/*
 * Loads the library on the first subscription and passes its links on. A subscription ended before
 * loading is done never reaches the library, which `hasEnded` ensures.
 */
import type {AttributionLinks} from './types'

export const attributionLinks: AttributionLinks = {
  subscribe(listener) {
    let hasEnded = false
    let end: (() => void) | undefined
    void import('react-native-branch').then(({default: client}) => {
      if (hasEnded) return
      end = client.subscribe(({error, params}) => listener({error: error ?? null, params: params ?? null}))
    })
    return () => {
      hasEnded = true
      end?.()
    }
  },
}
