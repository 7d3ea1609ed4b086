/*
 * Loading this module keeps the system's splash screen up until `hideSystemSplash` is called; a
 * failure of either call is ignored.
 */
import {hideAsync, preventAutoHideAsync} from 'expo-splash-screen'

preventAutoHideAsync().catch(() => {})

export const hideSystemSplash = () => void hideAsync().catch(() => {})
