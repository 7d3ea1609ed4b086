/*
 * Follows requests for money and the history in the parent's wallet, with the back end often a
 * step ahead of the page. `world` settles a request while the screen still shows it as pending, or
 * makes answers fail, and the wallet must then tell what really happened. Most tests begin by
 * asking for money from the home screen, which leaves one pending entry to work with. Other checks
 * concern calm: nobody is pulled off a page, and nothing jumps.
 */
import type {Page} from '@playwright/test'
import {answer, button} from './support/find'
import {leaveAndReturn} from './support/foreground'
import {expect, holdRequests, test} from './support/test'

const openWallet = (page: Page) => page.getByRole('tab', {name: 'Wallet'}).click()
const pending = (page: Page) => page.getByRole('button', {name: 'Zunto Wallet Load'})

/**
 * Has to start on the home screen and ends there too, so the caller opens the wallet afterwards.
 */
const askGrandmother = async (page: Page) => {
  await button(page, 'Add funds to Wallet').click()
  await button(page, 'Request Again').click()
  await button(page, 'Request Now').click()
  await button(page, 'Back to Home').click()
}

test.beforeEach(async ({page, signIn}) => {
  await signIn(page, 'Claire')
})

test('a pending request explains itself, and is cancelled while it can be', async ({page, world}) => {
  await askGrandmother(page)
  await openWallet(page)
  await pending(page).click()
  await button(page, 'More information').click()
  await expect(page.getByText('awaiting the recipient’s response')).toBeVisible()
  await answer(page, 'Close').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await button(page, 'Cancel Request').click()
  // Declining the question keeps the request pending, which the next step depends on.
  await answer(page, 'No').click()
  await expect(page.getByRole('dialog')).toBeHidden()

  // The request is settled behind the page's back, so Cancel is still on offer but comes too late.
  await world.raise('money-request', {status: 'DECLINED'})
  await button(page, 'Cancel Request').click()
  await answer(page, 'Yes').click()
  await expect(page.getByText('Request Already Declined')).toBeVisible()
  await answer(page, 'Back to Wallet').click()
  await expect(page.getByText('TRANSACTION HISTORY')).toBeVisible()
  await expect(pending(page)).toBeHidden()

  // The declined request is gone, so a new one is made for the second half, and that can only be
  // started from Home.
  await page.getByRole('tab', {name: 'Home'}).click()
  await askGrandmother(page)
  await openWallet(page)
  await pending(page).click()
  // The cancellation takes effect but its answer is lost. Together with the hold below, the second
  // click and Escape also fall into the time of uncertainty, and success must still be reported.
  await world.nextAnswer({method: 'DELETE', path: '/interac/requests/:id', losesAnswer: true})
  const letGo = await holdRequests(page, '/interac/requests/*')
  await button(page, 'Cancel Request').click()
  await answer(page, 'Yes').dblclick()
  await page.keyboard.press('Escape')
  letGo()
  await expect(page.getByText('has been cancelled')).toBeVisible()
  await page.goBack()
  await expect(page.getByText('TRANSACTION HISTORY')).toBeVisible()
  await expect(page.getByText('PENDING TRANSACTIONS')).toBeHidden()
})

test('whoever has gone on while a request is being cancelled stays there', async ({page}) => {
  await askGrandmother(page)
  await openWallet(page)
  await pending(page).click()
  // Holding the request leaves time to walk away to another screen before the cancellation is
  // answered.
  const letGo = await holdRequests(page, '/interac/requests/*')
  await button(page, 'Cancel Request').click()
  await answer(page, 'Yes').click()
  await page.keyboard.press('Escape')
  await page.goBack()
  await button(page, 'Settings').click()
  await button(page, 'Profile').click()
  await button(page, /Nickname/).click()
  const nickname = page.getByLabel('Nickname (optional)')
  await nickname.fill('Captain')
  // Set up before the release so that the response cannot slip by. The dot after the last slash
  // demands an id, so a reload of the plain list does not match.
  const cancelled = page.waitForResponse(/interac\/requests\/./)
  letGo()
  await cancelled
  // A late answer gets a second to do harm, such as changing the screen or taking the focus. The
  // typing that follows would then not end up in the field.
  await page.waitForTimeout(1000)
  await nickname.press('End')
  await page.keyboard.type(' C')
  await expect(nickname).toHaveValue('Captain C')
  await page.goBack()
  // The nickname was changed but not saved, so going back asks first.
  await answer(page, 'Leave').click()
})

test('money that was asked for is no longer on its way once it has come', async ({page, world}) => {
  await askGrandmother(page)
  await openWallet(page)
  await expect(pending(page)).toBeVisible()
  await world.raise('money-request', {status: 'DEPOSIT_COMPLETE'})
  // Nothing on the page tells it of the deposit, so it has to ask again on coming back to the
  // foreground.
  await leaveAndReturn(page)
  await expect(pending(page)).toBeHidden()
})

