/*
 * Follows sign-in by touch through its life on a device: offered, enabled, used, postponed, lost,
 * and refused by the back end. A fitted sensor plays the device's part, and the world plays the
 * back end and records what was asked of it. Most checks rest on the number of login requests,
 * because that number tells a prompt that opened by itself from one that was pressed for. The
 * helpers enable the touch and end the session, in that order where a test needs both.
 */
import type {Page} from '@playwright/test'
import {fitSensor} from './support/authenticator'
import type {SandboxWorld} from './support/SandboxWorld'
import {expect, test} from './support/test'

test.use({recipe: {name: 'family', flags: {BIOMETRIC_FEATURE: true, ONBOARDING_PHASE_1: false}}})

const offer = (page: Page) => page.getByRole('dialog', {name: 'Would you like to enable Biometric?'})
const touchButton = (page: Page) => page.getByRole('button', {name: 'Log in using Biometric'})
const home = (page: Page) => page.getByRole('heading', {name: 'MY ZUNTO'})
/**
 * Requests are counted whether or not they succeeded.
 */
const touches = async (world: SandboxWorld) => (await world.requests('/users/biometric-login')).length

/**
 * Pages on until the last button appears, so the number of pages needn't be known. A round that
 * doesn't see it within a second presses "Next" again.
 */
const readIntroduction = async (page: Page) => {
  const end = page.getByRole('button', {name: 'Got it'})
  await expect(async () => {
    await page.getByRole('button', {name: 'Next'}).click()
    await expect(end).toBeVisible({timeout: 1000})
  }).toPass()
  await end.click()
}

/**
 * Listening starts before the press, or a quick answer would be missed. A response of any status
 * ends the wait, which lets the test with the refused key use this helper too.
 */
const enable = async (page: Page) => {
  await expect(offer(page)).toContainText('Would you like to enable Biometric?')
  const registered = page.waitForResponse('**/users/biometric-key')
  await offer(page).getByRole('button', {name: 'Enable'}).click()
  await expect(offer(page)).toBeHidden()
  await registered
}

/** The back end no longer knows the session, which the application learns when it asks for anything. */
const endSession = async (page: Page, world: SandboxWorld) => {
  // The refusal must be queued before the tokens expire, so that the renewal set off by the
  // refresh meets it.
  await world.nextAnswer({method: 'GET', path: '/users/token', status: 403})
  await world.raise('tokens-expire')
  await page.getByRole('button', {name: 'Refresh'}).press('Enter')
  await expect(page.getByLabel('Email')).toBeVisible()
}

test('a parent is offered to sign in with a touch, and does so from then on', async ({
  page,
  world,
  signIn,
}) => {
  const sensor = await fitSensor(page)
  await signIn(page, 'Claire', {isFirstVisit: true})
  await expect(page.getByRole('heading', {name: 'Welcome to Zunto!'})).toBeVisible()
  // While the introduction is up, the offer has to wait.
  await expect(offer(page)).toBeHidden()
  await readIntroduction(page)
  await enable(page)

  await endSession(page, world)
  await expect(touchButton(page)).toBeVisible()
  // Losing the session leads to the login form without a prompt of its own; the touch has to be
  // pressed for.
  expect(await touches(world)).toBe(0)
  await touchButton(page).click()
  await expect(home(page)).toBeVisible()
  await expect(offer(page)).toBeHidden()

  await page.reload()
  await expect(home(page)).toBeVisible()
  // One request came from the press, the second from the reload, which signs in without any press.
  expect(await touches(world)).toBe(2)

  // Whoever follows a link isn't called away from where it leads.
  await page.goto('/signin/resetpassword/s3cret')
  await expect(page.getByRole('heading', {name: 'Reset Password'})).toBeVisible()
  await page.getByRole('button', {name: 'Back'}).click()
  await expect(touchButton(page)).toBeVisible()
  // Still two: coming back from the link shows the button but opens no prompt.
  expect(await touches(world)).toBe(2)

  // The reload prompts by itself, and the sensor must turn that prompt down. Its answer is awaited
  // before the sensor is switched back, so that the failure really happens.
  await sensor.recognise(false)
  await page.reload()
  await expect(touchButton(page)).toBeVisible()
  await sensor.hasAnswered()
  await sensor.recognise(true)
  // On a slow machine the prompt that opened by itself is still there, and succeeds now.
  const pressed = touchButton(page).click({timeout: 3000})
  // If the home screen comes first, the button is gone and the click times out after three
  // seconds. Promise.any forgives that as long as the heading appears, and rejects only when both
  // fail.
  await Promise.any([pressed, home(page).waitFor()])
  await expect(home(page)).toBeVisible()
})

