import type {Page} from '@playwright/test'
import {leaveAndReturn} from './support/foreground'
import {expect, holdRequests, passFirstLaunch, test} from './support/test'

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', {name})
const getStarted = (page: Page) => page.getByRole('button', {name: 'Get Started'})

const signInScreen = (page: Page) => page.getByRole('button', {name: 'Log In'})

test.describe('the older welcome', () => {
  test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: false}}})

  test('introduces Zunto once, then leads to sign-in at once', async ({page}) => {
    await page.goto('/')
    await expect(page.getByRole('img', {name: /real life money management/})).toBeVisible()
    await expect(heading(page, /kids get smarter with money/i)).toBeVisible()
    await getStarted(page).click()
    await expect(signInScreen(page)).toBeVisible()

    await page.reload()
    await expect(signInScreen(page)).toBeVisible()
    await expect(getStarted(page)).toBeHidden()
  })

  test('keeps its typeface when the icons of the next screen come', async ({page}) => {
    await page.goto('/')
    await getStarted(page).click()
    const loaded = () =>
      page.evaluate(() =>
        [...document.fonts].filter((font) => font.status === 'loaded').map((font) => font.family),
      )
    await expect.poll(loaded).toContain('feather')
    expect(await loaded()).toEqual(expect.arrayContaining(['Nunito-Regular', 'Nunito-Bold', 'Nunito-Black']))
  })

  test('gives way to the newer one when the server says so', async ({page, world}) => {
    await page.goto('/')
    await expect(getStarted(page)).toBeVisible()
    await world.change({flags: {ONBOARDING_PHASE_1: true}})
    await leaveAndReturn(page)
    await expect(page.getByRole('button', {name: /create a parent account/})).toBeVisible()
  })

  test('stays while somebody is signing in, and wherever that leads', async ({page, world}) => {
    const email = page.getByRole('textbox', {name: 'Email', exact: true})
    await passFirstLaunch(page)
    await page.goto('/')
    await email.fill('claire@')
    await world.change({flags: {ONBOARDING_PHASE_1: true}})
    const configured = page.waitForResponse('**/config')
    await leaveAndReturn(page)
    await configured
    await page.waitForTimeout(300)
    await page.keyboard.type('zunto.example')
    await expect(email).toHaveValue('claire@zunto.example')
    await page.getByText('Forgot Password?').click()
    await page.getByRole('button', {name: 'Back'}).click()
    await expect(email).toHaveValue('claire@zunto.example')
    await page.getByRole('textbox', {name: 'Password', exact: true}).fill('Zunto2026!')
    await signInScreen(page).click()
    await expect(page.getByRole('heading', {name: 'Welcome to Zunto!'})).toBeVisible()
  })

  test('takes its open screens along when it goes', async ({page, world}) => {
    await passFirstLaunch(page)
    await page.goto('/')
    await page.getByText('Forgot Password?').click()
    await expect(heading(page, 'Forgot Password')).toBeVisible()
    await world.change({flags: {ONBOARDING_PHASE_1: true}})
    await leaveAndReturn(page)
    await expect(signInScreen(page)).toBeVisible()
    await expect(heading(page, 'Forgot Password')).toBeHidden()
  })
})

test.describe('the newer welcome', () => {
  test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: true}}})

  test('leads to sign-up, and the browser goes back a screen', async ({page}) => {
    await page.goto('/')
    await page.getByRole('button', {name: /create a parent account/}).click()
    await getStarted(page).click()
    await expect(getStarted(page)).toBeHidden()
    await page.goBack()
    await expect(getStarted(page)).toBeVisible()
    await page.goBack()
    await page.getByRole('link', {name: /press to login/i}).press('Enter')
    await expect(signInScreen(page)).toBeVisible()
  })

  test('keeps its buttons in reach on a small phone', async ({page}) => {
    await page.setViewportSize({width: 375, height: 500})
    await page.goto('/')
    await page.getByRole('button', {name: /create a parent account/}).click()
    await expect(getStarted(page)).toBeInViewport({ratio: 1})
  })
})

for (const isNewer of [false, true]) {
  test.describe(`a link that starts the application (${isNewer ? 'newer' : 'older'} screens)`, () => {
    test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: isNewer}}})

    test('waits for the configuration, opens its screen and leaves no secret behind', async ({
      page,
      world,
    }) => {
      await passFirstLaunch(page)
      await world.nextAnswer({method: 'GET', path: '/config', delay: 1500})
      await page.goto('/signin/resetpassword/s3cret')
      await expect(heading(page, 'Reset Password')).toBeVisible()
      expect(new URL(page.url()).pathname).toBe('/')

      await page.reload()
      await expect(signInScreen(page)).toBeVisible()
      await expect(heading(page, 'Reset Password')).toBeHidden()
    })

    test('does so, too, when it is one of the attribution service', async ({page}) => {
      const letGo = await holdRequests(page, '/config')
      await page.goto('/')
      await expect(getStarted(page)).toBeVisible()
      await page.evaluate(() => {
        const detail = {error: null, params: {routeName: 'ForgotPassword'}}
        window.dispatchEvent(new CustomEvent('zunto:attribution-link', {detail}))
      })
      letGo()
      if (!isNewer) await getStarted(page).click()
      await expect(heading(page, 'Forgot Password')).toBeVisible()
    })
  })
}

test('a link that arrives while the application runs opens its screen', async ({page}) => {
  await passFirstLaunch(page)
  await page.goto('/')
  await expect(signInScreen(page)).toBeVisible()
  await page.evaluate(() => {
    const detail = `${location.origin}/signin/resetpassword/s3cret`
    window.dispatchEvent(new CustomEvent('zunto:link', {detail}))
  })
  await expect(heading(page, 'Reset Password')).toBeVisible()
})

test.describe('an outdated version', () => {
  test.use({recipe: {name: 'family', settings: {MINIMUM_APP_VERSION: '99.0.0'}}})

  test('sees nothing but the way to the update', async ({page}) => {
    await page.goto('/signin')
    await expect(heading(page, 'Time for a new look!')).toBeVisible()
    await expect(page.getByRole('button', {name: 'Update Zunto'})).toBeVisible()
    await expect(signInScreen(page)).toBeHidden()
  })
})
