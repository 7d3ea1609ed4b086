/*
 * Checks the referral pages that a parent reaches from home while their flag is on. Prepared
 * answers set how many people she has referred and whether she joined by a code herself, and the
 * tests read the offer, tier and messages that result. The last test lets the status fail, both
 * when the page needs it and when it can do without.
 */
import type {Page} from '@playwright/test'
import {expect, test} from './support/test'

const button = (page: Page, name: string) => page.getByRole('button', {name})
const status = {method: 'GET', path: '/users/referral/status'}
/**
 * The same answer is given up to twenty times, so that every screen a test opens reads the same
 * status.
 */
const answer = (accepterReferralStatus: string | null, totalNumberReferred: number) => ({
  ...status,
  status: 200,
  body: {referralCode: 'CLAIRE10', totalNumberReferred, accepterReferralStatus},
  times: 20,
})

test.use({
  recipe: {name: 'family', flags: {REFERRAL_FEATURE: true}},
  permissions: ['clipboard-read', 'clipboard-write'],
})
test.beforeEach(async ({page}) => {
  // Runs before the page's own scripts at each load. A test can't see the system's share sheet, so
  // the shared text is written on the body, where it can be read.
  await page.addInitScript(() => {
    navigator.share = async ({text} = {}) => void document.body.setAttribute('data-shared', text ?? '')
  })
})

test('a parent copies and shares the code, and reads what it earns', async ({page, world, signIn}) => {
  // Nobody referred this parent, and three referrals put her in Tier 2.
  await world.nextAnswer(answer(null, 3))
  await signIn(page, 'Claire')
  await button(page, 'Earn up to $400').click()
  await expect(page.getByText('CLAIRE10')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  await button(page, 'Copy').click()
  await expect(page.getByText('copied')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('CLAIRE10')
  await button(page, 'Share').click()
  await expect(page.locator('body')).toHaveAttribute('data-shared', 'CLAIRE10')

  await page.getByRole('link', {name: 'See details.'}).click()
  await expect(page.getByText("You're currently in Tier 2.")).toBeVisible()
  await page.goBack()
  await button(page, 'Terms and Conditions').click()
  await expect(page.getByText('excluding Quebec')).toBeVisible()
})

test('who joined by a code reads what is still to do', async ({page, world, signIn}) => {
  // This status changes the offer at home to $10, and sixteen referrals are enough for the message
  // about the maximum.
  await world.nextAnswer(answer('REFERRED_PENDING_CRITERIA', 16))
  await signIn(page, 'Claire')
  await button(page, 'Earn $10').click()
  await button(page, 'Got it').click()
  await expect(page.getByText('You’ve reached your maximum referral earnings')).toBeVisible()
  await button(page, 'Close').click()
  await expect(button(page, 'Earn $10')).toBeVisible()
})

test('a status that does not come leads home', async ({page, world, signIn}) => {
  await signIn(page, 'Claire')
  // Home asks for the status too. Its request must be over first, or it would use up the failure
  // meant for the next page.
  await expect.poll(() => world.requests(status.path)).toHaveLength(1)
  await world.nextAnswer({...status, status: 500})
  await button(page, 'Earn up to $400').click()
  await button(page, 'Back to Home').click()

  // The details do without it, and so does the page below them.
  await button(page, 'Earn up to $400').click()
  await expect(page.getByText('Refer and Earn Cash')).toBeVisible()
  // The three seconds let the details open and close again before the refusal comes, so that it
  // meets the page below.
  await world.nextAnswer({...status, status: 500, delay: 3000})
  // Set up before the press, so that the refusal can't slip by unseen.
  const refusal = page.waitForResponse((response) => response.status() === 500)
  await page.getByRole('link', {name: 'See details.'}).click()
  await expect(page.getByText("You're currently in Tier 1.")).toBeVisible()
  await page.goBack()
  await expect(page.getByText('Refer and Earn Cash')).toBeVisible()
  await refusal
  // A dialog that is absent passes the next check at once, so a wrong one gets half a second to
  // appear.
  await page.waitForTimeout(500)
  await expect(page.getByRole('dialog')).toBeHidden()
})
