import type {ViewStyle} from 'react-native'

/**
 * In a browser as wide as a phone the library lets a screen grow with its content and counts on the page to
 * scroll. Ours scroll inside, under a header and over buttons that stay in place.
 */
export const fillsScreen: ViewStyle = {flex: 1, overflow: 'hidden'}
