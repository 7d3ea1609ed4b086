import {Config} from '@/core/config/Config'

const numbers = (version: string) => version.split('.').map((part) => parseInt(part, 10))

/** Whether the installed version is older than the published one. */
export const compareVersion = (installed: string, published: string) => {
  const parts = numbers(installed)
  const others = numbers(published)
  if (parts.length !== others.length) return false
  const first = parts.findIndex((part, index) => part !== others[index])
  return first >= 0 && parts[first] < others[first]
}

const parse = (version: string) =>
  /^v?(?<release>\d+\.\d+\.\d+)(?<trial>-[\w.-]+)?(\+[\w.-]+)?$/.exec(version)?.groups

/**
 * A version that can't be read shuts nobody out. Every start asks this: the library that knows all forms of versions
 * takes longer to load than the first screen to be drawn.
 */
export const versionIsOutdated = (installed: string) => {
  const own = parse(installed)
  const minimum = parse(Config.MINIMUM_APP_VERSION)
  if (!own || !minimum) return false
  if (own.release === minimum.release) return !!own.trial && !minimum.trial
  return compareVersion(own.release, minimum.release)
}
