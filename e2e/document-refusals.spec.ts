/*
 * Takes a new parent through photographing an ID and a selfie with a simulated camera, and checks
 * what is offered when verification fails. On the way the bank's credentials page is opened and
 * abandoned, to see that its late answer disturbs nothing. The two failures differ: after a 500
 * the same pictures can be sent again, after INVALID_DATA the parent chooses between credentials
 * and a new start with an ID.
 */
import type {Page} from '@playwright/test'
import {cameraArgs, holdUp} from './support/camera'
import {button} from './support/find'
import {expect, holdRequests, test} from './support/test'

test.slow()

// The camera's arguments are appended, so launch arguments that are already configured survive.
// The option has worker scope because a browser is launched per worker, not per test.
test.use({
  launchOptions: [
    ({launchOptions}, use) => use({...launchOptions, args: [...(launchOptions.args ?? []), ...cameraArgs]}),
    {scope: 'worker'},
  ],
  permissions: ['camera'],
  recipe: {name: 'new-parent'},
})

/** Until the camera has taken its picture by itself. */
const photograph = async (page: Page, title: string, picture: Parameters<typeof holdUp>[0]) => {
  await expect(page.getByRole('heading', {name: title, exact: true})).toBeVisible()
  await holdUp(picture)
  await button(page, 'Next').click()
  // The dialog must be seen open first. Waiting only for it to be hidden would succeed at once,
  // before the camera had started.
  await expect(page.getByRole('dialog')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
}

test('a parent whose document is refused learns what to do next', async ({page, world, signIn}) => {
  // Prepares a single answer, so it has to be called before the step that sends the pictures. The
  // delay leaves the request pending for a moment and a half.
  const refuse = (status: number, type?: string) =>
    world.nextAnswer({method: 'POST', path: '/idv/verify', status, body: {type}, delay: 1500})

  await signIn(page, 'Claire')
  await button(page, 'Continue').click()

  // The bank's page, when it is late, doesn't open above what came after.
  const cookie = {method: 'POST', path: '/browser-cookie/user-cookie'}
  const letGo = await holdRequests(page, cookie.path)
  await button(page, 'Continue with VQL').click()
  await button(page, 'Continue with your Government ID').click()
  await button(page, 'Next').click()
  await expect(page.getByText(/^Please select the Canadian ID/)).toBeVisible()
  await page.getByRole('link', {name: 'VQL Credentials'}).click()
  await expect(page.getByRole('progressbar').filter({visible: true})).toBeVisible()
  await button(page, 'Passport').click()
  letGo()
  // Two requests are expected, one for each time the credentials page was opened. Counting only
  // answered ones makes sure that both late answers have arrived before the check.
  await expect
    .poll(async () => (await world.requests(cookie.path)).filter(({answeredAt}) => answeredAt).length)
    .toBe(2)
  // An absent iframe passes at once, so a late one first gets 300 ms to show up.
  await page.waitForTimeout(300)
  await expect(page.locator('iframe')).toBeHidden()

  await photograph(page, 'Passport', 'passport')
  await refuse(500)
  await photograph(page, 'Take A Selfie', 'selfie')

  // What was captured is still there for whoever puts the bad news aside.
  const badNews = page.getByRole('dialog', {name: 'Uh oh!'})
  await expect(badNews).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(badNews).toBeHidden()
  // Queued before 'Try Again', which sends the captured pictures a second time without the camera.
  // The equal bodies below prove that nothing was lost when the message was put aside.
  await refuse(400, 'INVALID_DATA')
  await button(page, 'Try Again').click()
  await expect(page.getByText(/trying to verify your identity. Please try again./)).toBeVisible()
  const [first, second] = await world.requests('/idv/verify')
  expect(second.body).toEqual(first.body)

  // There is nothing to go back to.
  await page.goBack()
  // Both ways out are tried in turn, and cancelling the first returns to the same choice.
  await button(page, 'Try Again with VQL Credentials').click()
  await expect(page.frameLocator('iframe').getByLabel(/password/i)).toBeVisible()
  await button(page, 'Cancel').click()
  await button(page, 'Try Again with ID').click()
  await expect(page.getByRole('heading', {name: 'Next Steps'})).toBeVisible()
  await page.goBack()
  await expect(button(page, 'Continue with your Government ID')).toBeVisible()
})
