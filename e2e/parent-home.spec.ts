/*
 * Walks through the parent's home screen: the children's cards, invitations, card locks, tips and
 * tutorials. Each test starts signed in as Claire with Noah's card on screen, built from one
 * shared recipe whose four children each stand for a different state. Failures, delays and lost
 * answers are queued in `world` just before the press that should meet them. The number of
 * recorded requests then shows whether an impatient user caused a change more than once.
 */
import type {Page} from '@playwright/test'
import {answer} from './support/find'
import type {Recipe} from './support/SandboxWorld'
import {expect, holdRequests, test} from './support/test'

/**
 * The assertions rely on these values: Noah can do everything, Maya's card is locked, Zoe has
 * neither a card nor a login, and Leo is only invited.
 */
const recipe: Recipe = {
  hasHistory: false,
  parent: {balance: '100.00'},
  children: [
    {firstName: 'Noah', balance: '60.50', tasks: [{name: 'Wash the car'}]},
    {firstName: 'Maya', balance: '40.00', isCardLocked: true},
    {firstName: 'Zoe', hasCard: false, lastLogin: ''},
    {firstName: 'Leo', registrationStatus: 'invited', createdAt: '2021-06-05T02:30:00.000Z'},
  ],
}

/**
 * Looking inside a child's group keeps buttons of the same name on other cards out of reach.
 */
const card = (page: Page, child: string) => page.getByRole('group', {name: child})
const press = (page: Page, child: string, action: string) =>
  card(page, child).getByRole('button', {name: action}).click()
const heading = (page: Page, name: string) => page.getByRole('heading', {name})

test.use({recipe})
test.beforeEach(async ({page, signIn}) => {
  await signIn(page, 'Claire')
  // Waiting for a card here means that the tests can press buttons at once, without racing the
  // first load.
  await expect(card(page, 'Noah')).toBeVisible()
})

test('the family at a glance, and every way on from it', async ({page, world}) => {
  // The text content of neighbouring elements is joined without spaces, hence the run-together
  // string: balance, its label, then one task and its label.
  await expect(card(page, 'Noah')).toContainText('$60.50Balance1Tasks')
  await expect(card(page, 'Maya')).toContainText("Maya's card is locked")
  await expect(card(page, 'Maya').getByRole('button', {name: 'Send money'})).toBeDisabled()
  await expect(card(page, 'Zoe')).toContainText('Looks like your child hasn’t signed in yet')
  await expect(card(page, 'Zoe').getByRole('button', {disabled: true})).toHaveCount(3)
  // 02:30 UTC on June 5 is still the evening of June 4 where clocks run more than two and a half
  // hours behind. The card must show June 5.
  await expect(card(page, 'Leo')).toContainText('leo@zunto.example sent on June 5, 2021')

  for (const [child, action, route] of [
    ['Noah', 'Send money', 'SendMoney'],
    ['Noah', 'Set a task', 'TaskCreation'],
    ['Noah', 'Manage Card', 'ManageCards'],
    ['Leo', 'Edit', 'InvitationEdit'],
    ['Leo', 'Invite Code', 'InvitationCode'],
  ]) {
    await press(page, child, action)
    // The third entry of each row only labels the assertion in a failure report. What is checked
    // is that the home screen has gone.
    await expect(card(page, child), route).toBeHidden()
    await page.goBack()
    // The next round presses a button on this screen, so the way back has to be complete first.
    await expect(card(page, child)).toBeVisible()
  }

  await world.raise('purchase', {who: 'Noah', amount: '10.50', shop: 'Book shop'})
  await page.mouse.move(180, 400)
  await page.mouse.wheel(0, -200)
  await page.getByRole('button', {name: 'Refresh'}).click()
  // 60.50 less the purchase of 10.50 leaves 50.00.
  await expect(card(page, 'Noah')).toContainText('$50.00')
})

test('lost answers at sign-in leave no home without children or tasks', async ({page, world, signIn}) => {
  // The first sign-in has already happened in `beforeEach`, so these failures wait for the second
  // one below.
  await world.nextAnswer({method: 'GET', path: '/users', status: 422, times: 2})
  await world.nextAnswer({method: 'GET', path: '/users/:id/task-payouts/active', status: 500, times: 4})
  await signIn(page, 'Claire')
  await expect(card(page, 'Noah')).toContainText('$60.50Balance1Tasks')
  await expect(card(page, 'Leo')).toBeVisible()
})

