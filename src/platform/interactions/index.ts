export {animate, beginInteraction, runAfterInteractions} from './queue'
export {touchReporters} from './touches'
