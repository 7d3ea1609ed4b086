/*
 * Covers the list of what children have bought: reacting to a purchase, changing from child to
 * child, failed reads and very long lists. Purchases are raised in the back end before the list is
 * opened, so they belong to its first read. The tests then act as the parent, and once as the
 * child who is told of the reaction. The last one replaces the back end's list with one of its
 * own, which it alters while the application runs.
 */
import {leaveAndReturn} from './support/foreground'
import {expect, test} from './support/test'

test.use({
  recipe: {
    hasHistory: false,
    parent: {nickName: 'Mom'},
    children: [
      {firstName: 'Noah', balance: '60.00'},
      {firstName: 'Maya', balance: '40.00'},
    ],
  },
})

test('a parent reacts to what a child bought, changes it and takes it back; the child is told', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(page, 'Claire')
  await expect(page.getByText('MY ZUNTO')).toBeVisible()
  // Noah starts with 60.00, so a purchase of 10.50 leaves the 49.50 expected below.
  await world.raise('purchase', {who: 'Noah', amount: '10.50', shop: 'Book shop'})
  await page.getByRole('tab', {name: 'Spend'}).click()
  await expect(page.getByText('Book shop')).toBeVisible()
  await expect(page.getByText('-$10.50')).toBeVisible()
  await expect(page.getByText('$49.50')).toBeVisible()

  // The button changes its name once there is a reaction, so the pattern fits both states. A
  // locator is looked up afresh at each use and thus follows the button through the whole test.
  const chip = page.getByRole('button', {name: /^React to|by Mom/}).first()
  const pick = async (emoji: string) => {
    await chip.click()
    // The press lasts 600 ms, because a slow one has to count as a choice too.
    await page.getByRole('button', {name: `React with ${emoji}`}).click({delay: 600})
    // The picker must be gone before the next press on the chip, which it might otherwise cover.
    await expect(page.getByRole('button', {name: `React with ${emoji}`})).toBeHidden()
  }

  // When the back end refuses the reaction, the chip must show none again instead of keeping the
  // emoji that was pressed.
  await world.nextAnswer({method: 'PUT', path: '/transactions/:id/reactions', status: 422})
  await pick('😎')
  await expect(chip).toHaveText('React')

  await chip.click()
  // The way back closes the picker but stays on the screen, as the next choice is made there
  // directly.
  await page.goBack()
  await expect(page.getByRole('button', {name: 'React with 😎'})).toBeHidden()

  await pick('😎')
  await expect(chip).toHaveText('😎by Mom')
  await pick('😭')
  await expect(chip).toHaveText('😭by Mom')
  // Choosing the emoji that is already set takes the reaction back.
  await pick('😭')
  await expect(chip).toHaveText('React')
  await pick('😍')
  await expect(chip).toHaveText('😍by Mom')

  await signIn(page, 'Noah')
  // A single failure is got over without a press: the reaction still appears, and no button to try
  // again is used.
  await world.nextAnswer({method: 'GET', path: '/transactions', status: 500})
  await page.getByRole('tab', {name: 'Wallet'}).click()
  await expect(page.getByText('😍')).toBeVisible()
  await expect(page.getByText('by Mom')).toBeVisible()
  await page.getByRole('button', {name: 'Notification'}).click()
  await expect(page.getByText('Mom reacted to Book shop with 😍')).toBeVisible()
})

test('each child’s card leads to what that child has spent', async ({page, world, signIn}) => {
  for (const [who, shop] of [
    ['Noah', 'Book shop'],
    ['Maya', 'Game Cave'],
  ]) {
    await world.raise('purchase', {who, amount: '5.00', shop})
  }
  await signIn(page, 'Claire')
  await world.nextAnswer({method: 'GET', path: '/users/:id/transactions', status: 500})
  await page.getByRole('tab', {name: 'Spend'}).click()
  await expect(page.getByText('Book shop')).toBeVisible()

  // The pointer has to be over the children's cards, since the wheel scrolls what lies beneath it.
  // The sideways turn then brings Maya's card forward in place of Noah's.
  await page.mouse.move(187, 170)
  await page.mouse.wheel(160, 0)
  await expect(page.getByText('Game Cave')).toBeVisible()
  await expect(page.getByText('Book shop')).toBeHidden()
})

