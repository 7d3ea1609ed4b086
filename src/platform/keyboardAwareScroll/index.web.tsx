import {ScrollView, type ViewStyle} from 'react-native'
import type {KeyboardAwareScrollProps} from './types'

export type {KeyboardAwareScrollProps} from './types'

/** A browser brings the focused field into view by itself, and keeps the room below it that it is told to. */
export function KeyboardAwareScroll({extraRoom = 0, style, ...others}: KeyboardAwareScrollProps) {
  const room = {scrollPaddingBottom: extraRoom} as ViewStyle
  return <ScrollView keyboardShouldPersistTaps="handled" {...others} style={[style, room]} />
}
