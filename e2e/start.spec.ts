/*
 * Checks which screen the application starts with, and when a changed configuration or a link may
 * replace it. The flag ONBOARDING_PHASE_1 decides between the older and the newer screens, but
 * somebody in the middle of something must not lose it to a switch. Timing is therefore
 * controlled: configuration answers are held, or awaited after a return to the foreground, before
 * the screen is judged. Links are played by opening an address or by dispatching the event through
 * which the application hears of them. The last test covers a version too old to go on.
 */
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

    // The welcome is shown at the first start alone; after a reload the application remembers that
    // it was seen.
    await page.reload()
    await expect(signInScreen(page)).toBeVisible()
    await expect(getStarted(page)).toBeHidden()
  })

  test('keeps its typeface when the icons of the next screen come', async ({page}) => {
    await page.goto('/')
    await getStarted(page).click()
    // Reads the families the browser has finished loading at that moment. It is a function so that
    // polling can ask again.
    const loaded = () =>
      page.evaluate(() =>
        [...document.fonts].filter((font) => font.status === 'loaded').map((font) => font.family),
      )
    await expect.poll(loaded).toContain('feather')
    // Once the icon font has arrived, the text fonts must still be among the loaded ones. Further
    // fonts are allowed.
    expect(await loaded()).toEqual(expect.arrayContaining(['Nunito-Regular', 'Nunito-Bold', 'Nunito-Black']))
  })

  test('gives way to the newer one when the server says so', async ({page, world}) => {
    await page.goto('/')
    await expect(getStarted(page)).toBeVisible()
    // The change is made in the back end while the welcome is open. The application learns of it
    // when it comes back to the foreground and reads its configuration again.
    await world.change({flags: {ONBOARDING_PHASE_1: true}})
    await leaveAndReturn(page)
    await expect(page.getByRole('button', {name: /create a parent account/})).toBeVisible()
  })

  test('stays while somebody is signing in, and wherever that leads', async ({page, world}) => {
    const email = page.getByRole('textbox', {name: 'Email', exact: true})
    await passFirstLaunch(page)
    await page.goto('/')
    // Nothing is typed yet: the focus in the field is enough to count as signing in.
    await email.click()
    await world.change({flags: {ONBOARDING_PHASE_1: true}})
    // Started before the return, so that the answer can't slip by unheard.
    const configured = page.waitForResponse('**/config')
    await leaveAndReturn(page)
    await configured
    // The answer has arrived, but a switch of screens would follow a moment later. The pause gives
    // it the chance to happen, so that its absence means something.
    await page.waitForTimeout(300)
    // Keys go to whatever has the focus, unlike fill, which would find the field anew. The text
    // arrives in full only if the field was neither replaced nor left.
    await page.keyboard.type('claire@zunto.example')
    await expect(email).toHaveValue('claire@zunto.example')
    // Going to another screen and back must not bring the switch either, nor lose the address.
    await page.getByText('Forgot Password?').click()
    await page.getByRole('button', {name: 'Back'}).click()
    await expect(email).toHaveValue('claire@zunto.example')
    await page.getByRole('textbox', {name: 'Password', exact: true}).fill('Zunto2026!')
    await signInScreen(page).click()
    await expect(page.getByRole('heading', {name: 'Welcome to Zunto!'})).toBeVisible()
  })

  test('stays, page for page, until a sign-up is left', async ({page, world}) => {
    await passFirstLaunch(page)
    await world.change({flags: {ONBOARDING_PHASE_1: true, SUBSCRIPTIONS_FEATURE: true}})
    // The back end already asks for the newer screens, but while its answer is held the
    // application goes by the older ones. That lets a sign-up begin there.
    const letGo = await holdRequests(page, '/config')
    await page.goto('/')
    await page.getByRole('button', {name: 'Parent Sign Up'}).click()
    await page.getByRole('textbox', {name: 'First Name'}).fill('Anne')
    await page.getByRole('textbox', {name: 'Last Name'}).fill('Roy')
    await page.getByRole('button', {name: 'Next'}).click()
    const nickname = page.getByRole('textbox', {name: 'Nickname'})
    await expect(nickname).toBeVisible()
    const configured = page.waitForResponse('**/config')
    // The answer now arrives on the second page of the sign-up, when a switch would throw away
    // what was entered.
    letGo()
    await configured
    await page.waitForTimeout(300)
    await nickname.fill('Mum')
    await page.getByRole('button', {name: 'Back'}).click()
    // The first page is still the older one and has kept the name. One step further back leaves
    // the sign-up, and there the newer screen may take over.
    await expect(page.getByRole('textbox', {name: 'First Name'})).toHaveValue('Anne')
    await page.getByRole('button', {name: 'Back'}).click()
    await expect(page.getByRole('textbox', {name: 'Your Email'})).toBeVisible()
  })

  test('gives way once the words that kept it have been deleted', async ({page, world}) => {
    const email = page.getByRole('textbox', {name: 'Email', exact: true})
    await passFirstLaunch(page)
    await page.goto('/')
    // Half an address is enough to keep the screen.
    await email.fill('claire@')
    await world.change({flags: {ONBOARDING_PHASE_1: true}})
    const configured = page.waitForResponse('**/config')
    await leaveAndReturn(page)
    await configured
    await page.waitForTimeout(1000)
    await expect(email).toHaveValue('claire@')
    // With the field empty nothing would be lost, so the switch that was put off happens now,
    // without another read of the configuration.
    await email.fill('')
    await expect(page.getByRole('textbox', {name: 'Your Email'})).toBeVisible()
  })

  test('keeps a link for the screens that follow', async ({page}) => {
    const configured = page.waitForResponse('**/config')
    await page.goto('/')
    // The link must reach an application that is running and configured but still shows the
    // welcome.
    await configured
    await page.evaluate(() => {
      const detail = `${location.origin}/childacceptinvite/some-child`
      window.dispatchEvent(new CustomEvent('zunto:link', {detail}))
    })
    // The link waits behind the welcome. Leaving that screen leads to the place it names instead
    // of to sign-in.
    await getStarted(page).click()
    await expect(signInScreen(page)).toBeHidden()
    await expect(page.getByRole('button', {name: 'Back'})).toBeVisible()
  })
})

