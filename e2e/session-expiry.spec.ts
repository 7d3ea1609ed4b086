/*
 * Checks when a session ends, what the member is told, and that nothing of theirs stays on screen.
 * Time is simulated: the page's clock is installed before each test, and an absence is played by
 * hiding the page, moving the clock on and showing it again. Sessions end in two ways here, by
 * fifteen minutes away or by a back end that refuses to renew the token. The screens are then
 * compared with the numbers of sign-outs, session requests and family reads that the back end
 * received.
 */
import type {Page} from '@playwright/test'
import {fitSensor} from './support/authenticator'
import {show} from './support/foreground'
import type {SandboxWorld} from './support/SandboxWorld'
import {expect, holdRequests, openSignIn, passFirstLaunch, test} from './support/test'

// The clock has to be replaced before the application loads, or its timers and dates would follow
// real time and the jumps in leaveFor would pass unnoticed.
test.beforeEach(({page}) => page.clock.install())

const leaveFor = async (page: Page, minutes: number) => {
  // The order matters: the time must pass while the page is hidden, so that the return finds it
  // gone. Fifteen minutes are 15 * 60_000 = 900_000 ms, skipped without waiting.
  await show(page, 'hidden')
  await page.clock.fastForward(minutes * 60_000)
  await show(page, 'visible')
}

/** As after a new password on another device. */
const endByBackEnd = async (world: SandboxWorld) => {
  // Expired tokens alone are renewed unseen, as a test below shows. It takes the refused renewal
  // as well to end the session, so both are arranged before the next request.
  await world.raise('tokens-expire')
  await world.nextAnswer({path: '/users/token', status: 403})
}

const home = (page: Page) => page.getByRole('heading', {name: 'MY ZUNTO'})
const notice = (page: Page) => page.getByRole('dialog', {description: /^Your session timed out/})

// The same rules must hold for both sets of screens, so the tests run once with the flag off and
// once with it on.
for (const isNewer of [false, true]) {
  test.describe(isNewer ? 'the newer screens' : 'the older screens', () => {
    test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: isNewer, BIOMETRIC_FEATURE: true}}})

    test('a quarter of an hour away ends the session, once, and says so', async ({page, world, signIn}) => {
      await signIn(page, 'Noah')
      await expect(home(page)).toBeVisible()
      // Fourteen and fifteen minutes enclose the limit: the first absence must change nothing, the
      // second must end the session.
      await leaveFor(page, 14)
      await expect(home(page)).toBeVisible()
      await expect(notice(page)).toBeHidden()
      // One read belongs to the sign-in and one to the return. Polling is needed because the
      // second starts some time after the page is shown.
      await expect.poll(() => world.requests('/users')).toHaveLength(2)
      await leaveFor(page, 15)
      await expect(notice(page)).toContainText(
        'Your session timed out due to inactivity. Please log in again.',
      )
      expect(await world.requests('/users/logout')).toHaveLength(1)
      // Nobody asks for the family of somebody who is signed out.
      expect(await world.requests('/users')).toHaveLength(2)
      await notice(page).getByRole('button', {name: 'Log In'}).click()
      await expect(notice(page)).toBeHidden()
      await expect(page.getByLabel('Email')).toBeVisible()
    })

    test('whoever is signed out reads of no session', async ({page, world, signIn}) => {
      await signIn(page, 'Noah')
      await expect(home(page)).toBeVisible()
      // The credentials outlive the reload, the session doesn't.
      await page.reload()
      await expect(page.getByLabel('Email')).toBeVisible()
      // Listening starts before the absence so that the answer can't be missed. Its arrival shows
      // that the application has reacted to the return; without it the checks that nothing
      // appeared could pass too early.
      const isBack = page.waitForResponse('**/config')
      await leaveFor(page, 30)
      await isBack
      await expect(page.getByLabel('Email')).toBeVisible()
      await expect(notice(page)).toBeHidden()
      // There was no session left to end, so thirty minutes away must not cause a sign-out
      // request.
      expect(await world.requests('/users/logout')).toHaveLength(0)
    })

    test('a phone that fell asleep during a sign-in lets nobody in', async ({page}) => {
      await passFirstLaunch(page)
      await openSignIn(page)
      await page.getByLabel('Email').fill('noah@zunto.example')
      await page.getByLabel('Password', {exact: true}).fill('Zunto2026!')
      // Holding the login keeps the sign-in unfinished during the twenty minutes away, which is
      // past the limit of fifteen.
      const letGo = await holdRequests(page, '/users/login')
      const answered = page.waitForResponse('**/users/login')
      await page.getByRole('button', {name: 'Log In'}).click()
      await leaveFor(page, 20)
      letGo()
      // The late answer must have reached the page before the checks, since it is the one that
      // could still let somebody in.
      await answered
      await notice(page).getByRole('button', {name: 'Log In'}).click()
      await expect(notice(page)).toBeHidden()
      // The password typed before the absence is gone too, so pressing Log In again can't complete
      // the old attempt.
      await expect(page.getByLabel('Password', {exact: true})).toHaveValue('')
    })

    test('a touch carries on, and a cancelled one does not', async ({page, world, signIn}) => {
      const sensor = await fitSensor(page)
      await signIn(page, 'Noah')
      // Leaving before the key is registered would leave the back end nothing to recognise the
      // touch by, so the test waits for this answer.
      const registered = page.waitForResponse('**/users/biometric-key')
      await page.getByRole('button', {name: 'Enable'}).click()
      await registered

      await leaveFor(page, 15)
      await expect.poll(() => world.requests('/users/session')).toHaveLength(1)
      await expect(home(page)).toBeVisible()
      // The touch doesn't prolong the old session: that one is signed out, and the request counted
      // above opens another.
      expect(await world.requests('/users/logout')).toHaveLength(1)

      await sensor.recognise(false)
      await leaveFor(page, 15)
      // The count runs on from the first absence: one sign-out then, two more around the cancelled
      // touch.
      await expect.poll(() => world.requests('/users/logout')).toHaveLength(3)
      await expect(page.getByRole('button', {name: 'Log in using Biometric'})).toBeEnabled()
      await expect(notice(page)).toBeHidden()
      // Still the one from the first absence, so the cancelled touch has asked for no session.
      expect(await world.requests('/users/session')).toHaveLength(1)
    })
  })
}

