import type {Ref} from 'react'
import type {ScrollView, ScrollViewProps} from 'react-native'

export interface KeyboardAwareScrollProps extends ScrollViewProps {
  /** Room kept free between the focused field and the keyboard. */
  extraRoom?: number
  ref?: Ref<ScrollView>
}
