import lt from 'semver/functions/lt'
import valid from 'semver/functions/valid'
import {Config} from '@/core/config/Config'

/** A version that can't be read shuts nobody out. */
export const versionIsOutdated = (installed: string) => {
  const minimum = Config.MINIMUM_APP_VERSION
  return !!valid(installed) && !!valid(minimum) && lt(installed, minimum)
}

/** Whether the installed version is older than the published one. */
export const compareVersion = (installed: string, published: string) => {
  const parts = installed.split('.').map(Number)
  const others = published.split('.').map(Number)
  if (parts.length !== others.length) return false
  const first = parts.findIndex((part, index) => part !== others[index])
  return first >= 0 && parts[first] < others[first]
}
