/*
 * Drives the notification list and live updates through a real browser against a simulated back
 * end whose state the tests change as they go. The `world` fixture raises events and queues
 * failing answers, and the page is then expected to catch up. The recipe given to `test.use`
 * decides which family exists before a test starts, so names and sums in the assertions depend on
 * it. The first tests have to refresh by hand to see news, while those under the pushes recipe
 * expect changes to arrive without any action on the receiving page.
 */
import type {Page} from '@playwright/test'
import type {SandboxWorld} from './support/SandboxWorld'
import {expect, test} from './support/test'

test.use({recipe: {hasHistory: false, parent: {}, children: [{firstName: 'Noah'}]}})

/**
 * Both bounds are included, so 1 to 25 raises 25 messages. Each is awaited before the next, which
 * keeps the numbers in order of age: the highest is the newest.
 */
const notify = async (world: SandboxWorld, from: number, to: number) => {
  for (let number = from; number <= to; number += 1) {
    await world.raise('notification', {who: 'Claire', message: `Message ${number}.`, type: 'TASK'})
  }
}

const open = async (page: Page) => {
  await page.getByRole('button', {name: /notification/i}).click()
  await expect(page.getByRole('heading', {name: 'Notifications'})).toBeVisible()
}

/**
 * Scrolls far up to reach the top, waits for that to settle, then scrolls up once more, and only
 * then looks for the Refresh button. The mouse is moved first because wheel events go to whatever
 * lies under the pointer.
 */
const refresh = async (page: Page) => {
  await page.mouse.move(180, 400)
  await page.mouse.wheel(0, -5000)
  await page.waitForTimeout(200)
  await page.mouse.wheel(0, -100)
  await page.getByRole('button', {name: 'Refresh'}).click()
}

test('notifications come page by page, each once, also when new ones arrive meanwhile', async ({
  page,
  world,
  signIn,
}) => {
  await notify(world, 1, 25)
  await signIn(page, 'Claire')
  // Queued before the list is opened, so that its first load meets the failures.
  await world.nextAnswer({method: 'GET', path: '/notifications', status: 500, times: 5})
  await open(page)
  await page.getByRole('button', {name: 'Try Again'}).click()
  await expect(page.getByText('Message 25.')).toBeVisible()
  // The pattern is anchored at both ends, so it takes only elements whose whole text is one
  // message, such as "Message 7.".
  const shown = async () => (await page.getByText(/^Message \d+\.$/).allTextContents()).filter((text) => text)
  // Texts are gathered over many reads, so a message still counts if a later read no longer finds
  // it in the page.
  const seen = new Set(await shown())

  await world.nextAnswer({method: 'GET', path: '/notifications', status: 500})
  await page.mouse.move(180, 400)
  await page.mouse.wheel(0, 5000)
  await page.getByRole('button', {name: 'Try Again'}).click()
  await expect(page.getByRole('button', {name: 'Try Again'})).toBeHidden()

  // Three messages arrive between two pages of the list. If pages were counted from the newest
  // entry, the next one would repeat three already shown.
  await notify(world, 26, 28)
  await expect(async () => {
    const texts = await shown()
    // A repeated message makes the set smaller than the array, so this fails on duplicates within
    // one read.
    expect(new Set(texts).size).toBe(texts.length)
    texts.forEach((text) => seen.add(text))
    await page.mouse.wheel(0, 300)
    // Exactly 25: a late message among 26 to 28 would push the set past that number, and it never
    // shrinks, so no later attempt could pass.
    expect(seen.size).toBe(25)
  }).toPass({intervals: [100]})

  await refresh(page)
  await expect(page.getByText('Message 28.')).toBeVisible()
  await expect(page.getByText('Message 26.')).toBeVisible()
  await expect(page.getByText('Message 25.')).toHaveCount(1)
})

test('whoever had none sees the first one after a refresh, and the bell is empty', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(page, 'Claire')
  await open(page)
  await expect(page.getByText('Your notifications will appear here.')).toBeVisible()
  await notify(world, 1, 1)
  await refresh(page)
  await expect(page.getByText('Message 1.')).toBeVisible()
  await notify(world, 2, 2)
  await refresh(page)
  await expect(page.getByText('Message 2.')).toBeVisible()
  // One opening and two refreshes have shown the list three times, which gives the three requests
  // expected.
  expect(await world.requests('/notifications/mark-as-read')).toHaveLength(3)
})

test.describe('where pushes arrive', () => {
  test.use({recipe: {name: 'family-with-two-kids', hasPushes: true}})

  test('two people see what the other one does, without a touch', async ({
    page,
    signIn,
    openPhone,
    world,
  }) => {
    const childs = await openPhone()
    await signIn(childs, 'Noah')
    await signIn(page, 'Claire')
    await page.getByRole('group', {name: 'Noah'}).getByRole('button', {name: 'Send money'}).click()
    await page.getByRole('radio', {name: '$10', exact: true}).click()
    await page.getByRole('button', {name: 'Next'}).click()
    await page.getByRole('button', {name: 'Confirm'}).click()
    // The $10 sent brings Noah to $70.00, and the purchase of 45.00 further down leaves the $25.00
    // that the parent's page must show.
    await expect(childs.getByText('$70.00')).toBeVisible()
    await expect(childs.getByRole('button', {name: 'Notification'})).toHaveText('1')

    await page.getByRole('button', {name: 'Back to Home'}).click()
    await world.raise('purchase', {who: 'Noah', amount: '45.00', shop: 'Book shop'})
    await expect(page.getByRole('group', {name: 'Noah'})).toContainText('$25.00')
  })

  test.describe('with a child who has never signed in', () => {
    // An inner recipe replaces the outer one as a whole instead of merging with it, so `hasPushes`
    // has to be repeated.
    test.use({
      recipe: {
        hasPushes: true,
        hasHistory: false,
        children: [{firstName: 'Leo', hasCard: false, lastLogin: ''}],
      },
    })

    test('the first sign-in opens to the parent what it makes possible', async ({
      page,
      signIn,
      openPhone,
    }) => {
      await signIn(page, 'Claire')
      const leo = page.getByRole('group', {name: 'Leo'})
      await expect(leo).toContainText('Looks like your child hasn’t signed in yet.')
      await expect(leo.getByRole('button', {name: 'Send money'})).toBeDisabled()
      // Leo signs in on a second page, and the parent's page is never reloaded. Its button can
      // only become enabled through news that reaches it.
      await signIn(await openPhone(), 'Leo')
      await expect(leo.getByRole('button', {name: 'Send money'})).toBeEnabled()
      await expect(leo).not.toContainText('Looks like')
    })
  })
})
