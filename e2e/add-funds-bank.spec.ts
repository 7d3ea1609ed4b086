/*
 * Plays the way from a bank's sign-in to money in the Wallet in a real browser. Each test starts
 * signed in as Claire with Add Funds open. `world` arranges how the next matching request is
 * answered and tells which requests were made, so the tests can check both what is shown and what
 * was sent. Double presses, lost answers and going back are mixed in to prove that nothing happens
 * twice.
 */
import type {Page} from '@playwright/test'
import {answer, button} from './support/find'
import {expect, test} from './support/test'

/**
 * The minimum of 1 is behind the "less than $1.00" message. An amount of 1,250 stays under the
 * credit limit of 2,000, so the form lets it through and the refusal comes later.
 */
const FUNDING = {
  ONE_TIME_CHEQUING_MONETARY_LIMIT: 3000,
  ONE_TIME_CREDIT_MONETARY_LIMIT: 2000,
  WITHDRAW_DAILY_MONETARY_TRANSFER_LIMIT: 500,
  MINIMUM_WITHDRAWAL_AMOUNT: 1,
  SHOW_FUNDING_CHEQUING_ACCOUNTS: true,
}

// The balance of 250.00 is the base for the final sum that the second test expects.
test.use({
  recipe: {
    name: 'family-with-two-kids',
    parent: {balance: '250.00'},
    flags: {INTERAC_FEATURE: false},
    config: {FUNDING},
  },
})

/**
 * The bank's page sits in an iframe, which page locators don't look into. The frame is looked up
 * anew at each use, so this works for a reopened one too; two iframes at once would make it fail.
 */
const bank = (page: Page) => page.frameLocator('iframe')

/**
 * The customer's name decides the outcome, the password doesn't matter. It has to be called while
 * the step with Next is showing.
 */
const signInAtBank = async (page: Page, customer: string) => {
  await button(page, 'Next').click()
  await bank(page).getByLabel('Username').fill(customer)
  await bank(page).getByLabel('Password').fill('anything')
  await bank(page).getByRole('button', {name: 'Sign in'}).click()
}

test.beforeEach(async ({page, signIn}) => {
  await signIn(page, 'Claire')
  await page.getByRole('tab', {name: 'Wallet'}).click()
  await button(page, 'Add Funds').click()
})

test('the bank’s sign-in ends once, whichever way', async ({page, world}) => {
  // Two quick presses may open one session only, hence the single cookie request below.
  await button(page, 'Next').dblclick()
  await expect(bank(page).getByLabel('Username')).toBeVisible()
  expect(await world.requests('/browser-cookie/user-cookie')).toHaveLength(1)
  await button(page, 'Cancel').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  // `textContent` is read without waiting for a value: by the time the dialog is gone the button
  // must have its plain label back.
  expect(await button(page, 'Next').textContent()).toBe('Next')

  await signInAtBank(page, 'ACCOUNT_DOES_NOT_MATCH_KYC')
  await expect(page.getByText('Incorrect Bank Account')).toBeVisible()
  await answer(page, 'Close').click()

  // Arranged before the sign-in, because the accounts are asked for in the course of it.
  await world.nextAnswer({method: 'GET', path: '/cards/vql-accounts', body: {accounts: []}, status: 200})
  await signInAtBank(page, 'claire')
  await expect(page.getByText('No Eligible VQL Products')).toBeVisible()
  await answer(page, 'Close').click()
  // One for each finished sign-in; the attempt cancelled at the start adds none.
  expect(await world.requests('/funding/validate-funding-account')).toHaveLength(2)
})

test('from the Wallet to money in it, within the limits and only once', async ({page, world}) => {
  await signInAtBank(page, 'claire')
  await expect(page.getByRole('radio', {name: 'Chequing ****4821'})).toBeVisible()
  await page.getByRole('radio', {name: 'Infinite ****9036'}).click()
  await button(page, 'Next').click()

  await page.getByRole('radio', {name: 'Custom'}).click()
  const amount = page.getByLabel('Amount', {exact: true})
  await expect(button(page, 'Next')).toBeDisabled()
  // Not a number, and treated as too small instead of being read as 12 or 125.
  await amount.fill('12-5')
  await expect(page.getByText('Amount cannot be less than $1.00.')).toBeVisible()
  await amount.fill('1,250.00')
  await button(page, 'Next').click()
  await expect(page.getByText('$1,250.00 to my Wallet')).toBeVisible()

  const fund = button(page, 'Add Funds to Wallet')
  await fund.click()
  // 1,250 is just 250 above the limit of 1,000, so the message counts another 250 besides this
  // amount.
  await expect(page.getByText('You’ve exceeded your $1,000 daily load limit by $500.00.')).toBeVisible()
  await answer(page, 'Back').click()
  // Going back keeps the amount, now without the comma it was typed with.
  await expect(amount).toHaveValue('$1250.00')
  await amount.fill('50.25')
  await button(page, 'Next').click()

  // The delay keeps the request pending while the second press and the step back happen. Though
  // its answer is lost, the success page has to appear.
  await world.nextAnswer({method: 'POST', path: '/cards/fund', delay: 600, losesAnswer: true})
  await fund.dblclick()
  await page.goBack()
  await expect(page.getByRole('heading', {name: 'Awesome'})).toBeFocused()
  const sent = await world.requests('/cards/fund')
  // The refused amount, then the accepted one a single time: a second press that counted would add
  // a third entry.
  expect(sent.map(({body}) => (body as {amount: string}).amount)).toEqual(['1250', '50.25'])
  await expect(fund).toBeHidden()
  await button(page, 'Back to Home').click()
  await expect(page.getByRole('tab', {name: 'Wallet'})).toHaveAttribute('aria-selected', 'true')
  // 250.00 + 50.25. The filter skips copies of the text that are in the page but not visible.
  await expect(page.getByText('$300.25').filter({visible: true})).toBeVisible()
})
