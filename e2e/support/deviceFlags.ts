import type {Page} from '@playwright/test'
import type {StorageData} from '../../src/store/storage/types'

/** What the device remembers from earlier visits, so that no introduction stands in the way. */
export const rememberOnDevice = (page: Page, flags: StorageData = {}) =>
  page.addInitScript(
    (data) => {
      if (!localStorage.getItem('@zunto')) localStorage.setItem('@zunto', JSON.stringify({data}))
    },
    {
      shownParentHomeOnboardingInterstitial: true,
      shownChildEarnOnboardingInterstitial: true,
      shownBiometricFeatureIntroduction: true,
      ...flags,
    },
  )
