export {AnimatedLogoContainer} from './AnimatedLogoContainer'
