/*
 * Binds withContextProps to ZLoaderContext once, for all components that need it.
 */
import {withContextProps} from '../withContextProps'
import {ZLoaderContext} from './ZLoaderContext'

export const withZLoader = withContextProps(ZLoaderContext)
