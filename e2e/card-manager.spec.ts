/*
 * Has a parent manage a child's digital and physical cards: locking, reporting, ordering and
 * activating them. Every test begins signed in at home and opens a child's page through the same
 * helper. The usual course is to queue a refusal, recover from it on the page, then repeat the
 * action with a double press. The recorded requests prove that impatience sends nothing twice, and
 * the card's own row shows which state it ended in.
 */
import type {Page} from '@playwright/test'
import {button} from './support/find'
import {expect, test} from './support/test'

/**
 * Serves for a child's card at home as well as for a single card on the child's page, as both are
 * named groups.
 */
const card = (page: Page, name: string) => page.getByRole('group', {name})
const heading = (page: Page, name: string) => page.getByRole('heading', {name})

const manageCards = async (page: Page, child: string) => {
  await card(page, child).getByRole('button', {name: 'Manage Card'}).click()
  await expect(heading(page, `${child}'s Zunto Card`)).toBeVisible()
}

test.beforeEach(async ({page, signIn}) => {
  await signIn(page, 'Claire')
})

test('each card is locked by itself, once, and shown as it is', async ({page, world}) => {
  await manageCards(page, 'Noah')
  const digital = {method: 'PATCH', path: '/cards/status'}
  // The refusal is used up by the first press, and the digital card must then still read as
  // active.
  await world.nextAnswer({...digital, status: 422})
  await button(page, 'Lock Digital Card').click()
  await expect(page.getByText('Lock Card failed')).toBeVisible()
  await button(page, 'Try Again').click()
  await expect(card(page, 'Digital Card')).toContainText('ACTIVE')

  // The delay keeps the lock under way during the double press and during the way out and back in.
  // With a quick answer there would be no busy state to find.
  await world.nextAnswer({...digital, delay: 800})
  await button(page, 'Lock Digital Card').dblclick()
  // Left and opened again, the lock still knows that it is busy.
  await page.goBack()
  await manageCards(page, 'Noah')
  await expect(button(page, 'Lock Digital Card')).toBeHidden()
  await button(page, 'Lock Physical Card').click()
  await expect(card(page, 'Digital Card')).toContainText('LOCKED')
  await expect(card(page, 'Physical Card')).toContainText('LOCKED')
  // One refused request and one delayed one. The second press added none, and neither did "Try
  // Again", which just leads back to the card. The physical card's lock isn't among them.
  expect(await world.requests(digital.path)).toHaveLength(2)
  await expect(page.getByText('Your child’s cards are locked.')).toBeVisible()

  // One unlocked card is enough for the notice to go, since it speaks of all the child's cards.
  await button(page, 'Unlock Physical Card').click()
  await expect(page.getByText('Your child’s cards are locked.')).toBeHidden()
  await expect(card(page, 'Physical Card')).toContainText('ACTIVE')
})

test('payments that nobody made are reported with all cards locked', async ({page, world}) => {
  await manageCards(page, 'Noah')
  const report = {method: 'POST', path: '/cards/physical-card/report-unauthorized'}
  const openReport = async () => {
    // Its lower edge reaches into the first card's row.
    await button(page, 'More card controls').click({position: {x: 22, y: 42}})
    await page.getByRole('menuitem', {name: 'Report Unauthorized Transaction(s)'}).click()
  }
  // A failed report still leads on to the support page, but the cards stay as they were.
  await world.nextAnswer({...report, status: 422})
  await openReport()
  await button(page, 'Lock and Continue').click()
  await expect(page.getByText('Lock Card failed')).toBeVisible()
  await button(page, 'Try Again').click()
  await expect(heading(page, 'Contact Support')).toBeVisible()
  await button(page, 'Go to Card Controls').click()
  await expect(card(page, 'Digital Card')).toContainText('ACTIVE')

  await openReport()
  await button(page, 'Lock and Continue').dblclick()
  await expect(page.getByRole('link', {name: /555-0142/})).toBeVisible()
  // The refused report and one from the double press; "Try Again" sent no third.
  expect(await world.requests(report.path)).toHaveLength(2)
  await button(page, 'Go to Card Controls').click()
  await expect(card(page, 'Digital Card')).toContainText('LOCKED')
  await expect(card(page, 'Physical Card')).toContainText('LOCKED')
})

