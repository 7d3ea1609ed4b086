export {splash} from './splash'
export {SplashScreen} from './SplashScreen'
