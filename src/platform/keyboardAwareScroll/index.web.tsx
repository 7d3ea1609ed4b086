import {ScrollView} from 'react-native'
import type {KeyboardAwareScrollProps} from './types'

export type {KeyboardAwareScrollProps} from './types'

/** A browser brings the focused field into view by itself. */
export function KeyboardAwareScroll({extraRoom: _extraRoom, ...others}: KeyboardAwareScrollProps) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...others} />
}
