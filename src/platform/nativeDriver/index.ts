import {Platform} from 'react-native'

/** A browser has no native animation driver and complains when it is asked for one. */
export const useNativeDriver = Platform.OS !== 'web'
