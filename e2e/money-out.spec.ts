/*
 * Takes money out of a parent's wallet and sends a child's money back to the parent, while answers
 * fail, come late or get lost. Failures are queued before the step that asks for them, and the
 * dialogs are then read and closed in the order they appear. The balances in the shared recipe are
 * what the limits and the sums left over are reckoned from. Counting the POST requests shows that
 * no payment is made twice.
 */
import type {Page} from '@playwright/test'
import {expect, holdRequests, test} from './support/test'

test.use({
  recipe: {
    hasHistory: false,
    flags: {SEND_MONEY_TO_PARENT_FEATURE: true},
    parent: {nickName: 'Mom', balance: '150.00'},
    children: [{firstName: 'Noah', balance: '60.00'}],
  },
})

const openSetting = async (page: Page, name: string) => {
  await page.getByRole('button', {name: 'Settings'}).click()
  await page.getByRole('button', {name}).click()
}
/**
 * Names match in part unless exact is set, so Back would also find Back to Wallet.
 */
const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click()
/**
 * Kept to the dialog, so that a button of the same name on the page behind it isn't meant.
 */
const answer = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', {name}).click()

test('a parent withdraws once, also when the answer is lost, and reads why not', async ({
  page,
  world,
  signIn,
}) => {
  const path = '/interac/withdrawals'
  await signIn(page, 'Claire')
  await world.nextAnswer({method: 'GET', path: `${path}/security-answer`, status: 500})
  await openSetting(page, 'Withdraw Funds')
  await expect.poll(() => world.requests(`${path}/security-answer`)).toHaveLength(1)
  await answer(page, 'Close')
  await answer(page, 'Try Again')
  // Only the shape is checked: two words and a number joined by hyphens, such as maple-river-42,
  // with no other text around them.
  await expect(page.getByText(/^\w+-\w+-\d+$/)).toBeVisible()
  await expect(page.getByText('$150.00').last()).toBeVisible()

  const amount = page.getByLabel('Withdrawal Amount')
  // One cent more than the balance, the smallest amount that must be refused.
  await amount.fill('150.01')
  await amount.blur()
  await expect(page.getByText('Amount cannot exceed available funds of $150.00.')).toBeVisible()
  await amount.fill('25.5')
  await press(page, 'Continue')

  // The figures fit the amount entered: 25.50 is 5.50 over a limit of 20.00.
  const refusal = {type: 'WITHDRAW_DAILY_MONETARY_TRANSFER_LIMIT', limit: '20.00', exceededAmount: '5.50'}
  await world.nextAnswer({method: 'POST', path, status: 400, body: refusal})
  await press(page, 'Confirm Withdrawal')
  await expect(page.getByText('exceeds the daily limit of $20.00 by $5.50.')).toBeVisible()
  await answer(page, 'Close')

  await press(page, 'Back')
  await amount.fill('20')
  await amount.press('Enter')
  await expect(page.getByRole('heading', {name: 'Confirm Withdrawal'})).toBeInViewport()
  // The refusal of the first amount must not come up again for the new one.
  await expect(page.getByRole('dialog')).toBeHidden()
  await world.nextAnswer({method: 'POST', path, delay: 500, losesAnswer: true})
  // The balance can't be read twice in a row after the payment, yet the wallet must end up showing
  // the new one.
  await world.nextAnswer({method: 'GET', path: '/cards/balance', status: 422, times: 2})
  await page.getByRole('button', {name: 'Confirm Withdrawal'}).dblclick()
  await expect(page.getByText("You've sent $20.00 to claire@zunto.example.")).toBeInViewport()
  // One POST was refused and one was carried out, so neither the double click nor the lost answer
  // has added another.
  expect(await world.requests(path, 'POST')).toHaveLength(2)
  await press(page, 'Back to Wallet')
  await expect(page.getByRole('tab', {name: 'Wallet'})).toHaveAttribute('aria-selected', 'true')
  // 150.00 less the 20.00 sent; the refused 25.50 has taken nothing.
  await expect(page.getByText('$130.00').filter({visible: true}).first()).toBeVisible()

  await openSetting(page, 'Withdraw Funds')
  await expect(page.getByText('$130.00').filter({visible: true}).first()).toBeVisible()
})

