import type {PropsWithChildren} from 'react'
import {phone} from '@/design-system/theme/phone'
import {SafeAreaProvider} from '@/platform/safeArea'
import {windowSize} from '../theme/metrics'

/** The contents of a window of its own, which knows nothing of the safe area around the application. */
export const Popover = ({children}: PropsWithChildren) => (
  <SafeAreaProvider
    initialMetrics={phone.room}
    style={{width: '100%', maxWidth: windowSize.width, alignSelf: 'center'}}
  >
    {children}
  </SafeAreaProvider>
)
