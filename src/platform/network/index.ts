import NetInfo from '@react-native-community/netinfo'
import type {Network} from './types'

export type {Network, Reachability} from './types'

export const network: Network = {
  subscribe: (listener) => NetInfo.addEventListener(({isInternetReachable}) => listener(isInternetReachable)),
}