test('an invitation is resent or cancelled when it is, and not before', async ({page, world, signIn}) => {
  const {memberId} = await world.account('Leo')
  // The path holds Leo's real id, so that the same object can queue an answer, hold the request
  // and count it.
  const resend = {method: 'PATCH', path: `/users/${memberId}/resend-child-invite`}
  await world.nextAnswer({...resend, status: 422})
  await press(page, 'Leo', 'Resend')
  await answer(page, 'Yes').click()
  await expect(page.getByText('Uh oh!')).toBeVisible()
  await expect(page.getByText('has been resent')).toBeHidden()
  await page.keyboard.press('Escape')

  // The request is kept waiting until `letGo` is called, so the second click, Enter and Escape all
  // happen while the first answer is outstanding.
  const letGo = await holdRequests(page, resend.path)
  await press(page, 'Leo', 'Resend')
  await answer(page, 'Yes').dblclick()
  await page.keyboard.press('Enter')
  await page.keyboard.press('Escape')
  letGo()
  await expect(page.getByText('has been resent')).toBeVisible()
  // One refused request and one that succeeded. A third would mean that the second click or Enter
  // had sent the invitation again.
  expect(await world.requests(resend.path)).toHaveLength(2)
  await answer(page, 'Back to Home').click()

  await world.change({flags: {INVITE_CODE_FEATURE: false}})
  // Signing in again loads the home screen under the changed flag, after which Leo's card is
  // expected to offer Cancel.
  await signIn(page, 'Claire')
  const cancel = {method: 'PATCH', path: `/users/${memberId}/cancel-child-invite`}
  // The first attempt is refused and the same steps are repeated, which shows that a failure
  // leaves the invitation in place and can be retried.
  await world.nextAnswer({...cancel, status: 422})
  await press(page, 'Leo', 'Cancel')
  await answer(page, 'Yes').click()
  await expect(page.getByText('Uh oh!')).toBeVisible()
  await page.keyboard.press('Escape')
  await press(page, 'Leo', 'Cancel')
  await answer(page, 'Yes').click()
  await expect(page.getByText('has been cancelled')).toBeVisible()
  await expect(card(page, 'Leo')).toBeHidden()
  await answer(page, 'Send New Invitation').click()
  await expect(card(page, 'Noah')).toBeHidden()
})

test.describe('without physical cards', () => {
  // Spreading the shared recipe keeps the same four children and changes only the flag.
  test.use({recipe: {...recipe, flags: {PHYSICAL_CARD_FEATURE: false}}})

  test('a question asked by two quick taps stays until it is answered, or put aside', async ({page}) => {
    const question = heading(page, 'Resend Email Invitation')
    await card(page, 'Leo').getByRole('button', {name: 'Resend'}).dblclick()
    // The second tap may land on the question that has just opened. The pause gives a wrongly
    // triggered closing time to finish, since a check made at once could still see the question.
    await page.waitForTimeout(600)
    await expect(question).toBeVisible()
    // A tap low on the screen, outside the question, puts it aside.
    await page.touchscreen.tap(180, 780)
    await expect(question).toBeHidden()
  })

  test('a card is locked and unlocked once, and said to be only then', async ({page, world}) => {
    const change = {method: 'PATCH', path: '/cards/status'}
    await world.nextAnswer({...change, status: 422})
    await press(page, 'Noah', 'Lock card')
    await answer(page, 'Yes').click()
    await expect(page.getByText('Lock Card failed')).toBeVisible()
    await expect(page.getByText('Smart Card is Locked')).toBeHidden()
    await page.getByRole('button', {name: 'Try Again'}).click()

    // The delay leaves the answer outstanding while the second click lands.
    await world.nextAnswer({...change, delay: 700})
    await press(page, 'Noah', 'Lock card')
    await answer(page, 'Yes').dblclick()
    await expect(page.getByText("Noah's Smart Card is Locked")).toBeVisible()
    // The refused attempt and the successful one make two, so the double click added nothing.
    expect(await world.requests(change.path)).toHaveLength(2)
    await answer(page, 'Close').click()
    await expect(card(page, 'Noah')).toContainText("Noah's card is locked")
    // Focus must return to the button that opened the dialog, although its name has changed from
    // Lock to Unlock.
    await expect(card(page, 'Noah').getByRole('button', {name: 'Unlock card'})).toBeFocused()

    await press(page, 'Noah', 'Unlock card')
    await answer(page, 'No').click()
    // The answer to this request is lost, yet the page must still find out that the card is
    // unlocked and say so.
    await world.nextAnswer({...change, losesAnswer: true})
    await press(page, 'Noah', 'Unlock card')
    await answer(page, 'Yes').click()
    await expect(page.getByText("Noah's Smart Card is Unlocked")).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(card(page, 'Noah').getByRole('button', {name: 'Lock card'})).toBeEnabled()
  })
})

