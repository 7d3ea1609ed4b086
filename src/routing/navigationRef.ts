import {createNavigationContainerRef} from '@react-navigation/native'

/** The one reference to the mounted navigation container; `current` is empty while none is mounted. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>()
