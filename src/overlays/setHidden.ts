import type {StatusBarAnimation} from 'react-native'
import {metrics} from '@/design-system/theme/metrics'
import {SystemBar} from '@/platform/statusBar/systemBar'

/** An open sheet hides the clock. Android keeps its own, and draws it light on the sheet's dark colours. */
export const setHidden = (hidden: boolean, animation: StatusBarAnimation) => {
  if (metrics.isAndroid) SystemBar.setBarStyle(hidden ? 'light-content' : 'dark-content', true)
  else SystemBar.setHidden(hidden, animation)
}
