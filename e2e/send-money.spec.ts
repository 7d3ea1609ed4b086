/*
 * Drives sending money from a parent to a child in the browser, including refused, lost and late
 * answers. A test arranges the awkward answer first, then makes the press that causes the request,
 * because the arrangement applies to a request still to come. Afterwards it compares two sides:
 * what the screens tell the parent, and how many transfers reached the back end. The balances in
 * the shared recipe are the starting point for the sums on screen.
 */
import {expect, holdRequests, test} from './support/test'

test.use({
  recipe: {
    hasHistory: false,
    parent: {balance: '150.00'},
    children: [
      {firstName: 'Noah', balance: '60.00'},
      {firstName: 'Maya', balance: '40.00'},
    ],
  },
})

const TRANSFER = '/cards/transfer-balance'

test('a parent sends money to a child once, whatever is pressed and whichever answer is lost', async ({
  page,
  world,
  signIn,
}) => {
  const press = (name: string) => page.getByRole('button', {name, exact: true}).click()
  await signIn(page, 'Claire')
  const tab = (name: string) => page.getByRole('tab', {name})
  await tab('Wallet').click()
  await expect(page.getByText('Opening balance')).toBeVisible()
  await tab('Spend').click()
  await expect(page.getByRole('button', {name: 'React'})).toBeVisible()
  await tab('Home').click()
  const noah = page.getByRole('group', {name: 'Noah'})
  await noah.getByRole('button', {name: 'Send money'}).click()

  const next = page.getByRole('button', {name: 'Next'})
  await expect(next).toBeDisabled()
  await page.getByRole('radio', {name: '$200'}).click()
  await expect(page.getByText('Amount cannot exceed available funds of $150.00.')).toBeVisible()
  await expect(next).toBeDisabled()
  await page.getByRole('radio', {name: 'Custom'}).click()
  await page.getByLabel('Amount').fill('12.5')
  await next.click()
  await expect(page.getByRole('heading', {name: 'I want to send $12.50'})).toBeVisible()

  // The figures fit the amount chosen above: 12.50 against a limit of 10.00 exceeds it by 2.50,
  // and both numbers must turn up in the message.
  const refusal = {type: 'PARENT_DAILY_MONETARY_TRANSFER_LIMIT', limit: '10.00', exceededAmount: '2.50'}
  await world.nextAnswer({method: 'POST', path: TRANSFER, status: 400, body: refusal})
  await press('Confirm')
  await expect(page.getByText('daily transfer limit of $10.00 by $2.50.')).toBeVisible()
  await press('Close')
  // Closing the message leaves the chosen amount in place, so Confirm can be pressed again below
  // without starting over.
  await expect(page.getByRole('dialog')).toBeHidden()

  // The delay keeps the first press unanswered while the second press of the double click lands.
  // The answer is then lost although the money has moved, so the application has to find out for
  // itself that the transfer succeeded.
  await world.nextAnswer({method: 'POST', path: TRANSFER, delay: 500, losesAnswer: true})
  await page.getByRole('button', {name: 'Confirm'}).dblclick()
  await expect(page.getByText("You've sent $12.50 to Noah.")).toBeVisible()
  await page.goBack()
  // 60.00 + 12.50 = 72.50; a transfer made twice would show $85.00.
  await expect(noah).toContainText('$72.50')
  await expect(page.getByRole('button', {name: 'Confirm'})).toBeHidden()
  // One is the refused transfer, the other the one that went through. Neither the double click nor
  // the lost answer may add a third.
  expect(await world.requests(TRANSFER)).toHaveLength(2)
  await tab('Wallet').click()
  await expect(page.getByText('Sent to Noah')).toBeVisible()
  await tab('Spend').click()
  await expect(page.getByText('From Claire')).toBeVisible()
})

test('an order is called off by the way back, and asked about once the application was ended before its answer', async ({
  page,
  world,
  signIn,
}) => {
  const press = (name: string) => page.getByRole('button', {name, exact: true}).click()
  const chooseTen = async () => {
    await page.getByRole('group', {name: 'Noah'}).getByRole('button', {name: 'Send money'}).click()
    await page.getByRole('radio', {name: '$10', exact: true}).click()
    await press('Next')
    await expect(page.getByRole('heading', {name: 'I want to send $10.00'})).toBeVisible()
  }
  await signIn(page, 'Claire')
  await chooseTen()
  // Confirming reads transactions before it transfers. Holding that read keeps the order unsent
  // long enough for the way back to call it off.
  const letGo = await holdRequests(page, '/users/*/transactions')
  await press('Confirm')
  await page.goBack()
  await expect(page.getByRole('radio', {name: '$10', exact: true})).toBeVisible()
  letGo()
  await press('Next')
  expect(await world.requests(TRANSFER)).toHaveLength(0)

  // The money goes, and nobody hears of it.
  const hasGone = new Promise<void>((done) =>
    page.route(`**${TRANSFER}`, async (route) => {
      // The request reaches the back end, but the route is not fulfilled, so the page waits for an
      // answer that doesn't come.
      await route.fetch()
      done()
    }),
  )
  await press('Confirm')
  // Signing in anew ends the running application, so the back end must have answered the transfer
  // before that.
  await hasGone
  await signIn(page, 'Claire')
  await chooseTen()
  await press('Confirm')
  await expect(page.getByText('Your earlier $10.00 has arrived. Send another $10.00?')).toBeVisible()
  await press('No')
  await expect(page.getByText("You've sent $10.00 to Noah.")).toBeVisible()
  // Still the first transfer: answering No reports the earlier money as sent and orders nothing
  // new.
  expect(await world.requests(TRANSFER)).toHaveLength(1)
})

test('money that was on its way when its end stayed unknown shows once Home is seen again', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(page, 'Claire')
  const noah = page.getByRole('group', {name: 'Noah'})
  await noah.getByRole('button', {name: 'Send money'}).click()
  await page.getByRole('radio', {name: '$10', exact: true}).click()
  await page.getByRole('button', {name: 'Next'}).click()
  // The 504 leaves the outcome open, while the back end completes the transfer later.
  await world.nextAnswer({method: 'POST', path: TRANSFER, status: 504, doneAfter: 15_000})
  await page.getByRole('button', {name: 'Confirm'}).click()
  await expect(page.getByText(/^It isn’t known yet whether your \$10\.00 has arrived/)).toBeVisible()
  // The money has to have moved before the dialog closes, since the balances are checked as soon
  // as Home is back in view.
  await expect.poll(async () => (await world.requests(TRANSFER))[0].isDone).toBe(true)
  await page.getByRole('dialog').getByRole('button', {name: 'Close'}).click()
  // 60.00 + 10.00 for Noah here, and 150.00 - 10.00 for the parent below.
  await expect(noah).toContainText('$70.00')
  await expect(page.getByText('$140.00').first()).toBeVisible()
})
