import NetInfo from '@react-native-community/netinfo'
import {reachability} from './reachability'
import type {Network} from './types'

export type {Network, Reachability} from './types'

const look = () => void NetInfo.refresh()

/** Not every browser that describes its connection also reports a change of it. */
export const network: Network = {
  subscribe(listener) {
    const end = reachability.subscribe(listener)
    for (const event of ['online', 'offline']) window.addEventListener(event, look)
    return () => {
      for (const event of ['online', 'offline']) window.removeEventListener(event, look)
      end()
    }
  },
  isMissing: async () => !navigator.onLine,
}
