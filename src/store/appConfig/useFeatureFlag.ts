import {useAppSelector} from '../hooks'
import {isFeatureFlagSet} from './isFeatureFlagSet'
import {getFeatureFlags} from './selectors'
import type {FeatureFlag} from './types'

export const useFeatureFlag = (flag: FeatureFlag) =>
  useAppSelector((state) => isFeatureFlagSet(getFeatureFlags(state), flag))

/** The value of a flag that carries more than yes or no; false while it isn't set. */
export const useFeatureFlagValue = (flag: FeatureFlag) => {
  const value = useAppSelector((state) => getFeatureFlags(state)?.[flag])
  return useFeatureFlag(flag) ? value : false
}
