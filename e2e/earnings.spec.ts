/*
 * Checks the Earn tab for a child, who ticks tasks, and for a parent, who watches this week and
 * turns back to earlier ones. Recipes fix the current moment, since the weeks run from Saturday to
 * Saturday and most expectations depend on where 'now' falls. The later groups move that moment to
 * pay day, across clock changes, into a new year and onto a device in another time zone. Request
 * counts show that double presses and page turns send no more than they should.
 */
import type {Page} from '@playwright/test'
import {heading} from './support/find'
import {leaveAndReturn} from './support/foreground'
import type {Recipe} from './support/SandboxWorld'
import {expect, test} from './support/test'

const tab = (page: Page) => page.getByRole('tab', {name: 'Earn'})
const previous = (page: Page) => page.getByRole('button', {name: 'Previous week'})
const next = (page: Page) => page.getByRole('button', {name: 'Next week'})
const refresh = (page: Page) => page.getByRole('button', {name: 'Refresh'}).press('Enter')
const THIS_WEEK = "THIS WEEK'S EARNINGS"

const openEarn = async (page: Page) => {
  await tab(page).click()
  await expect(heading(page, THIS_WEEK)).toBeVisible()
}

/** How far from the left edge a text has stood, frame by frame. */
const followAcross = async (page: Page, text: string) => {
  const places = await page.evaluateHandle((text) => {
    const places: number[] = []
    const look = () => {
      for (const element of document.querySelectorAll('[dir=auto]')) {
        const {left, width} = element.getBoundingClientRect()
        // Each distinct left edge is kept once, and elements without width are skipped. A text
        // that stands still yields one entry, a sliding one several.
        if (element.textContent === text && width > 0 && !places.includes(left)) places.push(left)
      }
      requestAnimationFrame(look)
    }
    look()
    return places
  }, text)
  return () => places.jsonValue()
}

/**
 * Noah's possible week is 10.00 allowance + 5.00 + 4.50 = 19.50; the two days of 'Feed Biscuit'
 * share one payout. He was created on Friday, February 20, which makes February 14 - 21 the
 * earliest week that can be shown.
 */
const kids = (now: string): Recipe => ({
  now,
  hasHistory: false,
  parent: {balance: '100.00'},
  children: [
    {
      firstName: 'Noah',
      balance: '0.00',
      allowance: '10.00',
      createdAt: '2026-02-20T15:00:00.000Z',
      tasks: [
        {name: 'Wash the car', payoutAmount: '5.00'},
        {name: 'Feed Biscuit', payoutAmount: '4.50', days: [0, 6], doneOn: [0]},
      ],
    },
    {firstName: 'Maya', tasks: [{name: 'Make your bed', payoutAmount: '2.00'}]},
  ],
})

