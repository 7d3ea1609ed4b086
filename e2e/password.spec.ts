/*
 * Follows a forgotten password from asking for the mail, through the link in it, to signing in
 * with the new password. Small helpers fill in the forms, and the tests join them with server
 * answers that are prepared before the press that needs them. The full journey runs with the
 * sign-in flag off and on. The other tests deal with a bad link, a lost answer, a flag that
 * changes during typing and a mail request that fails.
 */
import type {Page} from '@playwright/test'
import {leaveAndReturn} from './support/foreground'
import {expect, holdRequests, passFirstLaunch, test} from './support/test'

const button = (page: Page, name: string) => page.getByRole('button', {name})
const field = (page: Page, name: string) => page.getByRole('textbox', {name})

/**
 * Doesn't wait for an outcome, so it serves for a password that is refused as well as for one that
 * is accepted.
 */
const logIn = async (page: Page, password: string) => {
  await field(page, 'Email').fill('claire@zunto.example')
  await field(page, 'Password').fill(password)
  await button(page, 'Log In').click()
}

/**
 * Checks on the way that one filled field is not enough to enable the button. It stops before
 * sending, so that a caller can choose between the button and the Enter key.
 */
const fillInPassword = async (page: Page, password: string) => {
  await field(page, 'Create Password').fill(password)
  await expect(button(page, 'Create New Password')).toBeDisabled()
  await field(page, 'Re-enter your Password').fill(password)
}

const choosePassword = async (page: Page, password: string) => {
  await fillInPassword(page, password)
  await button(page, 'Create New Password').click()
}

for (const isNewer of [false, true]) {
  test.describe(`from the ${isNewer ? 'newer' : 'older'} sign-in`, () => {
    test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: isNewer}}})

    test('a forgotten password gives way to a new one', async ({page, world}) => {
      await passFirstLaunch(page)
      await page.goto('/signin')
      await page.getByText('Forgot Password').click()
      await expect(button(page, 'Send Link')).toBeDisabled()
      await field(page, 'Email').fill('claire@zunto.example')
      // Two quick presses must ask for one mail only, which the count of the outbox confirms
      // below.
      await button(page, 'Send Link').dblclick()
      await expect(page.getByText('We sent you an email with a link to reset your password.')).toBeVisible()
      await button(page, 'Back to Login').click()
      await expect(button(page, 'Log In')).toBeVisible()

      const mails = (await world.outbox()).filter(({to}) => to === 'claire@zunto.example')
      expect(mails).toHaveLength(1)
      // The link in the mail has no leading slash, so one is added to make it a path of this site.
      await page.goto(`/${mails[0].link}`)
      await fillInPassword(page, 'Maple2027!')
      // The link works once: a second request would be refused.
      for (const key of ['Enter', 'Enter']) await field(page, 'Re-enter your Password').press(key)
      await button(page, 'Back to Home').click()

      // The old password is tried first, to show that it has really stopped working.
      await logIn(page, 'Zunto2026!')
      await expect(page.getByText(/Please review your email and password/)).toBeVisible()
      await logIn(page, 'Maple2027!')
      // It is enough that the tab exists in the page, even if it is hidden from the accessibility
      // tree at that moment.
      await expect(page.getByRole('tab', {name: 'Home', includeHidden: true})).toBeAttached()
    })
  })
}

test('a link that is no good is refused, and what was typed stays', async ({page, world}) => {
  // The last part of the path is the token, and it returns as recoveryToken in the request checked
  // below.
  await page.goto('/signin/resetpassword/long-gone')
  await choosePassword(page, 'Maple2027!')
  await expect(page.getByText('Uh Oh!')).toBeVisible()
  await button(page, 'Try Again').click()
  await expect(page.getByText('Uh Oh!')).toBeHidden()
  await expect(field(page, 'Re-enter your Password')).toHaveValue('Maple2027!')
  // An array in toMatchObject must have the same length, so this also proves that the password was
  // sent just once.
  expect(await world.requests('/users/forgot-password/recovery')).toMatchObject([
    {status: 403, body: {recoveryToken: 'long-gone', newPassword: 'Maple2027!'}},
  ])
})

test('when the answer is lost, the new password may hold, and the person is told', async ({page, world}) => {
  await passFirstLaunch(page)
  await page.goto('/signin')
  await page.getByText('Forgot Password').click()
  await field(page, 'Email').fill('claire@zunto.example')
  await button(page, 'Send Link').click()
  await expect(page.getByText('We sent you an email with a link to reset your password.')).toBeVisible()

  // The page can't tell from a missing answer whether the password was changed, hence the hint
  // instead of a plain refusal.
  await world.nextAnswer({method: 'POST', path: '/users/forgot-password/recovery', losesAnswer: true})
  await page.goto(`/${(await world.outbox()).at(-1)?.link}`)
  await choosePassword(page, 'Maple2027!')
  const hint = page.getByText('Your new password may already work')
  await expect(hint).toBeVisible()
  // This only closes the message. The form has to be sent again, and the hint then returns
  // although no second lost answer was prepared.
  await button(page, 'Try Again').click()
  await expect(hint).toBeHidden()
  await button(page, 'Create New Password').click()
  await expect(hint).toBeVisible()
})

test('who is typing a new password keeps the screen when the server brings the newer ones', async ({
  page,
  world,
}) => {
  // The flag starts as false, so that setting it to true later is a real change.
  await world.change({flags: {ONBOARDING_PHASE_1: false}})
  await passFirstLaunch(page)
  await page.goto('/signin/resetpassword/a-token')
  await field(page, 'Create Password').fill('Maple2027!')
  await world.change({flags: {ONBOARDING_PHASE_1: true}})
  // The wait begins before the page is left, or the answer could come before anybody listens for
  // it.
  const isBack = page.waitForResponse('**/config')
  await leaveAndReturn(page)
  await isBack
  await field(page, 'Re-enter your Password').fill('Maple2027!')
  // If the other sign-in had replaced the screen, the first field would have lost its text.
  await expect(field(page, 'Create Password')).toHaveValue('Maple2027!')
  await expect(button(page, 'Create New Password')).toBeEnabled()
  await page.getByRole('button', {name: 'Back', exact: true}).click()
  await expect(button(page, 'Log In')).toBeVisible()
})

test('a mail that could not be asked for can be asked for again, or left', async ({page, world}) => {
  const ask = {method: 'POST', path: '/users/forgot-password/email'}
  const back = page.getByRole('button', {name: 'Back', exact: true})
  await passFirstLaunch(page)
  await page.goto('/signin')
  await page.getByText('Forgot Password').click()
  await field(page, 'Email').fill('claire@zunto.example')
  await world.nextAnswer({...ask, status: 422})
  // Holding the request keeps the page waiting until letGo is called, which leaves time to try
  // both ways back.
  const letGo = await holdRequests(page, ask.path)
  await button(page, 'Send Link').click()
  await expect(back).toBeHidden()
  // Going back during the request must do nothing: after the release the form is still there with
  // its address.
  await page.goBack()
  letGo()
  await expect(field(page, 'Email')).toHaveValue('claire@zunto.example')

  await expect(back).toBeVisible()
  await button(page, 'Send Link').click()
  await expect(page.getByText('We sent you an email with a link to reset your password.')).toBeVisible()
  await expect(back).toBeHidden()
  // While the page still slides in, a way back does nothing.
  await button(page, 'Back to Login').click({trial: true})
  // The trial run above makes Playwright's checks, a settled position among them, without
  // pressing. Going back is tried only after that.
  await page.goBack()
  await expect(button(page, 'Log In')).toBeVisible()
})
