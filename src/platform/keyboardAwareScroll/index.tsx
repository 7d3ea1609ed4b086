import {KeyboardAwareScrollView} from 'react-native-keyboard-controller'
import type {KeyboardAwareScrollProps} from './types'

export {KeyboardProvider as KeyboardRoot} from 'react-native-keyboard-controller'
export type {KeyboardAwareScrollProps} from './types'

/** Works below a `KeyboardRoot`, which stands once around the whole application. */
export function KeyboardAwareScroll({extraRoom = 0, ref, ...others}: KeyboardAwareScrollProps) {
  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      {...others}
      ref={ref as never}
      bottomOffset={extraRoom}
    />
  )
}