test.describe('in an ordinary week', () => {
  // A Wednesday.
  test.use({recipe: kids('2026-03-04T15:00:00.000Z')})

  test('a child ticks a task off and on, and the parent sees it', async ({
    page,
    world,
    signIn,
    openPhone,
  }) => {
    test.slow()
    await signIn(page, 'Noah')
    await openEarn(page)
    await expect(page.getByText('$19.50')).toBeVisible()
    await expect(page.getByText('Feed Biscuit\n2 of 2')).toBeVisible()
    const box = page.getByRole('checkbox', {name: 'Wash the car is done'})
    const ticks = () => world.requests(undefined, 'PUT')

    // The refused tick must pass through three states: locked while it is sent, announced as
    // failed, then usable again and unticked.
    await world.nextAnswer({method: 'PUT', path: '/task-instances/:id', status: 422})
    await box.click()
    await expect(box).toBeDisabled()
    await expect(page.getByText('Failed: Wash the car')).toBeAttached()
    await expect(box).toBeEnabled()
    await expect(box).not.toBeChecked()

    // The delay keeps the first press under way when the second of the double click arrives. Two
    // PUTs in all, the refused one and this one, mean that the second press sent nothing.
    await world.nextAnswer({method: 'PUT', path: '/task-instances/:id', delay: 500})
    await box.dblclick()
    await expect(box).toBeChecked()
    expect(await ticks()).toHaveLength(2)

    const other = await openPhone()
    await signIn(other, 'Claire')
    await openEarn(other)
    await expect(heading(other, 'DONE')).toBeVisible()
    // The parent sees the same tasks without any means of ticking them.
    await expect(other.getByRole('checkbox')).toHaveCount(0)
    await expect(other.getByText('$5.00', {exact: true})).toBeVisible()

    await box.click()
    await expect(box).not.toBeChecked()
    // Nothing is pushed to the parent's phone: the old amount stays until the tab is pressed,
    // which loads the earnings again.
    await expect(other.getByText('$5.00', {exact: true})).toBeVisible()
    await tab(other).click()
    await expect(other.getByText('$5.00', {exact: true})).toBeHidden()

    await box.click()
    await expect(box).toBeChecked()
    // Coming back to the foreground is the second way in which the parent's page catches up.
    await leaveAndReturn(other)
    await expect(other.getByText('$5.00', {exact: true})).toBeVisible()

    await other.getByText('Wash the car').click()
    await other.getByRole('button', {name: 'Delete Task'}).click()
    await other.getByRole('button', {name: 'Yes'}).click()
    await expect(other.getByText('Your one-off task has been deleted.')).toBeVisible()
    // The child's page doesn't know yet that the task is gone. Ticking it has to end with the task
    // disappearing, not with a tick on something deleted.
    await box.click()
    await expect(page.getByText('Wash the car', {exact: true})).toBeHidden()
  })

  test.describe('with several tasks', () => {
    const tasks = ['Wash the car', 'Feed Biscuit', 'Make your bed'].map((name) => ({name}))
    test.use({recipe: {...kids('2026-03-04T15:00:00.000Z'), children: [{firstName: 'Noah', tasks}]}})

    test('whoever ticks two in a row ticks the two that were pressed', async ({page, signIn}) => {
      await signIn(page, 'Noah')
      await openEarn(page)
      const boxOf = (name: string) => page.getByRole('checkbox', {name: `${name} is done`})
      const [first, second] = [boxOf('Wash the car'), boxOf('Feed Biscuit')]
      await expect(first).toBeEnabled()
      await second.scrollIntoViewIfNeeded()
      // Both places are measured before the first press, as a finger would aim. If ticking moved
      // the list at once, the second press would land on another task.
      const places = await Promise.all([first, second].map((box) => box.boundingBox()))
      for (const place of places) {
        await page.mouse.click(place!.x + 10, place!.y + 10)
        // Long enough for a hasty rearrangement to show, as the second press would then miss 'Feed
        // Biscuit'.
        await page.waitForTimeout(700)
      }
      await expect(first).toBeChecked()
      await expect(second).toBeChecked()
      await expect(heading(page, 'DONE')).toBeVisible()
      await expect(boxOf('Make your bed')).not.toBeChecked()
    })
  })

  test('a parent turns to past weeks, as far back as the child came', async ({page, world, signIn}) => {
    const {memberId} = await world.account('Noah')
    await signIn(page, 'Claire')
    // However long it takes, and also after a failure, an allowance on its way is not a missing one.
    const path = `/users/${memberId}/allowance`
    // Two failures first, then an answer that takes 3500 ms. The check after 3000 ms thus falls
    // while the allowance is still unknown, when the page must not claim that there is none.
    await world.nextAnswer({method: 'GET', path, status: 500, times: 2})
    await openEarn(page)
    await expect.poll(async () => (await world.requests(path)).length).toBe(2)
    await world.nextAnswer({method: 'GET', path, delay: 3500})
    await page.waitForTimeout(3000)
    await expect(page.getByText('No Allowance has been set.')).toBeHidden()
    // The grey cards of other weeks hold its title, too.
    const allowance = page.getByText('$10.00 on Sat, March 7')
    await expect(allowance).toBeVisible()
    await expect(next(page)).toBeDisabled()
    const results = `/users/${memberId}/payout-child-results`
    await world.nextAnswer({method: 'GET', path: results, status: 500, times: 2})
    // The second press of the double click must not turn a further week. The heading is checked
    // again after 600 ms, in case that turn came late.
    await previous(page).dblclick()
    await expect(heading(page, 'FEBRUARY 21 - 28')).toBeVisible()
    await expect(page.getByText('Total Earnings')).toBeInViewport()
    await page.waitForTimeout(600)
    await expect(heading(page, 'FEBRUARY 21 - 28')).toBeVisible()
    // A grey card, until it is known that there was nothing.
    await expect(heading(page, 'DONE')).toBeVisible()
    await expect(heading(page, 'DONE')).toBeHidden()
    await previous(page).click()
    await expect(heading(page, 'FEBRUARY 14 - 21')).toBeVisible()
    // Noah came during this week, so there is nothing earlier to turn to.
    await expect(previous(page)).toBeDisabled()

    await next(page).click()
    await expect(heading(page, 'FEBRUARY 21 - 28')).toBeVisible()
    await next(page).click()
    await expect(heading(page, THIS_WEEK)).toBeVisible()
    // Cards of neighbouring weeks may exist outside the visible part, so being in the viewport is
    // asked for rather than being visible.
    await expect(allowance).toBeInViewport()
    await previous(page).click()
    await expect(heading(page, 'FEBRUARY 21 - 28')).toBeVisible()
    // Pressing the tab that is already open leads from a past week back to the current one.
    await tab(page).click()
    await expect(allowance).toBeInViewport()

    // From another tab it's simply there: no past week slides away.
    await previous(page).click()
    await expect(allowance).toBeHidden()
    await page.getByRole('tab', {name: 'Home'}).click()
    await expect(page.getByText('Total Earnings')).toBeHidden()
    // Recording starts while Home is shown, so that it covers the very first frame of the Earn
    // tab.
    const places = await followAcross(page, 'Weekly Allowance')
    await tab(page).click()
    await expect(allowance).toBeInViewport()
    // Gives a slide time to leave further positions behind. One single place means that the card
    // never moved.
    await page.waitForTimeout(500)
    expect(await places()).toHaveLength(1)
  })
})

