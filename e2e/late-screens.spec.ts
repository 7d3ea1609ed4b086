/*
 * Lets the first download of the AppStack script fail and holds the second until the login is
 * answered, after which Home must still appear.
 */
import {expect, test} from './support/test'

test('whoever signs in before the members’ screens have come waits for them', async ({page, signIn}) => {
  // Listened for before signing in, as earlier responses aren't seen.
  const answer = page.waitForResponse(/\/users\/login/)
  let requests = 0
  await page.route(/\/AppStack-.*\.js/, async (route) => {
    // Whether the file is gone can't be asked either.
    if (route.request().method() === 'HEAD') return route.abort()
    requests += 1
    if (requests === 1) return route.abort()
    await answer
    await route.continue()
  })
  await signIn(page, 'Claire')
  await expect(page.getByRole('tab', {name: 'Home'})).toBeVisible()
  expect(requests).toBe(2)
})
