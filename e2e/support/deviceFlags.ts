/*
 * Fills local storage before the application's own scripts run, so that a test starts with the
 * introductions read unless its flags say otherwise.
 */
import type {Page} from '@playwright/test'
import type {StorageData} from '../../src/store/storage/types'

const introductions: StorageData = {
  shownParentHomeOnboardingInterstitial: true,
  shownParentSpendOnboardingInterstitial: true,
  shownParentEarnOnboardingInterstitial: true,
  shownParentPlayOnboardingInterstitial: true,
  shownChildWalletOnboardingInterstitial: true,
  shownChildEarnOnboardingInterstitial: true,
  shownChildPlayOnboardingInterstitial: true,
  shownNotificationOnboardingInterstitial: true,
}

const remembering = new WeakSet<Page>()

/** What the device remembers from earlier visits: that the introductions were read, and what else is given first. */
export const rememberOnDevice = async (page: Page, flags: StorageData = {}) => {
  // The first call for a page wins; flags of a later one are ignored.
  if (remembering.has(page)) return
  remembering.add(page)
  await page.addInitScript(
    (data) => {
      // This runs again on each load, and must keep what was stored since.
      if (!localStorage.getItem('@zunto')) localStorage.setItem('@zunto', JSON.stringify({data}))
    },
    {...introductions, ...flags},
  )
}
