/*
 * Follows a child's wallet through the password that reveals the card details, the lock on a card,
 * purchases that arrive, and a very long history. The helpers sign in, open the Wallet tab and
 * submit a password, and the visible digits 5123 serve as the sign that details are shown. The
 * page's clock, held requests and queued answers bring about moments that would otherwise depend
 * on luck or on minutes of waiting. Changes from outside come through `world` or direct requests,
 * and the page must then be refreshed to show them.
 */
import type {Page} from '@playwright/test'
import {button} from './support/find'
import {leaveAndReturn} from './support/foreground'
import type {SandboxWorld} from './support/SandboxWorld'
import {expect, holdRequests, test} from './support/test'

const number = (page: Page) => page.getByText('5123', {exact: true})
const tab = (page: Page, name: string) => page.getByRole('tab', {name}).click()

const submit = async (page: Page, password: string) => {
  await page.getByRole('textbox', {name: 'Enter your password'}).fill(password)
  await button(page, 'Submit').click()
}

const openWallet = async (page: Page, signIn: (page: Page, who: string) => Promise<void>, who: string) => {
  await signIn(page, who)
  await tab(page, 'Wallet')
}

test('card details show after the password, and to nobody afterwards', async ({page, world, signIn}) => {
  test.slow()
  // The clock has to be installed before the app loads, so that its timers are made on it. It runs
  // at normal speed until it is moved forward near the end of the test.
  await page.clock.install()
  await openWallet(page, signIn, 'Noah')
  const seeDetails = () => button(page, 'See card details').click()
  await seeDetails()
  await expect(button(page, 'Submit')).toBeDisabled()
  await submit(page, 'wrong')
  await expect(page.getByText('Please enter the correct password.')).toBeVisible()
  await expect(number(page)).toBeHidden()

  // The password is right this time, but the request for the details fails once. It is the one
  // request counted further down.
  await world.nextAnswer({path: '/cards/details', status: 500})
  await submit(page, 'Zunto2026!')
  await expect(page.getByText('Uh oh!')).toBeVisible()
  await button(page, 'Try Again').click()

  // Put aside while the password is being checked, the question has no answer any more.
  const check = '/users/validate-password'
  await seeDetails()
  // The hold must be in place before the password is submitted, so that Escape surely comes while
  // the check is open.
  const letGo = await holdRequests(page, check)
  await submit(page, 'Zunto2026!')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  // The wait begins before the request is let go, as a quick answer could otherwise slip by
  // unseen.
  const checked = page.waitForResponse(`**${check}`)
  letGo()
  await checked
  // That a request is not sent can't be awaited, so the page gets half a second in which it could
  // wrongly ask for the details.
  await page.waitForTimeout(500)
  expect(await world.requests('/cards/details')).toHaveLength(1)

  const reveal = async () => {
    await seeDetails()
    await submit(page, 'Zunto2026!')
    await expect(number(page)).toBeVisible()
    await expect(page.getByRole('dialog')).toBeHidden()
  }
  await reveal()
  // A look at the shop loads the family anew.
  const family = page.waitForResponse(/\/users$/)
  await leaveAndReturn(page)
  await family
  // The details must outlast the drawing that follows the answer, not merely the answer itself.
  await page.waitForTimeout(300)
  await expect(number(page)).toBeVisible()
  await expect(page.getByText('NOAH TREMBLAY')).toBeVisible()
  await page.getByText('NOAH TREMBLAY').click()
  await expect(number(page)).toBeHidden()

  await reveal()
  await tab(page, 'Home')
  await tab(page, 'Wallet')
  await expect(number(page)).toBeHidden()

  await reveal()
  // The time runs from the moment at which the card has turned.
  await page.waitForTimeout(3000)
  await page.clock.fastForward('04:50')
  await expect(number(page)).toBeVisible()
  await page.clock.fastForward('00:11')
  await expect(number(page)).toBeHidden()
})

test('wrong passwords warn, and then end the session', async ({page, signIn}) => {
  test.slow()
  await openWallet(page, signIn, 'Noah')
  await button(page, 'See card details').click()
  // The first two refusals read the same, so the text alone can't tell the second from the first.
  // Submit must be enabled again before the next password goes in. The fourth wrong one ends the
  // session.
  for (const message of [
    'Please enter the correct password.',
    'Please enter the correct password.',
    'You may get locked out if you have too many failed attempts.',
  ]) {
    await submit(page, 'wrong')
    await expect(page.getByText(message)).toBeVisible()
    await expect(button(page, 'Submit')).toBeEnabled()
  }
  await submit(page, 'wrong')
  await page.getByRole('button', {name: 'Back to Login'}).click()
  await expect(button(page, 'Log In')).toBeVisible()
})

