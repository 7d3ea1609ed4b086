/*
 * Checks what the home page tells a child about the card, the allowance and the week's tasks, at
 * chosen moments and when answers fail. The groups of tests build their world from the same `kids`
 * recipe, some with a fixed `now` added. Within a test, `world` queues failures, raises purchases
 * and counts requests, while the page is only watched and pressed. Queued answers are spent in the
 * order of requests, so they are set up before the sign-in or refresh that should meet them.
 */
import {leaveAndReturn} from './support/foreground'
import {expect, test} from './support/test'

/**
 * Noah has an allowance and a task on three days, while Maya has neither and a locked card. Days
 * are counted from Saturday as 0, so 4 is Wednesday and 6 is Friday.
 */
const kids = {
  hasHistory: false,
  children: [
    {
      firstName: 'Noah',
      balance: '60.00',
      allowance: '12.50',
      // Due on Saturday, Wednesday and Friday.
      tasks: [{name: 'Feed Biscuit', days: [0, 4, 6], doneOn: [0]}],
    },
    {firstName: 'Maya', isCardLocked: true},
  ],
}

// The moments are in UTC, and the labels hold five hours behind it in winter. 04:30 on March 7 is
// 23:30 on Friday, so pay day is the next day. An hour later it is 00:30 on Saturday, pay day
// itself, and the page must already name March 14.
for (const [moment, now, payDay] of [
  ['late on a Friday', '2026-03-07T04:30:00.000Z', 'Sat, Mar 7'],
  ['early on the Saturday before the clocks change', '2026-03-07T05:30:00.000Z', 'Sat, Mar 14'],
  ['on a Friday after it', '2026-03-13T16:00:00.000Z', 'Sat, Mar 14'],
  ['on the Saturday before they change back', '2026-10-31T16:00:00.000Z', 'Sat, Nov 7'],
]) {
  // `test.use` can't be called inside a test, so each moment gets a group with its own recipe.
  test.describe(moment, () => {
    test.use({recipe: {...kids, now}})

    test('a child sees this week and the next pay day', async ({page, signIn}) => {
      await signIn(page, 'Noah')
      await expect(page.getByText('$12.50')).toBeVisible()
      await expect(page.getByText(`on ${payDay}`)).toBeVisible()
      // The single task falls on three days, and the one already done still counts. The exact
      // match keeps the 3 from being found inside a date or a sum.
      await expect(page.getByText('3', {exact: true})).toBeVisible()
    })
  })
}

test.describe('just before midnight on a Friday', () => {
  // This is 23:57 on Friday, so the four minutes added below lead to 00:01 on Saturday.
  test.use({recipe: {...kids, now: '2026-03-07T04:57:00.000Z'}})

  test('an open Home tells the next pay day once this one has begun', async ({page, signIn}) => {
    await signIn(page, 'Noah')
    await expect(page.getByText('on Sat, Mar 7')).toBeVisible()
    await page.evaluate(() => {
      // The real `Date.now` is kept before `Date` is replaced. `later` builds on it, so the
      // shifted clock still runs on.
      const now = Date.now
      const later = () => now() + 4 * 60_000
      // Only questions for the present are shifted: `new Date()` and `Date.now()`. A date built
      // from given values passes through unchanged, or every date in the page's data would move by
      // four minutes too.
      const LaterDate = new Proxy(Date, {
        construct: (target, values) => Reflect.construct(target, values.length ? values : [later()]),
        get: (target, name) => (name === 'now' ? later : Reflect.get(target, name)),
      })
      // The shifted clock lives in this window only. Loading the page again would drop it, hence
      // the press of Refresh below.
      Object.assign(window, {Date: LaterDate})
    })
    await page.getByRole('button', {name: 'Refresh'}).press('Enter')
    await expect(page.getByText('on Sat, Mar 14')).toBeVisible()
  })
})

