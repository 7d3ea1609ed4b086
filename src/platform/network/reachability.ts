/*
 * Passes on NetInfo's view of the connection, telling a listener only when the reachability
 * differs from what that listener last heard.
 */
import NetInfo from '@react-native-community/netinfo'
import type {Network, Reachability} from './types'

export const reachability: Network = {
  subscribe(listener) {
    // Starts as `undefined`, which equals neither a boolean nor null, so the first event always
    // gets through, even an undetermined one.
    let reported: Reachability | undefined
    return NetInfo.addEventListener(({isInternetReachable}) => {
      if (isInternetReachable === reported) return
      reported = isInternetReachable
      listener(isInternetReachable)
    })
  },
  isMissing: async () => (await NetInfo.fetch()).isConnected === false,
}