test('whoever takes a request back that has just been paid finds the money in the wallet', async ({
  page,
  world,
}) => {
  await askGrandmother(page)
  await openWallet(page)
  // Other tabs show the old one until they are opened.
  const balance = page
    .getByText(/^\$[\d,.]+$/)
    .filter({visible: true})
    .first()
  // Dollar sign and commas are removed before converting, so "$1,250.00" becomes 1250.
  const before = Number((await balance.textContent())?.replace(/[$,]/g, ''))
  // The dot stands for whichever kind of hyphen the page uses. The anchors leave out entries with
  // more text around the name.
  const deposits = page.getByText(/^Interac e.Transfer$/)
  await expect(deposits).toHaveCount(1)
  await pending(page).click()
  await world.raise('money-request', {status: 'DEPOSIT_COMPLETE'})
  await button(page, 'Cancel Request').click()
  await answer(page, 'Yes').click()
  await expect(page.getByText('Request Already Completed')).toBeVisible()
  await answer(page, 'Back to Wallet').click()
  // The request was for 50, so a balance of 120.50 must now read "$170.50". `toFixed` adds no
  // thousands separator, so this fits sums below 1,000.
  await expect(balance).toHaveText(`$${(before + 50).toFixed(2)}`)
  await expect(deposits).toHaveCount(2)
})

test('the wallet shows what came when something didn’t, and asks again', async ({page, world, signIn}) => {
  const {memberId} = await world.account('Claire')
  await world.nextAnswer({method: 'GET', path: '/transactions', status: 500, times: 2})
  // Both sources of the history fail twice, while the payments still to come are answered
  // normally.
  await world.nextAnswer({method: 'GET', path: `/users/${memberId}/transactions`, status: 500, times: 2})
  await signIn(page, 'Claire')
  await openWallet(page)
  await expect(page.getByText('UPCOMING PAYMENTS')).toBeVisible()
  // An empty history would be a false statement here, because the transactions are merely not
  // loaded yet.
  await expect(page.getByText('No Activity Yet')).toBeHidden()
  await expect(page.getByText(/^Interac e.Transfer/).first()).toBeVisible()

  const history = page.getByText('TRANSACTION HISTORY')
  await page.mouse.move(180, 500)
  await page.mouse.wheel(0, 200)
  // Scrolling takes a moment, so the position is polled until the heading has moved up. Only then
  // is it worth remembering.
  await expect.poll(async () => (await history.boundingBox())?.y).toBeLessThan(450)
  const place = await history.boundingBox()
  await page.getByRole('tab', {name: 'Home'}).click()
  await expect(history).toBeHidden()
  await openWallet(page)
  await expect(history).toBeVisible()
  expect(await history.boundingBox(), 'whoever comes back finds the same place').toEqual(place)
  // Scrolls back up to bring the buttons at the top within reach.
  await page.mouse.wheel(0, -400)

  await button(page, 'Send Money').click()
  await expect(page.getByText('TRANSACTION HISTORY')).toBeHidden()
})

test('what can’t be read takes nothing away that is known', async ({page, world, signIn}) => {
  // Twenty failures each are meant to outlast repeated attempts during the long wait below, so
  // neither answer gets through in between.
  for (const path of ['/interac/requests', '/cards/balance'])
    await world.nextAnswer({method: 'GET', path, status: 500, times: 20})
  await signIn(page, 'Claire')
  await openWallet(page)
  const known = page.getByText(/^(UPCOMING PAYMENTS|TRANSACTION HISTORY)$/)
  // Both headings must be present before they are measured, as `boundingBox` waits for a missing
  // one and gives null for a hidden one.
  await expect(known).toHaveCount(2)
  const places = () => Promise.all([0, 1].map((index) => known.nth(index).boundingBox()))
  const before = await places()
  // Long enough for a place without anything to offer a new try.
  await page.waitForTimeout(18_000)
  // Equal boxes mean that no message or button has been inserted above the headings and pushed
  // them down.
  expect(await places()).toEqual(before)
  await expect(page.getByText('Uh oh!')).toBeHidden()
})

test.describe('at the very start', () => {
  // No history, no money and no children: there is nothing to list and nobody to send anything to,
  // so adding funds is the only way on.
  test.use({recipe: {hasHistory: false, parent: {balance: '0.00'}, children: []}})

  test('an empty wallet says what to do first', async ({page}) => {
    await openWallet(page)
    await expect(page.getByText('No Activity Yet')).toBeVisible()
    await expect(button(page, 'Send Money')).toBeDisabled()
    await button(page, 'Add Funds').click()
    await expect(page.getByText('VQL Online Banking')).toBeVisible()
  })
})
