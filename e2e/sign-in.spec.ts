/*
 * Follows signing in from the first press to the screen where it leads, for complete families, for
 * parents halfway through signing up and for one without a card. Small helpers find the fields and
 * buttons, so the same steps serve the older and the newer screens. Failures are arranged in the
 * back end before the press that meets them. Besides the screens, the tests read the application's
 * analytics messages and the times of its requests, which show where it went and what it waited
 * for.
 */
import type {Page} from '@playwright/test'
import type {Recipe} from './support/SandboxWorld'
import {expect, holdRequests, openSignIn, passFirstLaunch, test} from './support/test'

const PASSWORD = 'Zunto2026!'
const WRONG =
  'Please review your email and password and ensure they are entered correctly. You may get locked out if you have too many failed attempts.'
const UNKNOWN = 'Looks like something went wrong. Please try again.'

/**
 * The loose pattern fits a field named Email as well as one named Your Email.
 */
const email = (page: Page) => page.getByRole('textbox', {name: /email/i})
const password = (page: Page) => page.getByRole('textbox', {name: 'Password', exact: true})
const logIn = (page: Page) => page.getByRole('button', {name: 'Log In'})
const remember = (page: Page) => page.getByRole('checkbox', {name: 'Remember me'})
/**
 * Hidden tabs are included, so a tab bar that is covered or not exposed yet is found as well.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', {name, includeHidden: true})

const open = async (page: Page) => {
  await passFirstLaunch(page)
  await openSignIn(page)
}

const tryAs = async (page: Page, name: string, secret: string) => {
  await email(page).fill(name)
  await password(page).fill(secret)
  await logIn(page).click()
}

/** Which screens the application has shown, as it tells analytics. */
const followScreens = (page: Page) => {
  // The array is returned at once and goes on filling as messages arrive. The listener must
  // therefore be attached before the sign-in whose screens are of interest.
  const screens: string[] = []
  page.on('console', (message) => {
    // Takes the word after screenName, so "Analytics Screen: … screenName: IDVerificationScreen"
    // yields IDVerificationScreen. Other messages give undefined and are skipped.
    const name = /^Analytics Screen: .*screenName: (\w+)/.exec(message.text())?.[1]
    if (name) screens.push(name)
  })
  return screens
}

for (const isNewer of [false, true]) {
  test.describe(`the ${isNewer ? 'newer' : 'older'} sign-in`, () => {
    test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: isNewer, SUBSCRIPTIONS_FEATURE: false}}})

    // The tab that a parent has and a child lacks is Spend, which makes five against four.
    for (const [who, tabs] of [
      ['Claire', 5],
      ['Noah', 4],
    ] as const) {
      test(`${who} lands at home`, async ({page, signIn}) => {
        await signIn(page, who)
        await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
        await expect(page.getByRole('tab', {includeHidden: true})).toHaveCount(tabs)
        await expect(tab(page, 'Spend')).toHaveCount(who === 'Claire' ? 1 : 0)
      })
    }

    test('says why it refuses, until the account is locked', async ({page, world}) => {
      // With a limit of two, Guess1 is the first failure and Guess2 the second, which locks the
      // account. The arranged answers in between don't use up a try.
      await world.change({limits: {wrongPasswords: 2}})
      await open(page)
      await tryAs(page, 'claire@zunto.example', 'Guess1')
      await expect(page.getByText(WRONG)).toBeVisible()

      await world.nextAnswer({method: 'POST', path: '/users/login', status: 0})
      await logIn(page).click()
      await expect(page.getByText(UNKNOWN)).toBeVisible()

      await world.nextAnswer({method: 'POST', path: '/users/login', status: 401})
      // The same message is still there from the attempt before, so checking the text alone could
      // pass before this answer has come.
      const refused = page.waitForResponse('**/users/login')
      await logIn(page).click()
      await refused
      await expect(page.getByText(UNKNOWN)).toBeVisible()
      await expect(page.getByLabel('Password', {exact: true})).toHaveValue('Guess1')

      await tryAs(page, 'claire@zunto.example', 'Guess2')
      const locked = page.getByText(/^Please contact us at \S+@\S+ for further assistance\.$/)
      await expect(locked).toBeVisible()

      // The lock outlasts a reload and holds even against the correct password.
      await page.reload()
      await tryAs(page, 'claire@zunto.example', PASSWORD)
      await expect(locked).toBeVisible()
    })

    test('takes the first press after a corrected password', async ({page}) => {
      await open(page)
      await tryAs(page, 'claire@zunto.example', 'Guess1')
      await expect(page.getByText(WRONG)).toBeVisible()
      await expect(logIn(page)).toBeEnabled()
      await password(page).fill(PASSWORD)
      // The press is held for 80 ms, time enough for the screen to change as the password field
      // loses the focus. If the button moved away from under the pointer meanwhile, the release
      // would make no click.
      await logIn(page).click({delay: 80})
      await expect(tab(page, 'Home')).toBeAttached()
    })

    test('remembers a name as long as it is told to', async ({page}) => {
      await open(page)
      await remember(page).click()
      // The blanks around the address must not be remembered; after the reload the field shows it
      // without them.
      await tryAs(page, ' noah@zunto.example ', 'Guess1')
      // The name is remembered although the sign-in failed. The message also shows that the
      // attempt is over before the page is reloaded.
      await expect(page.getByText(WRONG)).toBeVisible()

      await page.reload()
      await expect(email(page)).toHaveValue('noah@zunto.example')
      await expect(remember(page)).toBeChecked()
      // Clearing the box takes effect with the next attempt, sent here with Enter instead of the
      // button.
      await remember(page).click()
      await password(page).fill('Guess2')
      await password(page).press('Enter')
      await expect(page.getByText(WRONG)).toBeVisible()

      await page.reload()
      await expect(remember(page)).not.toBeChecked()
      await expect(email(page)).toHaveValue('')
    })

    test('takes no more rounds than it needs, however often it is pressed', async ({page, world}) => {
      // None of these four needs the answer of another, so they are expected to be under way at
      // the same time.
      const together = ['/users', '/interac/recipients', '/interac/requests', '/interac/request-templates']
      await world.nextAnswer({method: 'POST', path: '/users/login', delay: 300})
      // The delay makes overlap visible: requests sent together arrive well within 300 ms, while
      // one that waited for another arrives after its answer.
      for (const path of together) await world.nextAnswer({method: 'GET', path, delay: 300})
      await open(page)
      await email(page).fill('claire@zunto.example')
      await password(page).fill(PASSWORD)
      await logIn(page).dblclick()
      await password(page).press('Enter')
      await expect(tab(page, 'Home')).toBeAttached()

      const calls = await world.requests()
      const start = calls.findIndex(({path}) => path === '/users/login')
      const end = calls.findIndex(({path}) => path === '/cards/balance')
      const rounds: string[][] = []
      let roundEnds = ''
      for (const {path, receivedAt, answeredAt} of calls.slice(start, end + 1)) {
        // A request opens a new round if it came no earlier than the answer to the first request
        // of the current round. Say /users comes at 400 and is answered at 700: a request at 410
        // joins its round, one at 720 starts the next. The times are compared as strings, and the
        // empty start value sorts before them, so the first request opens a round.
        if (receivedAt >= roundEnds) {
          rounds.push([])
          roundEnds = answeredAt
        }
        rounds.at(-1)?.push(path)
      }
      // Requests sent together may arrive in any order, so both sides are sorted within a round.
      // The order of the rounds themselves counts, and the single login shows that the extra
      // presses sent nothing.
      expect(rounds.map((round) => round.sort())).toEqual([
        ['/users/login'],
        ['/config'],
        together.sort(),
        ['/cards/balance'],
      ])
    })
  })
}

