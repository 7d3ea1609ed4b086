import {Platform, StatusBar as SystemStatusBar, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {StatusBarProps} from './types'

export type {StatusBarProps} from './types'

/** The application draws under the status bar, so its background is a view like any other. */
export function StatusBar({
  isHidden = false,
  backgroundColor = 'transparent',
  icons = 'dark',
}: StatusBarProps) {
  const {top} = useSafeAreaInsets()
  return (
    <>
      <SystemStatusBar
        hidden={isHidden && Platform.OS === 'ios'}
        showHideTransition="fade"
        barStyle={icons === 'dark' ? 'dark-content' : 'light-content'}
      />
      <View
        pointerEvents="none"
        style={{position: 'absolute', top: 0, left: 0, right: 0, height: top, zIndex: 1, backgroundColor}}
      />
    </>
  )
}

/** Makes room for what needs the whole screen, and gives it back. */
export const slideStatusBar = (way: 'in' | 'out') => SystemStatusBar.setHidden(way === 'out', 'slide')
