import Constants from 'expo-constants'

/** The settings that the application's configuration took in when it was built. */
export const readBuildSettings = (): Record<string, string> => Constants.expoConfig?.extra?.settings ?? {}
