export {NetworkInfoOverlay} from './NetworkInfoOverlay'
export {ServiceOutageBanner} from './ServiceOutageBanner'
