import Constants from 'expo-constants'

const readPageSettings = (): Record<string, string> => {
  try {
    return JSON.parse(document.getElementById('settings')?.textContent || '{}')
  } catch {
    return {}
  }
}

/** The page brings its own settings, so that one bundle serves every kind of build. */
export const readBuildSettings = (): Record<string, string> => ({
  ...Constants.expoConfig?.extra?.settings,
  ...readPageSettings(),
})