test.describe('a parent who has yet to prove her address', () => {
  test.use({
    recipe: {
      name: 'new-parent',
      flags: {ONBOARDING_PHASE_1: true},
      parent: {registrationStatus: 'pendingActivation'},
    },
  })

  test('is asked for the passcode, though she signed in on the older screen', async ({
    page,
    world,
    signIn,
  }) => {
    // Without a configuration the application begins with the older screens. Signing in must
    // nevertheless lead this parent to the passcode.
    await world.nextAnswer({method: 'GET', path: '/config', status: 500})
    await signIn(page, 'Claire')
    await expect(page.getByRole('textbox', {name: 'input passcode'})).toBeVisible()
  })
})

test.describe('the newer welcome', () => {
  test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: true}}})

  test('leads to sign-up, and the browser goes back a screen', async ({page}) => {
    await page.goto('/')
    await page.getByRole('button', {name: /create a parent account/}).click()
    await getStarted(page).click()
    // Until the prices have come, a loader takes every press.
    await expect(page.getByText(/qualify for a/)).toBeVisible()
    await expect(getStarted(page)).toBeHidden()
    // One step returns to the screen with Get Started, the second to the welcome, which holds the
    // link to sign in.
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
    // A ratio of 1 demands that the whole button is in view; a part of it cut off by the low
    // window would fail.
    await expect(getStarted(page)).toBeInViewport({ratio: 1})
  })
})

test.describe('a parent whose identity is being checked', () => {
  test.use({recipe: {name: 'new-parent', flags: {ONBOARDING_PHASE_1: true}}})

  test('is signed out by no link', async ({page, world, signIn}) => {
    await signIn(page, 'Claire')
    const goOn = page.getByRole('button', {name: 'Continue'})
    await expect(goOn).toBeVisible()
    // Plays a link of the attribution service that names a sign-up screen. It may cover the
    // present screen but must not end the session.
    await page.evaluate(() => {
      const detail = {error: null, params: {routeName: 'CreateParentAccount'}}
      window.dispatchEvent(new CustomEvent('zunto:attribution-link', {detail}))
    })
    await expect(goOn).toBeHidden()
    await page.goBack()
    await goOn.click()
    await page.getByRole('button', {name: 'Continue with VQL'}).click()
    // This request needs no exact count; it shows that the parent can go on after coming back. No
    // sign-out may have been sent by then.
    await expect.poll(() => world.requests('/users/parent-onboarding-allowed')).not.toHaveLength(0)
    expect(await world.requests('/users/logout')).toEqual([])
  })
})

for (const isNewer of [false, true]) {
  test.describe(`a link that starts the application (${isNewer ? 'newer' : 'older'} screens)`, () => {
    test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: isNewer}}})

    test('opens its screen, whenever the configuration comes, and leaves no secret behind', async ({
      page,
    }) => {
      await passFirstLaunch(page)
      // Held so that the link has to open its screen before the configuration is known. Its
      // arrival afterwards must not replace that screen.
      const letGo = await holdRequests(page, '/config')
      await page.goto('/signin/resetpassword/s3cret')
      await expect(heading(page, 'Reset Password')).toBeVisible()
      const configured = page.waitForResponse('**/config')
      letGo()
      await configured
      await page.waitForTimeout(300)
      await expect(heading(page, 'Reset Password')).toBeVisible()
      // The path of the link has been dropped from the address, so the secret isn't left in the
      // address bar, and the reload below leads to sign-in instead of opening the reset again.
      expect(new URL(page.url()).pathname).toBe('/')

      await page.reload()
      await expect(signInScreen(page)).toBeVisible()
      await expect(heading(page, 'Reset Password')).toBeHidden()
    })

    test('does so, too, when it is one of the attribution service', async ({page}) => {
      const letGo = await holdRequests(page, '/config')
      const configured = page.waitForResponse('**/config')
      await page.goto('/')
      await expect(getStarted(page)).toBeVisible()
      // The two runs differ in order: on the older screens the configuration has come before the
      // link, on the newer ones it is still held when the link arrives.
      if (!isNewer) {
        letGo()
        await configured
      }
      await page.evaluate(() => {
        const detail = {error: null, params: {routeName: 'ForgotPassword'}}
        window.dispatchEvent(new CustomEvent('zunto:attribution-link', {detail}))
      })
      letGo()
      // The older welcome has to be left by a press before the link is followed; the newer screens
      // open it without one.
      if (!isNewer) await getStarted(page).click()
      await expect(heading(page, 'Forgot Password')).toBeVisible()
    })
  })
}

// Unlike at the start, there is no address to open here: the running application is told of the
// link by an event and must leave the sign-in screen for it.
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
  // A minimum far above the application's own version makes it count as outdated.
  test.use({recipe: {name: 'family', settings: {MINIMUM_APP_VERSION: '99.0.0'}}})

  test('sees nothing but the way to the update', async ({page}) => {
    // Even an address that leads straight to sign-in must end at the request to update.
    await page.goto('/signin')
    await expect(heading(page, 'Time for a new look!')).toBeVisible()
    await expect(page.getByRole('button', {name: 'Update Zunto'})).toBeVisible()
    await expect(signInScreen(page)).toBeHidden()
  })
})