test.describe('a first physical card', () => {
  test.use({recipe: {name: 'family-with-two-kids'}})

  test('is ordered once and listed at once', async ({page, world}) => {
    await manageCards(page, 'Noah')
    const order = {method: 'POST', path: '/cards/physical-card'}
    await button(page, 'Order Physical Card').click()
    await expect(page.getByText('290 Bremner Blvd, Unit 1204')).toBeVisible()
    await button(page, 'Edit Mailing Address').click()
    await page.getByLabel('City').fill('Whitehorse')
    // A slow answer gives the step back something to interrupt. The page must hold on until the
    // new address is saved.
    await world.nextAnswer({method: 'POST', path: '/users/address', delay: 1500})
    await button(page, 'Save').click()
    // Left before the answer, the card would go to the old address.
    await page.goBack()
    await expect(button(page, 'Save')).toBeVisible()
    await expect(page.getByText('Whitehorse')).toBeVisible()
    await world.nextAnswer({...order, status: 422})
    await button(page, 'Confirm & Order').click()
    await expect(page.getByText('Uh oh!')).toBeVisible()
    // More than one button can answer to this name, so the last in the page is taken.
    await button(page, 'Close').last().click()
    await expect(heading(page, 'Order Successful')).toBeHidden()

    await world.nextAnswer({...order, delay: 800})
    await button(page, 'Confirm & Order').dblclick()
    // Left before the answer, it could be ordered again.
    await page.goBack()
    await expect(heading(page, 'Order Successful')).toBeVisible()
    // The refused order and one from the double press. A third would mean a second card on its
    // way.
    expect(await world.requests(order.path)).toHaveLength(2)
    await page.goBack()
    await expect(card(page, 'Physical Card')).toContainText('INACTIVE')
    await expect(card(page, 'Physical Card')).toContainText('Whitehorse')
    // With the card listed, there is no first one left to order.
    await expect(button(page, 'Order Physical Card')).toBeHidden()
  })
})

test('a card takes its code, and no more after too many wrong ones', async ({page, world}) => {
  await manageCards(page, 'Maya')
  const firstDigit = page.getByRole('textbox', {name: 'Character 1 of 4'})
  // Starts at the first box, and the keyboard then fills the four in turn, so the page itself has
  // to move the focus on.
  const type = async (code: string) => {
    await firstDigit.click()
    await page.keyboard.type(code)
    await button(page, 'Activate').click()
  }
  await button(page, 'Activate Card').click()
  await expect(button(page, 'Activate')).toBeDisabled()
  await type('0000')
  await expect(page.getByText('is incorrect. Please try again.')).toBeVisible()
  await button(page, 'Try Again').click()
  // A wrong code is cleared, so that the next one can be typed from the start.
  await expect(firstDigit).toHaveValue('')

  // The wrong code above has already sent a request, and its path names the card. Split at the
  // slashes, a path like /cards/7/activate gives an empty part, "cards", "7" and "activate", so
  // index 2 is the id. Without that earlier attempt there would be nothing to take apart.
  const [{path}] = (await world.requests(undefined, 'POST')).filter((sent) => sent.path.endsWith('/activate'))
  const refusal = (type: string, activationAttempts: number) =>
    world.nextAnswer({
      method: 'POST',
      path,
      status: 422,
      body: {type, meta: {physicalCardId: path.split('/')[2], activationAttempts}},
    })
  // The counts are set by hand: four attempts bring the warning of one more try, and five bring
  // the lock.
  await refusal('WRONG_PIN_CODE_WARNING', 4)
  await type('1111')
  await expect(page.getByText('You have one more try.')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(firstDigit).toHaveValue('')
  await refusal('WRONG_PIN_CODE_LOCKED', 5)
  await type('2222')
  const locked = page.getByText('the online card activation process is now locked')
  await expect(locked).toBeVisible()
  await button(page, 'Cancel').last().click()
  await expect(button(page, 'Activate')).toBeDisabled()
  // A check for absence passes at once, so this pause gives a message that comes back by itself
  // the time to do so.
  await page.waitForTimeout(1000)
  await expect(locked).toBeHidden()

  await button(page, 'Cancel').click()
  await button(page, 'Activate Card').click()
  // Opening the activation anew tells of the lock before any code is typed.
  await expect(locked).toBeVisible()
})

test.describe('with its code at hand', () => {
  // The constant assertion keeps the status a literal type instead of widening it to string.
  const physicalCard = {physicalCardStatus: 'ORDERED', pinCode: '4711'} as const
  test.use({recipe: {children: [{firstName: 'Noah', physicalCard}]}})

  test('a card is activated and home is near', async ({page}) => {
    await manageCards(page, 'Noah')
    await button(page, 'Activate Card').click()
    await page.getByRole('textbox', {name: 'Character 1 of 4'}).click()
    await page.keyboard.type('4711')
    // Leaves 471, which is too short to send. The 1 typed next completes 4711, and Enter does the
    // work of the button.
    await page.keyboard.press('Backspace')
    await expect(button(page, 'Activate')).toBeDisabled()
    await page.keyboard.type('1')
    await page.keyboard.press('Enter')
    await expect(heading(page, 'Activation Successful')).toBeVisible()
    await button(page, 'Back').click()
    await manageCards(page, 'Noah')
    await expect(card(page, 'Physical Card')).toContainText('ACTIVE')
  })
})
