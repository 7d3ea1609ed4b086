/*
 * Settles which of two messages a parent finds on the home screen. The recipe makes the parent
 * join one day before the card's launch date, and two flags are put on the device before each
 * test. The first test dismisses both messages in turn and signs in again; the second moves the
 * launch date and changes the billing answer.
 */
import type {Page} from '@playwright/test'
import {rememberOnDevice} from './support/deviceFlags'
import {expect, test} from './support/test'

const news = (page: Page) => page.getByText('The physical Zunto Card is now available!')
const offer = (page: Page) => page.getByText('Get Free Access to Zunto for Life!')
const dismiss = (page: Page) => page.getByRole('button', {name: 'Tap to dismiss message'}).click()

test.use({
  recipe: {
    parent: {createdAt: '2026-01-15T12:00:00.000Z'},
    flags: {PHYSICAL_CARD_LAUNCH_DATE: '2026-01-16'},
  },
})
test.beforeEach(({page}) =>
  rememberOnDevice(page, {showPrintCardIsHereCard: true, showFreeForLifeOffer: true}),
)

test('news comes one piece at a time, and a dismissed one never again', async ({page, signIn}) => {
  await signIn(page, 'Claire')
  await expect(news(page)).toBeVisible()
  await expect(offer(page)).toBeHidden()
  await dismiss(page)
  await expect(offer(page)).toBeVisible()
  // Sooner, it would be the second of two quick taps.
  await page.waitForTimeout(400)
  await dismiss(page)

  await signIn(page, 'Claire')
  // An empty page would pass the next check at once, so something of the loaded home screen is
  // awaited first.
  await expect(page.getByRole('button', {name: 'Add funds to Wallet'})).toBeVisible()
  await expect(news(page).or(offer(page))).toBeHidden()
})

test('cards are no news to who joined after them, nor an offer to who pays nothing', async ({
  page,
  world,
  signIn,
}) => {
  // The launch now falls on the 14th and the parent joined on the 15th, so the news isn't due.
  // Billings that fail to load must not hold back the offer.
  await world.change({flags: {PHYSICAL_CARD_LAUNCH_DATE: '2026-01-14'}})
  await world.nextAnswer({method: 'GET', path: '/billings', status: 500})
  await signIn(page, 'Claire')
  await expect(offer(page)).toBeVisible()

  const pricing = {pricingType: 'GRANDFATHERED', price: 0}
  await world.nextAnswer({method: 'GET', path: '/billings', status: 200, body: [{pricing}]})
  await signIn(page, 'Claire')
  await expect(page.getByRole('button', {name: 'Add funds to Wallet'})).toBeVisible()
  await expect(news(page).or(offer(page))).toBeHidden()
})
