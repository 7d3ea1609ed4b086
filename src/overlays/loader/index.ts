export * from './ZLoaderContext'
export {ZLoaderProvider} from './ZLoaderProvider'
export {withZLoader} from './withZLoader'
