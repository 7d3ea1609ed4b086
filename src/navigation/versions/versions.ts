import lt from 'semver/functions/lt'
import valid from 'semver/functions/valid'
import {Config} from '@/core/config/Config'

/** A version that can't be read shuts nobody out. */
export const versionIsOutdated = (installed: string) => {
  const minimum = Config.MINIMUM_APP_VERSION
  return !!valid(installed) && !!valid(minimum) && lt(installed, minimum)
}

const numbers = (version: string) => version.split('.').map((part) => parseInt(part, 10))

/** Whether the installed version is older than the published one. */
export const compareVersion = (installed: string, published: string) => {
  const parts = numbers(installed)
  const others = numbers(published)
  if (parts.length !== others.length) return false
  const first = parts.findIndex((part, index) => part !== others[index])
  return first >= 0 && parts[first] < others[first]
}
