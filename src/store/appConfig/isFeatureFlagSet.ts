import satisfies from 'semver/functions/satisfies'
import valid from 'semver/functions/valid'
import validRange from 'semver/ranges/valid'
import {appVersion} from '@/platform/appVersion'
import type {FeatureFlag, FeatureFlags} from './types'

/** A flag may name the versions it is meant for; any other value counts by its truth. */
export const isFeatureFlagSet = (
  flags: FeatureFlags | undefined,
  flag: FeatureFlag,
  version = appVersion,
) => {
  const value = flags?.[flag]
  if (typeof value === 'string' && (valid(value) || validRange(value) !== null))
    return satisfies(version, value)
  return !!value
}
