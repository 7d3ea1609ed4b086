import {Platform} from 'react-native'
import {initialWindowMetrics} from 'react-native-safe-area-context'

/**
 * The phone that Zunto is drawn and worded for, with the room around its clock and its bottom bar: the one that it runs
 * on. What that one can do, `Platform.OS` tells.
 */
export const phone = {os: Platform.OS, room: initialWindowMetrics}