test('a child who would rather do it later is not asked again', async ({page, world, signIn}) => {
  await fitSensor(page)
  await signIn(page, 'Noah')
  await offer(page).getByRole('button', {name: 'Later'}).click()
  await expect(offer(page)).toBeHidden()
  await endSession(page, world)
  await expect(touchButton(page)).toBeHidden()
  await signIn(page, 'Noah')
  await expect(home(page)).toBeVisible()
  await expect(offer(page)).toBeHidden()
  // Postponing must leave no key behind at the back end.
  expect(await world.requests('/users/biometric-key')).toHaveLength(0)
})

test('without its key the device asks for the password again', async ({page, signIn}) => {
  await fitSensor(page)
  await signIn(page, 'Noah')
  await enable(page)
  await page.evaluate(
    () =>
      new Promise((resolve) => {
        // Removes the key's record from the browser's database behind the application's back. The
        // promise resolves when the transaction completes, so the reload can't overtake the
        // deletion.
        indexedDB.open('zunto').onsuccess = ({target}) => {
          const database = (target as IDBOpenDBRequest).result
          const change = database.transaction('records', 'readwrite')
          change.objectStore('records').delete('biometric-keys')
          change.oncomplete = resolve
        }
      }),
  )
  await page.reload()
  const explanation = page.getByRole('dialog', {name: 'Biometric login disabled'})
  await expect(explanation).toContainText('Biometric login disabled')
  await explanation.getByRole('button', {name: 'Continue'}).click()
  await expect(page.getByRole('button', {name: 'Log In'})).toBeVisible()
  // The second reload shows that the explanation is given once and not at each start.
  await page.reload()
  await expect(page.getByRole('button', {name: 'Log In'})).toBeVisible()
  await expect(explanation).toBeHidden()
})

test('whoever signs in next on the device does not inherit the touch', async ({page, world, signIn}) => {
  await fitSensor(page)
  await signIn(page, 'Noah')
  await enable(page)
  await endSession(page, world)
  await expect(touchButton(page)).toBeVisible()
  // Maya uses the form that is already open on Noah's device, where his touch is still on offer.
  await page.getByLabel('Email').fill((await world.account('Maya')).email)
  await page.getByLabel('Password', {exact: true}).fill((await world.account('Maya')).password)
  await page.getByRole('button', {name: 'Log In'}).click()
  await expect(offer(page)).toBeVisible()
  await page.reload()
  await expect(page.getByRole('button', {name: 'Log In'})).toBeVisible()
  // She was asked afresh and didn't accept, so the reload ends at the password form and Noah's key
  // was not used.
  expect(await touches(world)).toBe(0)
})

test('a key that the back end refuses leaves the device as it was', async ({page, world, signIn}) => {
  await fitSensor(page)
  await world.nextAnswer({method: 'POST', path: '/users/biometric-key', status: 422})
  await signIn(page, 'Noah')
  await enable(page)
  await endSession(page, world)
  await expect(page.getByRole('button', {name: 'Log In'})).toBeVisible()
})

test.describe('the newer screens, from the first start on', () => {
  // Replaces the recipe above for this group; the difference is the onboarding flag.
  test.use({recipe: {name: 'family', flags: {BIOMETRIC_FEATURE: true, ONBOARDING_PHASE_1: true}}})

  test('whoever came by "Log In" signs in with a touch at the next start', async ({page, world}) => {
    await fitSensor(page)
    await page.goto('/')
    await page.getByRole('link', {name: /press to login/i}).press('Enter')
    await page.getByLabel('Email').fill((await world.account('Noah')).email)
    await page.getByLabel('Password', {exact: true}).fill((await world.account('Noah')).password)
    await page.getByRole('button', {name: 'Log In'}).click()
    await enable(page)

    await page.reload()
    await page.getByRole('link', {name: /press to login/i}).press('Enter')
    await expect(home(page)).toBeVisible()
    // The password served the first sign-in. After the reload the link alone leads home, with one
    // touch request and no press on the touch button.
    expect(await touches(world)).toBe(1)
  })
})
