/*
 * Replaces a child's card from the parent's side: a physical one that is lost, a physical one that
 * is damaged, and a digital one. Every test starts at Noah's card controls, where the shared setup
 * leads, and chooses from there which card and why. Refused or lost answers are queued just before
 * the button that sends the request, and the requests or the cards listed afterwards show what
 * came of it.
 */
import type {Page} from '@playwright/test'
import {button} from './support/find'
import {expect, test} from './support/test'

const card = (page: Page, name: string) => page.getByRole('group', {name})
const heading = (page: Page, name: string) => page.getByRole('heading', {name})

const requestNewCard = async (page: Page) => {
  await button(page, 'More card controls').click()
  await page.getByRole('menuitem', {name: 'Request a New Card'}).click()
}

const pickDay = async (page: Page, day: string) => {
  await page.getByRole('button', {name: 'Select date'}).click()
  // A date input takes its value as year, month and day, as in 2026-01-31, whatever way the page
  // then writes it.
  await page.locator('input[type=date]').fill(day)
  await button(page, 'Confirm').click()
}

test.beforeEach(async ({page, signIn}) => {
  await signIn(page, 'Claire')
  await card(page, 'Noah').getByRole('button', {name: 'Manage Card'}).click()
})

test('a lost card is locked, dated and replaced, each step once', async ({page, world}) => {
  test.slow()
  await requestNewCard(page)
  await button(page, 'Physical Card').click()
  await button(page, 'No, their physical card has been lost or stolen').click()
  // Locking and ordering both go to this path and differ only in the reissue value of the body, so
  // both answers are built from this one object.
  const change = {method: 'PATCH', path: '/cards/physical-card/:id/status'}
  await world.nextAnswer({...change, status: 422})
  await button(page, 'Lock and Continue').click()
  await expect(page.getByText('Lock Card failed')).toBeVisible()
  // Closed before the button has shown its cross.
  await button(page, 'Try Again').click()
  // The check for a hidden heading passes at once. The wait gives a page change left over from the
  // refused lock time to happen, and so to be caught.
  await page.waitForTimeout(2500)
  await expect(heading(page, 'When did the card go missing?')).toBeHidden()
  await button(page, 'Lock and Continue').dblclick()

  await expect(button(page, 'Next')).toBeDisabled()
  await pickDay(page, '2026-01-31')
  await expect(page.getByText('January 31, 2026')).toBeVisible()
  await world.nextAnswer({method: 'PATCH', path: '/cards/physical-card/:id/missingDate', status: 422})
  await button(page, 'Next').click()
  await expect(page.getByText('Uh oh!')).toBeVisible()
  // After the refusal the chosen day must still be there, as Next is clicked again without picking
  // it anew.
  await page.keyboard.press('Escape')
  await button(page, 'Next').click()

  await expect(page.getByText('290 Bremner Blvd, Unit 1204')).toBeVisible()
  await world.nextAnswer({...change, losesAnswer: true})
  await button(page, 'Confirm and Order New Card').dblclick()
  await expect(heading(page, 'Order Successful')).toBeVisible()
  await button(page, 'Back to Card Controls').click()

  // The old card stays in the list beside its successor: the new one comes first and is inactive,
  // the old one comes last and is locked.
  await expect(card(page, 'Physical Card')).toHaveCount(2)
  await expect(card(page, 'Physical Card').first()).toContainText('INACTIVE')
  await expect(card(page, 'Physical Card').last()).toContainText('LOCKED')
  // With no path given, the PATCH requests to both paths are taken together, in one list.
  const sent = (await world.requests(undefined, 'PATCH')).map(({body}) => body)
  // The lock and the date each appear twice, once refused and once repeated. The order appears
  // once, although it was clicked twice and its answer was lost. The order of the entries counts
  // too.
  expect(sent).toEqual([
    {replacementReason: 'LOST_STOLEN', reissue: false},
    {replacementReason: 'LOST_STOLEN', reissue: false},
    {missingdate: '2026-01-31'},
    {missingdate: '2026-01-31'},
    {replacementReason: 'LOST_STOLEN', reissue: true},
  ])
})

test('a damaged card works on until its successor is there', async ({page}) => {
  await requestNewCard(page)
  await button(page, 'Digital Card').click()
  await expect(heading(page, 'Lock Card')).toBeVisible()
  // Going back from the digital card's page must leave the choice open, so that the physical card
  // can still be taken.
  await page.goBack()
  await button(page, 'Physical Card').click()
  await button(page, 'Yes, but their physical card is no longer working').click()
  await button(page, 'Continue').click()
  await button(page, 'Edit Mailing Address').click()
  await page.getByRole('textbox', {name: 'City'}).fill('Ottawa')
  await button(page, 'Save').click()
  await expect(page.getByText('Ottawa, ON')).toBeVisible()
  // Listened for before the click, as a quick answer could otherwise be missed.
  const answered = page.waitForResponse(/physical-card.*status$/)
  await button(page, 'Confirm and Order New Card').click()
  await answered
  // Aims at the short time between the answer and the success page. The state is read once below,
  // without retrying, so the moment matters.
  await page.waitForTimeout(300)
  // The card goes where it was sent, so another address would promise too much.
  expect(await button(page, 'Edit Mailing Address').isDisabled()).toBe(true)
  await expect(heading(page, 'Order Successful')).toBeVisible()
  await page.goBack()
  await expect(card(page, 'Physical Card').first()).toContainText('ACTIVE')
  await card(page, 'Physical Card').first().getByRole('button', {name: 'Help'}).click()
  await expect(page.getByText('the existing physical card will no longer work')).toBeVisible()
  await expect(card(page, 'Physical Card').last()).toContainText('Ottawa, ON')
})

test('a digital card is replaced and keeps its money', async ({page, world}) => {
  const replacement = {method: 'POST', path: '/cards/digital-replacement'}
  await requestNewCard(page)
  await button(page, 'Digital Card').click()
  // The digital card has no questions in between: this one button sends the replacement, so the
  // refusal must be queued before it.
  await world.nextAnswer({...replacement, status: 422})
  await button(page, 'Lock and Continue').click()
  await expect(page.getByText('Lock Card failed')).toBeVisible()
  await button(page, 'Try Again').click()
  await button(page, 'Lock and Continue').click()
  await expect(page.getByText('Your new digital card was successfully issued')).toBeVisible()
  await button(page, 'Back to Card Controls').click()
  await expect(card(page, 'Digital Card')).toContainText('ACTIVE')
  await button(page, 'Back').click()
  // The amount and its label stand in the text without a space, as in $12.34Balance, so the
  // pattern has none either.
  await expect(card(page, 'Noah')).toContainText(/\$\d+\.\d\dBalance/)
  // One refused and one carried out, so trying again has sent just one more request.
  expect(await world.requests(replacement.path)).toHaveLength(2)
})
