import {Platform} from 'react-native'

/** A browser presses buttons by their keys, but not texts. Without a press the text is passed over. */
export const linkKeys = (onPress?: () => void) =>
  Platform.OS === 'web' && {
    tabIndex: onPress ? 0 : -1,
    onKeyDown: ({key}: {key: string}) => key === 'Enter' && onPress?.(),
  }
