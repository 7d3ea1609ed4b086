import {useSyncExternalStore} from 'react'
import type {NavigationProp, ParamListBase} from '@react-navigation/native'

type Navigation = NavigationProp<ParamListBase>

/** Like the library's own hook, but answers no outside of a screen instead of failing. */
export const useIsScreenFocused = (navigation: Navigation | undefined) =>
  useSyncExternalStore(
    (listener) => {
      const ends = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)]
      return () => ends.forEach((end) => end?.())
    },
    () => navigation?.isFocused() ?? false,
  )