test.describe('an old token', () => {
  test.use({recipe: {name: 'family', flags: {BIOMETRIC_FEATURE: false}}})

  test('is renewed unseen, and a refusal after that signs nobody out', async ({page, world, signIn}) => {
    await signIn(page, 'Claire')
    await page.getByRole('button', {name: 'Settings'}).click()
    await world.raise('tokens-expire')
    await page.getByRole('button', {name: 'Withdraw Funds'}).click()
    const dialog = page.getByRole('dialog')
    await dialog.getByRole('button', {name: 'Close'}).click()
    // The content behind the dialog has loaded, although the token had expired before the screen
    // was opened. That is the unseen renewal.
    await expect(page.getByText(/^\w+-\w+-\d+$/)).toBeVisible()
    await expect(dialog).toBeHidden()
    await page.getByRole('button', {name: 'Back'}).click()

    await page.getByRole('button', {name: 'Change Password'}).click()
    // A wrong password on purpose, sent with an expired token. After the renewal the remaining
    // refusal concerns the password, and must be reported as such instead of ending the session.
    await page.getByLabel('Current Password').fill('Zunto2025!')
    await world.raise('tokens-expire')
    await page.getByRole('button', {name: 'Next'}).click()
    await expect(page.getByText('Incorrect password.')).toBeVisible()
    await page.getByRole('button', {name: 'Back'}).click()

    // The answer takes four seconds while the check below allows two, so the sign-in screen has to
    // come without waiting for the back end.
    await world.nextAnswer({path: '/users/logout', delay: 4000})
    await page.getByRole('button', {name: 'Log Out'}).click()
    await dialog.getByRole('button', {name: 'Yes'}).click()
    await expect(page.getByLabel('Email')).toBeVisible({timeout: 2000})
  })
})

test('a session that the back end ends leaves nothing of the member open', async ({page, world, signIn}) => {
  await signIn(page, 'Noah')
  await page.getByRole('tab', {name: 'Wallet'}).click()
  await page.getByRole('button', {name: 'See card details', exact: true}).click()
  const question = page.getByRole('dialog', {name: 'Password'})
  await question.getByLabel('Enter your password').fill('wrong')
  await question.getByRole('button', {name: 'Submit'}).click()
  await expect(question.getByText('Please enter the correct password.')).toBeVisible()
  // After a refusal the focus is back in the field, ready for another try.
  await expect(question.getByLabel('Enter your password')).toBeFocused()
  await question.getByLabel('Enter your password').fill('Zunto2026!')
  // The session ends between the two tries, so the correct password meets a back end that no
  // longer knows the member. The question must then close along with the screens behind it.
  await endByBackEnd(world)
  await question.getByRole('button', {name: 'Submit'}).click()
  await expect(page.getByLabel('Email')).toBeVisible()
  await expect(question).toBeHidden()

  await signIn(page, 'Claire')
  await page.getByRole('tab', {name: 'Spend'}).click()
  await page
    .getByRole('button', {name: /^React to/})
    .first()
    .click()
  const reaction = page.getByRole('button', {name: 'React with 😎'})
  await expect(reaction).toBeVisible()
  // The picker for reactions is left open on purpose: the end of the session has to take it away
  // as well.
  await leaveFor(page, 15)
  await expect(notice(page)).toBeVisible()
  await expect(reaction).toBeHidden()

  await signIn(page, 'Claire')
  // The order is the path through the screens, as each press brings up the button that the next
  // one needs.
  for (const name of ['Settings', 'Profile', 'Change picture'])
    await page.getByRole('button', {name, exact: true}).click()
  const choices = page.getByRole('alertdialog', {name: 'Profile picture'})
  await expect(choices).toBeVisible()
  await leaveFor(page, 15)
  await expect(notice(page)).toBeVisible()
  await expect(choices).toBeHidden()
})

test.describe('a parent who is still proving who she is', () => {
  test.use({recipe: {name: 'new-parent'}})

  test('signs in again when the back end has ended the session', async ({page, world, signIn}) => {
    await signIn(page, 'Claire')
    await page.getByRole('button', {name: 'Continue'}).click()
    // Arranged after the sign-in, so that the request caused by the next press is the one that
    // finds the session ended.
    await endByBackEnd(world)
    await page.getByRole('button', {name: 'Continue with VQL'}).click()
    await expect(page.getByLabel('Email')).toBeVisible()
  })
})
