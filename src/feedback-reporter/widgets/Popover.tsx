import type {PropsWithChildren} from 'react'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {windowSize} from '../theme/metrics'

/** The contents of a window of its own, which knows nothing of the safe area around the application. */
export const Popover = ({children}: PropsWithChildren) => (
  <SafeAreaProvider
    initialMetrics={initialWindowMetrics}
    style={{width: '100%', maxWidth: windowSize.width, alignSelf: 'center'}}
  >
    {children}
  </SafeAreaProvider>
)