test.describe('at any time', () => {
  test.use({recipe: kids})

  test('a child learns that the card is locked, and that nothing is set up', async ({
    page,
    world,
    signIn,
  }) => {
    await signIn(page, 'Maya')
    await expect(page.getByText('Your card(s) have been locked')).toBeVisible()
    await expect(page.getByText('No Allowance has been set up.')).toBeVisible()
    await expect(page.getByText('No tasks have been set up.')).toBeVisible()
    // One request shows that an empty list is taken as the answer and isn't asked for again.
    expect(await world.requests('/task-payouts/active')).toHaveLength(1)
  })

  test('a week that is still on its way never looks like an empty one, one that failed to come included', async ({
    page,
    world,
    signIn,
  }) => {
    const claims: string[] = []
    // The function and the script must be in place before `signIn`, because an init script runs
    // only in documents loaded after it was added.
    await page.exposeFunction('noteClaim', (text: string) => claims.push(text))
    await page.addInitScript(() => {
      const look = () => {
        for (const element of document.querySelectorAll('[dir="auto"]')) {
          // Text in a fully transparent colour can't be seen by the child, so it doesn't count as
          // a claim.
          const isDrawn = getComputedStyle(element).color !== 'rgba(0, 0, 0, 0)'
          const text = element.textContent ?? ''
          if (isDrawn && text.includes('set up')) void Reflect.get(window, 'noteClaim')(text)
        }
      }
      // A wrong text might stand for a moment only, between two looks of an ordinary assertion.
      // The observer sees each change, attributes included, since a style alone can make a text
      // appear.
      new MutationObserver(look).observe(document, {childList: true, subtree: true, attributes: true})
    })
    // Each path fails once. Nothing is pressed afterwards, so the page has to ask again by itself
    // to show the values expected below.
    for (const path of ['/users/:id/allowance', '/task-payouts/active'])
      await world.nextAnswer({method: 'GET', path, status: 500})
    await signIn(page, 'Noah')
    await expect(page.getByText('$12.50')).toBeVisible()
    await expect(page.getByText('3', {exact: true})).toBeVisible()
    expect(claims).toEqual([])
  })

  test('a week that can’t be read gives way to a new try, and what is known of it stays', async ({
    page,
    world,
    signIn,
  }) => {
    // Up to five reads are refused, where the test before this one has a single failure that the
    // page gets over unaided.
    await world.nextAnswer({method: 'GET', path: '/task-payouts/active', status: 403, times: 5})
    await signIn(page, 'Noah')
    await expect(page.getByText('$12.50')).toBeVisible()
    const tutorials = page.getByRole('heading', {name: 'MY ZUNTO'})
    // The place is measured before the error shows. Compared again afterwards, it proves that the
    // error moves what lies below it by less than 20 pixels.
    const place = await tutorials.boundingBox()
    await expect(page.getByText('Uh oh!')).toBeVisible()
    await expect(page.getByText('$12.50')).toBeVisible()
    await expect(page.getByText('set up')).toHaveCount(0)
    expect(Math.abs((await tutorials.boundingBox())!.y - place!.y)).toBeLessThan(20)
    await page.getByRole('button', {name: 'Try Again'}).click()
    await expect(page.getByRole('button', {name: 'View Tasks'})).toBeVisible()
    await expect(page.getByText('Uh oh!')).toBeHidden()
  })

  test('whoever comes back sees the task that the bell tells of', async ({page, world, signIn}) => {
    await signIn(page, 'Maya')
    await expect(page.getByText('No tasks have been set up.')).toBeVisible()
    const {memberId} = await world.account('Maya')
    const {email: username, password} = await world.account('Claire')
    // The task is made through the service as Claire, so that Maya stays signed in on the open
    // page and has to learn of it on her return.
    const login = await page.request.post('/users/login', {data: {username, password}})
    const created = await page.request.post(`/users/${memberId}/task-templates`, {
      headers: {authorization: `Bearer ${(await login.json()).accessToken}`},
      data: {
        name: 'Wash the car',
        details: '',
        category: 'OTHER',
        payoutAmount: '3.00',
        repeatSchedule: 'ONCE',
        momentRecurOptions: {start: new Date().toISOString().slice(0, 10), rules: []},
      },
    })
    // Without this check a refused task would only show as a missing button further down.
    expect(created.ok()).toBe(true)
    await leaveAndReturn(page)
    await expect(page.getByRole('button', {name: 'View Tasks'})).toBeVisible()
  })

  test('old news stays when none can be had, and a refresh brings new ones', async ({
    page,
    world,
    signIn,
  }) => {
    await signIn(page, 'Noah')
    await expect(page.getByText('$12.50')).toBeVisible()
    await world.nextAnswer({method: 'GET', path: '/task-payouts/active', status: 500})
    await world.raise('purchase', {who: 'Noah', amount: '10.50', shop: 'Book shop'})
    const refresh = page.getByRole('button', {name: 'Refresh'})
    await refresh.focus()
    await page.keyboard.press('Enter')
    // The first request came with the sign-in, the second is the one set to fail. Waiting for it
    // keeps the next line from passing before the failure was even asked for.
    await expect.poll(() => world.requests('/task-payouts/active')).toHaveLength(2)
    await expect(page.getByText('$12.50')).toBeVisible()
    // The balance is renewed although the tasks failed: 60.00 less 10.50 is 49.50. The next
    // purchase of 4.50 brings it to 45.00.
    await expect(page.getByText('$49.50').first()).toBeVisible()
    await world.raise('purchase', {who: 'Noah', amount: '4.50', shop: 'Book shop'})
    await leaveAndReturn(page)
    await expect(page.getByText('$45.00').first()).toBeVisible()

    await page.getByRole('button', {name: 'View Tasks'}).click()
    await expect(page.getByRole('tab', {name: 'Earn'})).toHaveAttribute('aria-selected', 'true')
  })
})