/** On the parent's own phone. */
const unlock = async (page: Page, world: SandboxWorld, who: string) => {
  const {email, password} = await world.account('Claire')
  // The key ties these direct requests to the same world that the page under test lives in.
  const headers = {'x-sandbox-world': world.key}
  const signIn = await page.request.post('/users/login', {headers, data: {username: email, password}})
  const {accessToken} = await signIn.json()
  await page.request.patch('/cards/status', {
    headers: {...headers, authorization: `Bearer ${accessToken}`},
    data: {status: 'ACTIVATE_ACCOUNT', childMemberId: (await world.account(who)).memberId},
  })
}

test('a locked card says so, and a browser has no wallet to put it in', async ({page, world, signIn}) => {
  await openWallet(page, signIn, 'Maya')
  await expect(page.getByText('Your card(s) have been locked').filter({visible: true})).toBeVisible()
  await expect(button(page, 'See card details')).toBeHidden()
  await unlock(page, world, 'Maya')
  // The wheel scrolls whatever lies under the pointer, so the pointer is put over the page's
  // content first.
  await page.mouse.move(180, 400)
  await page.mouse.wheel(0, -200)
  await button(page, 'Refresh').click()
  await expect(button(page, 'See card details')).toBeVisible()

  await openWallet(page, signIn, 'Noah')
  await button(page, 'Add to Apple Wallet').click()
  await expect(page.getByText('Apple Wallet is unavailable on this device.')).toBeVisible()
  await button(page, 'Close').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(number(page)).toBeHidden()

  // Only a text that is wholly a sum matches, such as $60.00, without a sign or a thousands comma.
  // The locator is looked up anew at each use, so it also reads the balance after the purchase.
  const balance = page
    .getByText(/^\$\d+\.\d\d$/)
    .filter({visible: true})
    .first()
  // The sum is compared with what was there before, so the test holds for any opening balance:
  // $60.00 would have to become $49.50.
  const before = Number((await balance.textContent())?.slice(1))
  await world.raise('purchase', {who: 'Noah', amount: '10.50', shop: 'Book shop'})
  await page.mouse.move(180, 400)
  // Only scrolling and refreshing are repeated. The purchase is raised once, outside the block, or
  // each new try would lower the balance again.
  await expect(async () => {
    // A refresh that is asked for while the list is still coming adds nothing to it.
    await page.mouse.wheel(0, -200)
    await page.getByRole('button', {name: 'Refresh'}).click({timeout: 1000})
    await expect(page.getByText('Book shop')).toBeVisible({timeout: 3000})
  }).toPass()
  await expect(balance).toHaveText(`$${(before - 10.5).toFixed(2)}`)
})

test('five thousand transactions are as quick as five', async ({page, world, signIn}) => {
  // Index 0 is the newest. The steps of 40,000,000 ms are a little over eleven hours, so a week
  // holds about fifteen purchases and the whole list spans more than six years.
  const body = Array.from({length: 5000}, (_, index) => ({
    transactionId: `t${index}`,
    description: `Purchase ${index}`,
    amount: '-1.00',
    postedDate: new Date(Date.now() - index * 40_000_000).toISOString(),
    reactions: [],
  }))
  // The long list is queued nine times, so that a repeated load gets it as well.
  await world.nextAnswer({method: 'GET', path: '/transactions', status: 200, body, times: 9})
  await openWallet(page, signIn, 'Noah')
  await expect(page.getByText('Purchase 0', {exact: true})).toBeVisible()
  // Of 5000 purchases fewer than 60 may exist in the document, which holds only if rows far from
  // the screen aren't drawn.
  expect(await page.getByText(/^Purchase \d+$/).count()).toBeLessThan(60)
  await page.mouse.move(180, 600)
  await page.mouse.wheel(0, 6000)
  await expect(page.getByText(/^Purchase \d\d+$/).first()).toBeVisible()
  await expect(page.getByText('Purchase 0', {exact: true})).toBeHidden()
  await expect(async () => {
    const read = page.getByRole('heading', {name: /\d - /}).or(page.getByText(/^Purchase \d+$/))
    // `evaluateAll` hands the elements over in document order, the order in which a screen reader
    // meets them. Their tops must therefore already be ascending. `toSorted` returns a copy,
    // whereas `sort` would reorder `places` itself and make the comparison always true.
    const places = await read.evaluateAll((texts) => texts.map((text) => text.getBoundingClientRect().top))
    expect(places, 'weeks and rows are read in their order').toEqual(places.toSorted((a, b) => a - b))
  }).toPass()
})