const kyc = {firstName: 'Claire', lastName: 'Tremblay'}
const idv = [{idvId: 'idv-1', isValid: false, createdAt: '2026-01-05T15:00:00Z', data: {}}]
const older = {ONBOARDING_PHASE_1: false}
/**
 * Each row holds the words for the title, what differs from the plain new parent, and the screen
 * where the sign-up should go on. The rows run from the furthest advanced parent to the least.
 */
const halfWay: [string, Recipe, string][] = [
  [
    'whose bank has said who she is',
    {parent: {registrationStatus: 'activated', kyc, idv}},
    'OnboardParentVQLAccount',
  ],
  ['who has shown her papers', {parent: {registrationStatus: 'activated', idv}}, 'IDVerificationScreen'],
  ['who has only proved her address', {flags: older}, 'InitialIDVerificationScreen'],
  [
    'who has only filled in the older sign-up',
    {flags: older, parent: {registrationStatus: 'pendingActivation'}},
    'ConfirmParentActivation',
  ],
]

for (const [who, changes, screen] of halfWay) {
  test.describe(`a parent ${who}`, () => {
    test.use({recipe: {name: 'new-parent', ...changes}})

    test('goes on with the sign-up there, and leaves no password behind', async ({page, signIn}) => {
      const screens = followScreens(page)
      await signIn(page, 'Claire')
      // Other screens may be reported on the way, so the last one is polled until it is the
      // expected one.
      await expect.poll(() => screens.at(-1)).toBe(screen)
      await page.goBack()
      await expect(email(page)).toHaveValue('claire@zunto.example')
      await expect(password(page)).toHaveValue('')
    })
  })
}

test.describe('a parent without a card', () => {
  test.use({recipe: {name: 'family-with-two-kids', parent: {hasCard: false}}})

  test('gets one at once, and can press nothing meanwhile', async ({page, world, signIn}) => {
    const letGo = await holdRequests(page, '/cards')
    // Not awaited here, because the sign-in can't finish while the request for the card is held.
    const signedIn = signIn(page, 'Claire')
    // The method and the end of the address tell the creation of a card from reads and from longer
    // paths such as /cards/balance.
    await page.waitForRequest((request) => request.method() === 'POST' && request.url().endsWith('/cards'))
    // The click is meant to fail: Playwright retries it for five seconds, and its error must name
    // the inert element as the reason.
    await expect(page.getByLabel('Email').click({timeout: 5000})).rejects.toThrow(/element is inert/)
    letGo()
    await signedIn
    await expect(tab(page, 'Home')).toBeAttached()
    expect(await world.requests('/cards', 'POST')).toHaveLength(1)
  })
})

test('a button that the network keeps busy shows it, also when the network went before the press', async ({
  page,
  context,
}) => {
  const engine = page.waitForResponse(/lottie/)
  await open(page)
  // The animation's engine has to be loaded in full while there is a network, for it can't be
  // fetched once the context is offline. Listening starts before the page opens so that its
  // response isn't missed.
  await (await engine).finished()
  await page.waitForLoadState('networkidle')
  await context.setOffline(true)
  await tryAs(page, 'claire@zunto.example', PASSWORD)
  // The loader is drawn as an svg inside the button, so finding one there shows that the button
  // looks busy.
  await expect(logIn(page).locator('svg')).toBeVisible()
  await expect(page.getByText(UNKNOWN)).toBeVisible()
})