test('transactions that are refused are no missing ones, and can be asked for again', async ({
  page,
  world,
  signIn,
}) => {
  await world.raise('purchase', {who: 'Noah', amount: '5.00', shop: 'Book shop'})
  await signIn(page, 'Claire')
  // Repeated refusals, unlike the single failure in the test before, are shown to the parent with
  // a way to ask again. An empty list would wrongly say that nothing was bought.
  await world.nextAnswer({method: 'GET', path: '/users/:id/transactions', status: 403, times: 5})
  await page.getByRole('tab', {name: 'Spend'}).click()
  await page.getByRole('button', {name: 'Try Again'}).click()
  await expect(page.getByText('Book shop')).toBeVisible()
})

test.describe('with an invited child', () => {
  test.use({
    recipe: {
      hasHistory: false,
      children: [{firstName: 'Maya', registrationStatus: 'invited'}, {firstName: 'Noah'}],
    },
  })

  test('who joins in the centre of the cards is whose spending shows', async ({page, world, signIn}) => {
    // Maya comes first in the recipe but is only invited, so at first the spending on show is
    // Noah's.
    await world.raise('purchase', {who: 'Noah', amount: '5.00', shop: 'Book shop'})
    await signIn(page, 'Claire')
    await page.getByRole('tab', {name: 'Spend'}).click()
    await expect(page.getByText('Book shop')).toBeVisible()

    await page.getByRole('tab', {name: 'Home'}).click()
    await world.raise('child-accepts', {who: 'Maya', password: 'Zunto2026!'})
    await page.getByRole('button', {name: 'Refresh'}).press('Enter')
    await expect(page.getByRole('group', {name: 'Maya'})).toBeVisible()
    await page.getByRole('tab', {name: 'Spend'}).click()
    // Maya now takes the centre and has bought nothing, so Noah's purchase must not stay under her
    // card.
    await expect(page.getByText('Book shop')).toBeHidden()
  })
})

test('a long list draws only what is seen, and keeps its place while another tab is open', async ({
  page,
  signIn,
}) => {
  // The newest entry comes first and each further one is twelve hours older. The full stop after
  // the number keeps a search for "Shop 2." from also finding "Shop 20.".
  const history = Array.from({length: 1000}, (_, index) => ({
    transactionId: `transaction-${index}`,
    description: `Shop ${index}.`,
    amount: -1,
    postedDate: new Date(Date.now() - index * 12 * 3600e3).toISOString(),
    transactionType: 'PURCHASE',
    reactions: [],
  }))
  // Two hundred letters without a place to break are the hardest case for the layout: the name
  // must end to the left of the amounts.
  history[1].description = 'W'.repeat(200)
  // The handler reads the array at each request, so an entry added later is part of the next
  // answer.
  await page.route('**/users/*/transactions', (route) => route.fulfill({json: history}))
  await signIn(page, 'Claire')
  await page.getByRole('tab', {name: 'Spend'}).click()
  await expect(page.getByText('Shop 0.')).toBeVisible()
  const name = await page.getByText(/^W+$/).boundingBox()
  const amount = await page.getByText('-$1.00').first().boundingBox()
  expect(name!.x + name!.width, 'a name without a blank leaves its amount free').toBeLessThan(amount!.x)
  await page.mouse.move(180, 600)
  await page.mouse.wheel(0, 1500)
  await expect(page.getByText('Shop 20.')).toBeInViewport()

  // Added at the top, where it would push the rows down. The return makes the application read the
  // list again, yet the row being looked at must stay in view.
  history.unshift({...history[0], transactionId: 'news', description: 'News.'})
  await leaveAndReturn(page)
  await expect(page.getByText('Shop 20.')).toBeInViewport()

  await page.getByRole('tab', {name: 'Home'}).click()
  await expect(page.getByRole('group', {name: 'Noah'})).toBeVisible()
  // Gives the list a second out of sight, in which it could lose its place.
  await page.waitForTimeout(1000)
  await page.getByRole('tab', {name: 'Spend'}).click()
  await expect(page.getByText('Shop 20.')).toBeInViewport()
  // Of the thousand rows fewer than fifty may exist in the page, which shows that those out of
  // view aren't drawn.
  expect(await page.getByText(/^Shop \d+\.$/).count()).toBeLessThan(50)
  await page.mouse.move(180, 600)
  await page.mouse.wheel(0, -5000)
  // Scrolling back up proves that the new entry did arrive, so the place was kept despite a
  // changed list.
  await expect(page.getByText('News.')).toBeInViewport()
})
