/*
 * Changes a child's password from the settings, and locks the child out after too many wrong
 * guesses. Before each test the child signs in and opens the form. The first test passes through
 * two steps, proving the old password and choosing a new one, and meets refusals and failures in
 * both. Signing in with the new password at the end proves that the change was real.
 */
import type {Page} from '@playwright/test'
import {expect, test} from './support/test'

const button = (page: Page, name: string) => page.getByRole('button', {name})
const current = (page: Page) => page.getByLabel('Current Password')

test.use({recipe: {name: 'family-with-two-kids', flags: {BIOMETRIC_FEATURE: false}}})
test.beforeEach(async ({page, signIn}) => {
  await signIn(page, 'Noah')
  await button(page, 'Settings').click()
  await button(page, 'Change Password').click()
})

test('a password is said to be changed when it is, and not before', async ({page, world}) => {
  await expect(button(page, 'Next')).toBeDisabled()
  await current(page).fill('Wrong2026!')
  await button(page, 'Next').click()
  await expect(page.getByText('Incorrect password.')).toBeVisible()
  // The wrong password is still in the field. A successful status with an empty body must not
  // count as a confirmation, so the old message has to stay.
  await world.nextAnswer({method: 'POST', path: '/users/validate-password', status: 200, body: {}})
  await current(page).press('Enter')
  // The message is already there from before, so the second request is awaited first; otherwise
  // the next check would prove nothing.
  await expect.poll(() => world.requests('/users/validate-password')).toHaveLength(2)
  await expect(page.getByText('Incorrect password.')).toBeVisible()
  await current(page).fill('Zunto2026!')
  // A failing back end must not be told as a wrong password. Pressing Enter again with the same
  // entry then succeeds.
  await world.nextAnswer({method: 'POST', path: '/users/validate-password', status: 500})
  await current(page).press('Enter')
  await expect(page.getByText('Looks like something went wrong. Please try again.')).toBeVisible()
  await current(page).press('Enter')

  await expect(button(page, 'Close')).toBeVisible()
  // Its title is the same as before, so that only its first words tell whoever doesn't see it that the page has turned.
  await expect(page.getByRole('heading', {name: 'Password Reset'})).toHaveAccessibleDescription(
    'Create Password',
  )
  const create = button(page, 'Create New Password')
  await page.getByLabel('Create Password').fill('Better2027!')
  await page.getByLabel('Re-enter your Password').fill('Other2027!')
  await expect(create).toBeDisabled()
  await page.getByLabel('Re-enter your Password').fill('Better2027!')

  const change = '/users/change-password'
  await world.nextAnswer({method: 'POST', path: change, status: 422})
  await create.click()
  await expect(page.getByText('We were unable to change your password.')).toBeVisible()
  await button(page, 'Try Again').click()
  await expect(button(page, 'Back')).toBeVisible()
  await expect(button(page, 'Close')).toBeHidden()
  // The success text may already exist outside the visible area, so its place in the viewport is
  // what counts.
  await expect(page.getByText("You've reset your password.")).not.toBeInViewport()
  await world.nextAnswer({method: 'POST', path: change, delay: 500})
  await create.dblclick()
  await expect(page.getByText("You've reset your password.")).toBeInViewport()
  // The first body belongs to the refused attempt, the second to the double press, which must send
  // one request.
  expect((await world.requests(change)).map(({body}) => body)).toEqual([
    expect.anything(),
    {oldPassword: 'Zunto2026!', newPassword: 'Better2027!'},
  ])

  await button(page, 'Back to Home').click()
  await button(page, 'Log Out').click()
  await button(page, 'Yes').click()
  await page.getByLabel('Email').fill('noah@zunto.example')
  await page.getByLabel('Password', {exact: true}).fill('Better2027!')
  await button(page, 'Log In').click()
  await expect(button(page, 'Settings')).toBeVisible()
})

test('too many wrong ones end the session', async ({page}) => {
  const lock = page.getByText('You’ve entered your password incorrectly too many times.')
  await current(page).fill('Wrong2026!')
  // Stops as soon as the lock appears, with six presses at most, so the exact number allowed isn't
  // fixed here.
  for (let tries = 0; tries < 6 && !(await lock.isVisible()); tries++) {
    await button(page, 'Next').click()
    // Both texts can be on the page together, and a locator that matches two elements would be an
    // error without first().
    await expect(page.getByText('Incorrect password.').or(lock).first()).toBeVisible()
    // The message from an earlier round satisfies the line above at once, so this gives the new
    // answer time to arrive.
    await page.waitForTimeout(500)
  }
  await button(page, 'Back to Login').click()
  await expect(button(page, 'Log In')).toBeVisible()
})
