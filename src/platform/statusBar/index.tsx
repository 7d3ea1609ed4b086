import {Platform} from 'react-native'
import {SystemBar} from './systemBar'

interface StatusBarProps {
  /** iOS only: Android keeps its icons in view. */
  isHidden?: boolean
  /** Colour of the system's icons. */
  icons?: 'light' | 'dark'
}

/** How the system draws its icons while this stands on the screen. The application draws what lies behind them. */
export const StatusBar = ({isHidden = false, icons = 'dark'}: StatusBarProps) => (
  <SystemBar
    hidden={isHidden && Platform.OS !== 'android'}
    showHideTransition="fade"
    barStyle={icons === 'dark' ? 'dark-content' : 'light-content'}
  />
)

/** Makes room for what needs the whole screen, and gives it back. */
export const slideStatusBar = (way: 'in' | 'out') => SystemBar.setHidden(way === 'out', 'slide')
