export type {Network, Reachability} from './types'
export {reachability as network} from './reachability'
