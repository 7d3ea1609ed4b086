/*
 * Follows a request for money by Interac from a new recipient to its cancelling, and then a saved
 * request that is repeated and deleted. Each test begins signed in as Claire on the page for
 * adding funds. Failures and lost answers are arranged through `world` just before the press that
 * meets them, and the recorded requests show what really went out. The order of steps matters,
 * since each works on what the one before left behind.
 */
import type {Page} from '@playwright/test'
import {answer, button, heading} from './support/find'
import {expect, test} from './support/test'

test.use({recipe: {name: 'family-with-two-kids', parent: {balance: '100.00'}}})

/**
 * The field is a pattern because the button's name goes on with the chosen option, as in "Request
 * from, Grandpa Joe"; matching its beginning works before and after a choice.
 */
const choose = async (page: Page, field: RegExp, option: string) => {
  await page.getByRole('button', {name: field}).click()
  await answer(page, option).click()
  // Until it has gone the list keeps the focus.
  await expect(page.getByRole('dialog')).toBeHidden()
}
/**
 * Creating posts to this path; cancelling adds an id to it.
 */
const requests = '/interac/requests'

test.beforeEach(async ({page, signIn}) => {
  await signIn(page, 'Claire')
  await button(page, 'Add funds to Wallet').click()
})

test('somebody new is asked for money once, which can be taken back', async ({page, world}) => {
  // More than one button may match, and a click on several would be an error, so the first is
  // named.
  await button(page, 'Continue').first().click()
  await expect(button(page, 'Send Request')).toBeDisabled()
  await choose(page, /^Request from/, 'Add new recipient')

  await page.getByLabel('Name', {exact: true}).fill('Grandpa Joe')
  const mobile = page.getByLabel('Mobile (Optional)')
  // Nine digits, one too few. The check comes when the field is left, hence the `blur`.
  await mobile.fill('416 555 012')
  await mobile.blur()
  await expect(page.getByText('Phone number not valid')).toBeVisible()
  await mobile.focus()
  // With the focus back, the field shows the bare digits for editing.
  await expect(mobile).toHaveValue('416555012')
  // The leading 1 is dropped: the field shows ten digits in groups, and the same ten are sent
  // without them.
  await mobile.fill('1 416 555 0123')
  await mobile.blur()
  await expect(mobile).toHaveValue('(416) 555-0123')
  await page.getByLabel('Email').fill('joe@zunto.example')
  // The first save is refused. The second press fills in nothing again, so the form has to keep
  // its entries.
  await world.nextAnswer({method: 'POST', path: '/interac/recipients', status: 422})
  await button(page, 'Save').click()
  await expect(page.getByText("We couldn't save recipient.")).toBeVisible()
  await answer(page, 'Back').click()
  await button(page, 'Save').click()

  await expect(page.getByRole('button', {name: 'Request from, Grandpa Joe'})).toBeVisible()
  // The first POST is the refused one, so the second is examined. It asks for notice by e-mail
  // although a mobile number was given.
  const [, {body}] = await world.requests('/interac/recipients', 'POST')
  expect(body).toMatchObject({mobilePhoneNumber: '4165550123', notificationType: 'EMAIL'})
  await choose(page, /^Notify Recipient by/, 'SMS')
  await page.getByRole('radio', {name: 'Custom'}).click()
  // One cent above the limit, the smallest amount that has to be turned down.
  await page.getByLabel('Amount').fill('500.01')
  await expect(page.getByText('This amount exceeds the daily limit of $500.00.')).toBeVisible()
  await page.getByLabel('Amount').fill('75.50')
  await page.getByRole('switch', {name: 'Remember transaction'}).click()
  // The second press must not carry over to the summary that follows and send the request from
  // there.
  await button(page, 'Send Request').dblclick()

  await expect(page.getByText('Amount: $75.50')).toBeVisible()
  await button(page, 'Edit').click()
  await expect(page.getByLabel('Amount')).toHaveValue('$75.50')
  await button(page, 'Send Request').click()
  // The answer is late and then lost, so the double press and the step back both meet a request
  // still under way.
  await world.nextAnswer({method: 'POST', path: requests, delay: 600, losesAnswer: true})
  await button(page, 'Request Now').dblclick()
  await page.goBack()
  await expect(
    page.getByText('Your money request for $75.50 has been sent to joe@zunto.example.'),
  ).toBeVisible()
  // One POST, in spite of the double press and the lost answer.
  expect(await world.requests(requests, 'POST')).toHaveLength(1)

  await button(page, 'Cancel Request').click()
  // Declining leaves the request in place, so it can still be cancelled below.
  await answer(page, 'No').click()
  // A refused cancelling has to leave the request open to another try, which then succeeds.
  await world.nextAnswer({method: 'DELETE', path: `${requests}/:id`, status: 422})
  await button(page, 'Cancel Request').click()
  await answer(page, 'Yes').click()
  await expect(page.getByText('Request Not Cancelled')).toBeVisible()
  await answer(page, 'Close').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await button(page, 'Cancel Request').click()
  await answer(page, 'Yes').click()
  await expect(
    page.getByText('Your money request for $75.50 to joe@zunto.example has been cancelled.'),
  ).toBeVisible()
  // The title alone says what was asked, not what became of it.
  await expect(heading(page, 'Cancel Request')).toHaveAccessibleDescription(/^Request Cancelled Your money/)
  // The form opens with the recipient of the cancelled request already chosen.
  await button(page, 'Send New Request').click()
  await expect(page.getByRole('button', {name: 'Request from, Grandpa Joe'})).toBeVisible()
})

// The recipe replaces the one above for this group, but the shared `beforeEach` still runs first
// and signs in.
test.describe('with a saved request', () => {
  test.use({recipe: {name: 'family'}})

  test('it is there though its answer was lost, repeated at a press while no other is pending, and forgotten', async ({
    page,
    world,
    signIn,
  }) => {
    // Each list fails once. That has to be arranged before signing in again, which loads them
    // afresh; the saved request must show up on the next try.
    for (const path of ['/interac/request-templates', '/interac/recipients'])
      await world.nextAnswer({method: 'GET', path, status: 500})
    await signIn(page, 'Claire')
    await button(page, 'Add funds to Wallet').click()
    await button(page, 'Request Again').click()
    // A repeated request goes out as it was saved, so its summary offers no editing.
    await expect(button(page, 'Edit')).toBeHidden()
    await button(page, 'Request Now').click()
    await expect(page.getByRole('heading', {name: 'Success'})).toBeFocused()
    await page.goBack()
    // The request just made is still pending, so a second one is turned down.
    await button(page, 'Request Again').click()
    await button(page, 'Request Now').click()
    await expect(page.getByText('You already have a request pending')).toBeVisible()
    await answer(page, 'Back to Home').click()

    await button(page, 'Add funds to Wallet').click()
    // The deletion's answer is lost, yet the entry has to disappear.
    await world.nextAnswer({method: 'DELETE', path: '/interac/request-templates/:id', losesAnswer: true})
    await button(page, 'Delete Request').click()
    await expect(page.getByText('YOUR SAVED REQUESTS')).toBeHidden()
  })
})
