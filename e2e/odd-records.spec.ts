/*
 * Checks that single unreadable values in back-end answers spoil only the place where they belong.
 * Each `distort` call intercepts one path, lets the real request through and alters the JSON
 * before the page receives it. All of them are set up before the sign-in, because the answer to
 * the login is among those altered.
 */
import type {Page} from '@playwright/test'
import {rememberOnDevice} from './support/deviceFlags'
import {expect, test} from './support/test'

/** Lets the back end answer with something else than what it knows. */
const distort = <Data>(page: Page, path: string, change: (data: Data) => void) =>
  page.route(`**${path}`, async (route) => {
    // Only reads are altered, apart from the login, whose answer carries the user as well. Other
    // methods go on to the next matching handler.
    if (route.request().method() !== 'GET' && !path.endsWith('/login')) return route.fallback()
    const response = await route.fetch()
    const json = await response.json()
    // An error answer keeps its body, since the change functions count on the fields of a
    // successful one.
    if (response.ok()) change(json)
    return route.fulfill({response, json})
  })

interface Member {
  firstName: string
  card?: {balance: string}
}
interface Transaction {
  transactionId?: string
  description: string
  amount: string
}

/**
 * Membership is tested with `in` because an empty string is a wanted value here: a check for
 * truthiness would leave Noah's balance readable.
 */
const setBalance = (balances: Record<string, string>) => (member: Member) => {
  if (member.card && member.firstName in balances) member.card.balance = balances[member.firstName]
}

test('one odd record takes nothing away but what can’t be read of it', async ({page, signIn}) => {
  const strange = setBalance({Claire: '1,234.56', Noah: ''})
  await distort<{user: Member}>(page, '/users/login', ({user}) => strange(user))
  await distort<Member[]>(page, '/users', (family) => family.forEach(strange))
  await distort<{balance: string}>(page, '/cards/balance', (card) => (card.balance = '1,234.56'))
  // The list may be empty, in which case there is no first payout to change.
  await distort<{payoutAmount: string}[]>(page, '/task-payouts/active', ([payout]) => {
    if (payout) payout.payoutAmount = ''
  })
  // Needs at least two transactions. The first loses its id and the second its sum, so each fault
  // can be told apart by its description.
  const spoilHistory = ([first, second]: Transaction[]) => {
    delete first.transactionId
    first.description = 'Without an id'
    second.amount = ''
    second.description = 'Without a sum'
  }
  await distort<Transaction[]>(page, '/transactions', spoilHistory)

  await rememberOnDevice(page)
  await signIn(page, 'Claire')
  const child = (name: string) => page.getByRole('group', {name, exact: true})
  await expect(page.getByText('$1,234.56').first()).toBeVisible()
  await expect(child('Maya').getByLabel(/^Balance: \$\d/)).toBeVisible()
  await expect(child('Noah').getByLabel(/^Tasks: \d/)).toBeVisible()
  // An unreadable balance must not be passed off as zero, while the task count on the same card
  // stays.
  await expect(child('Noah').getByText('$0.00')).toBeHidden()

  for (const name of ['Wallet', 'Spend']) {
    await page.getByRole('tab', {name}).click()
    // Only visible matches count, as the same transaction may also stand in a tab that is not
    // shown. The one without an id must be nowhere in the page, hidden or not.
    await expect(page.getByText('Without a sum').filter({visible: true})).toHaveCount(1)
    await expect(page.getByText('Without an id')).toHaveCount(0)
  }
  await page.getByRole('tab', {name: 'Earn'}).click()
  await expect(page.getByText('Shovel the driveway').filter({visible: true}).first()).toBeVisible()
})
