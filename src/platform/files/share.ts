import {Platform, Share} from 'react-native'
import type {ShareOptions} from './types'

/** The system's own sheet takes one address on iOS and only text on Android. */
export async function shareFiles({title, message, uris}: ShareOptions): Promise<void> {
  await Share.share({title, message, url: Platform.OS === 'ios' ? uris[0] : undefined})
}