test('what was missing on the first page isn’t told over money that has been sent', async ({
  page,
  world,
  signIn,
}) => {
  const path = '/interac/withdrawals/security-answer'
  await signIn(page, 'Claire')
  await world.nextAnswer({method: 'GET', path, status: 500})
  // Keeps the request waiting until letGo is called, so its failure arrives only after the money
  // has been sent.
  const letGo = await holdRequests(page, path)
  await openSetting(page, 'Withdraw Funds')
  await answer(page, 'Close')
  await page.getByLabel('Withdrawal Amount').fill('20')
  await press(page, 'Continue')
  await press(page, 'Confirm Withdrawal')
  await expect(page.getByText("You've sent $20.00 to claire@zunto.example.")).toBeInViewport()
  // Listened for before the request is let go, or its response could slip by.
  const failed = page.waitForResponse(`**${path}`)
  letGo()
  await failed
  // A check for a hidden dialog passes at once, so a late one is first given a second to appear.
  await page.waitForTimeout(1000)
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('whoever lacks both the security answer and the limits reads of one after the other', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(page, 'Claire')
  for (const name of ['security-answer', 'limits'])
    await world.nextAnswer({method: 'GET', path: `/interac/withdrawals/${name}`, status: 500})
  await openSetting(page, 'Withdraw Funds')
  await answer(page, 'Close')
  await expect(page.getByRole('dialog', {name: 'Withdraw Unsuccessful'})).toBeVisible()
  // The second message is expected only after Escape has closed the first.
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog', {name: 'Uh oh!'})).toBeVisible()
})

test('a child whose family has not come reads so instead of sending money to nobody', async ({
  page,
  world,
  signIn,
}) => {
  // Set before signing in, and for many requests, so that asking again doesn't bring the family
  // either.
  await world.nextAnswer({method: 'GET', path: '/users', status: 500, times: 50})
  await signIn(page, 'Noah')
  await openSetting(page, 'Send Money to Parent')
  await page.getByLabel('I Want to Send').fill('5')
  await press(page, 'Continue')
  await press(page, 'Send Money To Parent')
  await expect(page.getByText('Please try sending money to your parent again.')).toBeVisible()
})

test('a child sends money back, and learns of a balance that has changed', async ({page, world, signIn}) => {
  const path = '/cards/transfer-balance'
  await signIn(page, 'Noah')
  await openSetting(page, 'Send Money to Parent')
  const amount = page.getByLabel('I Want to Send')
  await amount.fill('55')
  await amount.press('Enter')

  // The 55 was within the 60.00 when it was entered. The purchase leaves 50.00 while the
  // confirmation is already open, so the refusal comes only on sending.
  await world.raise('purchase', {who: 'Noah', amount: '10.00', shop: 'Book shop'})
  await press(page, 'Send Money To Parent')
  await expect(page.getByText('You can’t send more money than you have in your Smart Card.')).toBeVisible()
  await answer(page, 'Back')
  // This message has a straight apostrophe and the dialog's a curly one, so neither check can be
  // met by the other's text.
  await expect(page.getByText("You can't send more money than you have in your Smart Card.")).toBeInViewport()
  await expect(page.getByRole('button', {name: 'Continue'})).toBeDisabled()
  await amount.fill('5')
  await press(page, 'Continue')

  // The delay keeps the first request under way while the second click of the double click
  // arrives.
  await world.nextAnswer({method: 'POST', path, delay: 500})
  await page.getByRole('button', {name: 'Send Money To Parent'}).dblclick()
  await expect(page.getByText("You've sent $5.00 to Mom.")).toBeInViewport()
  // The refused 55 and the 5 that was sent make two; the double click adds none.
  expect(await world.requests(path, 'POST')).toHaveLength(2)
  await press(page, 'Back to Home')
  // 60.00 less the purchase of 10.00 and the 5.00 sent back.
  await expect(page.getByText('$45.00').first()).toBeVisible()
})
