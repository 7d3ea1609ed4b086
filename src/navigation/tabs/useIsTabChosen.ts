import {useSyncExternalStore} from 'react'
import type {BottomTabNavigationProp} from '@react-navigation/bottom-tabs'
import {useIsFocused} from '@react-navigation/native'

type Navigation = BottomTabNavigationProp<Record<string, object | undefined>>

/** Stays true while another stack lies over the tabs. */
export const useIsTabChosen = (navigation: Navigation, key: string) => {
  // Draws again in the very drawing that brings the tab into focus; the events come after it.
  useIsFocused()
  return useSyncExternalStore(
    (listener) => {
      const ends = [navigation.addListener('focus', listener), navigation.addListener('blur', listener)]
      return () => ends.forEach((end) => end())
    },
    () => {
      const {routes, index} = navigation.getState()
      return routes[index].key === key
    },
  )
}
