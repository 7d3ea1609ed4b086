/*
 * Checks what a parent reads about the subscription for different answers of `/billings`, and what
 * is shown when that call fails. Each test queues its answer in the sandbox world before signing
 * in, because the application asks for the plan before Subscription is opened. The failing cases
 * differ in how long the failure lasts: one answer, or as many as fifty.
 */
import {expect, test} from './support/test'

const billing = (pricingType: string, trialEndsAt: string, price: string | number = '4.99') => [
  {pricing: {pricingType, price}, trialEndsAt},
]
/**
 * So far from today that a trial is over or still running on whatever day the tests run.
 */
const [past, future] = ['2020-01-01T00:00:00.000Z', '2999-01-01T00:00:00.000Z']

test.use({recipe: {name: 'family', flags: {TAVO_FREE_FOR_LIFE_OFFER_FEATURE: true}}})

for (const [who, answer, text, hasOffer] of [
  ['in the trial', billing('OFI', future, 4.5), 'your Zunto Wallet will be charged $4.50/mo', true],
  ['who pays', billing('VQL', past), 'as a VQL user, your Zunto wallet will be charged $4.99', false],
  ['from another bank who pays', billing('OFI', past), 'as a Non-VQL user', true],
  ['of the first hour', billing('GRANDFATHERED', past), 'As part of our founding user base', false],
  ['with a youth account', billing('TAVO_OR_STUDENT_BANKING', past), 'Congratulations', false],
] as const) {
  test(`a parent ${who} reads so`, async ({page, world, signIn}) => {
    await world.nextAnswer({method: 'GET', path: '/billings', status: 200, body: answer, times: 5})
    await signIn(page, 'Claire')
    await page.getByRole('button', {name: 'Settings'}).click()
    await page.getByRole('button', {name: 'Subscription'}).click()
    await expect(page.getByText(text)).toBeVisible()
    // Where `hasOffer` is false this expects the text to be hidden, so a row without the offer is
    // checked too.
    await expect(page.getByText('free access to Zunto', {exact: true})).toBeVisible({visible: hasOffer})
    await expect(page.getByRole('link', {name: 'Open the support chat dialogue'}).first()).toBeVisible()
  })
}

test('a plan that did not come earlier is no news', async ({page, world, signIn}) => {
  await world.nextAnswer({method: 'GET', path: '/billings', status: 500})
  await signIn(page, 'Claire')
  // The single failure has to be spent on this early request. Opening Subscription sooner could
  // let the failure meet the page itself.
  await expect.poll(() => world.requests('/billings')).toHaveLength(1)
  await page.getByRole('button', {name: 'Settings'}).click()
  await page.getByRole('button', {name: 'Subscription'}).click()
  await expect(page.getByText(/Zunto Wallet will be charged/i)).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a plan that does not come is explained, and the way leads back', async ({page, world, signIn}) => {
  await world.nextAnswer({method: 'GET', path: '/billings', status: 500, times: 50})
  await signIn(page, 'Claire')
  await page.getByRole('button', {name: 'Settings'}).click()
  await page.getByRole('button', {name: 'Subscription'}).click()
  await expect(page.getByText('Uh oh!')).toBeVisible()
  await page.getByRole('dialog').getByRole('button', {name: 'Back'}).click()
  await expect(page.getByRole('button', {name: 'Log Out'})).toBeVisible()
})
