import {Platform, StatusBar, type StatusBarAnimation} from 'react-native'
import {colors} from '@/design-system/theme/colors'

/** Android keeps its status bar and only changes its look. */
export const setHidden = (hidden: boolean, animation: StatusBarAnimation) => {
  if (Platform.OS === 'android') {
    StatusBar.setBackgroundColor(hidden ? 'transparent' : colors.lightGrey, true)
    StatusBar.setBarStyle(hidden ? 'light-content' : 'dark-content')
  } else {
    StatusBar.setHidden(hidden, animation)
  }
}
