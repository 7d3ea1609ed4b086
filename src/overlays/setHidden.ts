import {Platform, StatusBar, type StatusBarAnimation} from 'react-native'
import {theme} from '@/design-system/theme/theme'

/** Android keeps its status bar and only changes its look. */
export const setHidden = (hidden: boolean, animation: StatusBarAnimation) => {
  if (Platform.OS === 'android') {
    StatusBar.setBackgroundColor(hidden ? 'transparent' : theme.colors.lightGrey, true)
    StatusBar.setBarStyle(hidden ? 'light-content' : 'dark-content')
  } else {
    StatusBar.setHidden(hidden, animation)
  }
}
