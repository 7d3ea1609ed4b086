/*
 * Drives a child's card controls in a real browser, from the press of a report button to the
 * locked card. Before each test Noah is signed in and stands on Card Controls. The longer test
 * takes the lost-card report through a failed lock and a postponed date, then opens a second
 * browser context as Claire to see what the report changes for a parent. The shorter one follows
 * the report of unauthorized transactions to its notice on the home page.
 */
import {rememberOnDevice} from './support/deviceFlags'
import {button, heading} from './support/find'
import {expect, test} from './support/test'

test.beforeEach(async ({page, signIn}) => {
  test.slow()
  await rememberOnDevice(page)
  await signIn(page, 'Noah')
  await button(page, 'Settings').click()
  await button(page, 'Card Controls').click()
})

test('a child reports a lost card, and the parent reads it', async ({page, world, signIn, browser}) => {
  const reportUnauthorized = button(page, 'Report unauthorized transaction(s)')
  await reportUnauthorized.click()
  await expect(heading(page, 'Lock your Card(s)')).toBeVisible()
  // Press and check are retried as a pair, and the short wait of one second lets a lost press be
  // repeated soon.
  await expect(async () => {
    // A press while the page still slides goes nowhere.
    await button(page, 'Back').click()
    await expect(reportUnauthorized).toBeVisible({timeout: 1000})
  }).toPass()
  await button(page, 'Report physical card as lost/stolen').click()
  // The failure has to be queued before the press. It is used up by the first lock, so the same
  // press after Try Again succeeds.
  await world.nextAnswer({method: 'PATCH', path: '/cards/physical-card/:id/status', status: 500})
  await button(page, 'Lock and Continue').click()
  await expect(page.getByText('We couldn’t lock your card(s)')).toBeVisible()
  await button(page, 'Try Again').click()
  await button(page, 'Lock and Continue').click()
  await expect(heading(page, 'When did the card go missing?')).toBeVisible()
  // Whoever doesn't know the day yet comes back with it.
  await button(page, 'Close').click()
  await button(page, 'Card Controls').click()
  await button(page, 'Report physical card as lost/stolen').click()
  await button(page, 'Lock and Continue').click()
  await page.getByRole('button', {name: 'Date card went missing'}).click()
  await page.locator('input[type=date]').fill('2026-01-31')
  await button(page, 'Confirm').click()
  await button(page, 'Next').click()
  await expect(page.getByText('Your physical card is now locked.')).toBeVisible()
  await expect(button(page, 'Back')).toBeHidden()
  await button(page, 'Back to Home').click()
  await expect(button(page, 'Card Controls')).toBeVisible()

  // A context of its own keeps Claire's session apart from Noah's, which goes on in `page`. The
  // cookies are copied before the first page is opened, so that its first request already carries
  // them.
  const parents = await browser.newContext({...test.info().project.use, hasTouch: true})
  await parents.addCookies(await page.context().cookies())
  const other = await parents.newPage()
  await rememberOnDevice(other)
  await signIn(other, 'Claire')
  const manageCard = other.getByRole('group', {name: 'Noah'}).getByRole('button', {name: 'Manage Card'})
  const order = button(other, 'Order a New Physical Card')
  await manageCard.click()
  await expect(order).toBeVisible()
  // It was found, and is lost again.
  await button(other, 'Unlock Physical Card').click()
  // This is the baseline for the end of the test: with the card unlocked there is nothing to
  // order, so the offer seen later must come from the second report.
  await expect(order).toBeHidden()
  await other.goBack()
  await button(page, 'Card Controls').click()
  await button(page, 'Report physical card as lost/stolen').click()
  await button(page, 'Lock and Continue').click()
  // The second report stops at this question. The parent can thus order a new card as soon as the
  // old one is locked, before any date is given.
  await expect(heading(page, 'When did the card go missing?')).toBeVisible()
  await manageCard.click()
  await order.click()
  await expect(heading(other, 'Select a Card')).toBeVisible()
  await parents.close()
})

test('payments that nobody made lock all of the child’s cards', async ({page}) => {
  await button(page, 'Report unauthorized transaction(s)').click()
  await button(page, 'Lock and Continue').click()
  await expect(page.getByText('We’ve successfully locked your cards')).toBeVisible()
  await button(page, 'Back to Home').click()
  await expect(page.getByText('Your card(s) have been locked').filter({visible: true})).toBeVisible()
})