test('a finger that just misses its cross puts the invitation away, for good', async ({page, signIn}) => {
  const closedMessage = page.getByText('If you want to invite more children')
  const cross = page.getByRole('button', {name: 'Close'})
  await cross.scrollIntoViewIfNeeded()
  // `boundingBox` gives null for an element that is not rendered, so the fallback merely satisfies
  // the types and lets the assertion below fail.
  const {x, y} = (await cross.boundingBox()) ?? {x: 0, y: 0}
  // Twelve pixels left of the button's edge, so the tap falls outside its box and can only count
  // if the area that reacts is larger than the cross.
  await page.touchscreen.tap(x - 12, y + 20)
  await expect(closedMessage).toBeVisible()

  await signIn(page, 'Claire')
  // The home screen has to be there first, because the two checks for hidden elements would also
  // pass on a page that is still blank.
  await expect(page.getByText('MY ZUNTO')).toBeVisible()
  await expect(page.getByText('Invite a child', {exact: true})).toBeHidden()
  await expect(closedMessage).toBeHidden()
})

test('two quick taps press nothing on the screen that the first one opens', async ({page}) => {
  const tile = page.getByRole('button', {name: 'Set house chores'})
  await page.getByRole('button', {name: 'View More'}).dblclick()
  await expect(tile).toBeVisible()
  // Leaves time for a dialog that the second click might have opened on the new screen to appear.
  await page.waitForTimeout(400)
  await expect(page.getByRole('dialog')).toBeHidden()
  // A double click normally selects the word under it, so an empty selection shows that the second
  // one marked no text either.
  expect(await page.evaluate(() => getSelection()?.toString())).toBe('')
  await tile.click()
  await expect(page.getByRole('dialog')).toBeVisible()
})

test('a tutorial plays page by page and can be left at any point', async ({page}) => {
  const tutorial = page.getByRole('dialog')
  const open = () => page.getByRole('button', {name: 'How do my kids use their Zunto Smart Card?'}).click()
  await open()
  await answer(page, 'Continue').click()
  // Being in the viewport is asked for, not mere visibility, since a page of the tutorial that
  // lies off to the side can still count as visible.
  await expect(heading(page, 'Buy items in store')).toBeInViewport()
  await page.keyboard.press('Escape')
  await expect(tutorial).toBeHidden()

  await open()
  // The tutorial was left on its second page, and must start again from the first.
  await expect(heading(page, 'How do my kids use their Zunto Smart Card?')).toBeInViewport()
  await answer(page, 'Continue').click()
  await expect(heading(page, 'Buy items in store')).toBeInViewport()
  // A press while a page still slides in counts for the one before it.
  await page.waitForTimeout(800)
  await answer(page, 'Continue').click()
  await expect(heading(page, 'Buy items online')).toBeInViewport()
  await answer(page, 'Got it').click()
  await expect(tutorial).toBeHidden()

  await page.getByRole('button', {name: 'View More'}).click()
  await page.getByRole('button', {name: 'Set house chores'}).click()
  await expect(answer(page, 'Got it')).toBeVisible()
  // Going back closes only the tutorial. The screen with the tiles, from which it was opened, has
  // to remain.
  await page.goBack()
  await expect(tutorial).toBeHidden()
  await expect(page.getByRole('button', {name: 'Set house chores'})).toBeVisible()
})
