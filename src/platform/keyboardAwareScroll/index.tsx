import {KeyboardAwareScrollView, KeyboardProvider} from 'react-native-keyboard-controller'
import type {KeyboardAwareScrollProps} from './types'

export type {KeyboardAwareScrollProps} from './types'

/** Brings its own provider: one around the whole application would load an animation library at every start. */
export function KeyboardAwareScroll({extraRoom = 0, ref, ...others}: KeyboardAwareScrollProps) {
  return (
    <KeyboardProvider preload={false}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        {...others}
        ref={ref as never}
        bottomOffset={extraRoom}
      />
    </KeyboardProvider>
  )
}
