import type {WindowAreaProps} from './types'

export {SafeAreaProvider} from 'react-native-safe-area-context'

/** What stands in a window of its own. A phone's safe areas find out by themselves that they do. */
export const WindowArea = ({children}: WindowAreaProps) => children
