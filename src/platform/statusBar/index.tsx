import {Platform, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {SystemBar} from './systemBar'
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
      <SystemBar
        hidden={isHidden && Platform.OS !== 'android'}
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
export const slideStatusBar = (way: 'in' | 'out') => SystemBar.setHidden(way === 'out', 'slide')