test.describe('on pay day', () => {
  // Friday evening in Toronto.
  test.use({recipe: kids('2026-03-07T01:00:00.000Z')})

  test('every child’s week waits until it is settled, and goes on with the next refresh', async ({
    page,
    world,
    signIn,
  }) => {
    const waiting = heading(page, "We're Working on It")
    await signIn(page, 'Claire')
    await openEarn(page)
    await expect(page.getByText('Wash the car')).toBeVisible()

    // This is 00:30 on Saturday in Toronto: the week is over but not yet paid out, hence the
    // waiting message.
    await world.clock.set('2026-03-07T05:30:00.000Z')
    await signIn(page, 'Claire')
    await openEarn(page)
    await expect(waiting).toBeVisible()

    await world.raise('pay-day')
    await refresh(page)
    await expect(waiting).toBeHidden()
    await expect(heading(page, THIS_WEEK)).toBeVisible()
    await expect(page.getByText('on Sat, March 14')).toBeVisible()
    // The parent's 100.00 less Noah's allowance of 10.00. 'Feed Biscuit' was done on one of its
    // two days and 'Wash the car' not at all, so neither is paid.
    await expect(page.getByText('$90.00').filter({visible: true})).toBeVisible()

    await previous(page).click()
    await expect(heading(page, 'FEBRUARY 28 - MARCH 7')).toBeVisible()
    await expect(page.getByText('$10.00', {exact: true}).last()).toBeVisible()
    await expect(heading(page, 'INCOMPLETE')).toBeVisible()
    await expect(page.getByText('Wash the car')).toBeVisible()
  })
})

// Each case names its past weeks from the latest backwards. The clocks change on March 8 and
// November 1, 2026, so the first week of the first two cases lasts an hour less or more than seven
// days. In Auckland it is already March 18, yet the weeks equal those of the first case, because
// the family's zone stays Toronto.
for (const {when, now, weeks, timezoneId = 'America/Toronto'} of [
  {
    when: 'after the clocks have changed',
    now: '2026-03-17T15:00:00.000Z',
    weeks: ['MARCH 7 - 14', 'FEBRUARY 28 - MARCH 7'],
  },
  {
    when: 'after they have changed back',
    now: '2026-11-10T15:00:00.000Z',
    weeks: ['OCTOBER 31 - NOVEMBER 7', 'OCTOBER 24 - 31'],
  },
  {
    when: 'in a new year',
    now: '2027-01-06T15:00:00.000Z',
    weeks: ['DECEMBER 26 - JANUARY 2', 'DECEMBER 19 - 26'],
  },
  {
    when: 'on a device that is a day ahead',
    now: '2026-03-17T15:00:00.000Z',
    weeks: ['MARCH 7 - 14', 'FEBRUARY 28 - MARCH 7'],
    timezoneId: 'Pacific/Auckland',
  },
]) {
  test.describe(when, () => {
    test.use({timezoneId, recipe: {name: 'family', now, timeZone: 'America/Toronto'}})

    test('each past week has its own earnings', async ({page, world, signIn}) => {
      const {memberId} = await world.account('Noah')
      await signIn(page, 'Claire')
      await openEarn(page)
      for (const week of weeks) {
        await previous(page).click()
        await expect(heading(page, week)).toBeVisible()
        await expect(heading(page, 'DONE')).toBeVisible()
        // The task of each week's first day was due in the week that the heading names.
        const first = week.split(' - ')[0]
        await expect(page.getByText(`Due ${first}`).first()).toBeVisible()
      }
      // One request for each week turned to: none is loaded twice, and none is skipped.
      expect(await world.requests(`/users/${memberId}/payout-child-results`)).toHaveLength(weeks.length)
    })
  })
}
