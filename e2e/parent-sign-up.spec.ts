/*
 * Takes a parent through sign-up in both generations of the flow, which the `ONBOARDING_PHASE_1`
 * flag switches between. The tests follow the form page by page while prices, configuration or the
 * account request fail, come late or lose their answer. What was typed must survive this, and the
 * back end must receive the account as often as expected. Some tests go on to the first sign-in,
 * where proving the address is still due. Answers are queued or held before the press that
 * triggers their request, so the order of the steps matters.
 */
import type {Page} from '@playwright/test'
import {button, field} from './support/find'
import {fillInSignUp, PASSWORD} from './support/signUp'
import {expect, holdRequests, openSignIn, passFirstLaunch, test} from './support/test'

const heading = (page: Page, name: string) => page.getByRole('heading', {name})

// Called at the top level, this triples the time limit of every test here, as the forms are long
// and contain fixed pauses.
test.slow()

/**
 * Spread into queued answers and used again to look up recorded requests, so both always refer to
 * the same endpoint.
 */
const account = {method: 'POST', path: '/users/parent'}

test.describe('in the older generation', () => {
  test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: false, SUBSCRIPTIONS_FEATURE: true}}})

  test('a parent gets an account, once, and is asked to prove the address', async ({page, world}) => {
    await passFirstLaunch(page)
    await page.goto('/signin')
    // Two failures for two presses: the first dialog is left with Escape, the second with its Back
    // button, and the third press gets the prices.
    await world.nextAnswer({method: 'GET', path: '/pricings/active', status: 500, times: 2})
    await button(page, 'Parent Sign Up').click()
    await page.getByText('Uh oh!').waitFor()
    await page.keyboard.press('Escape')
    await button(page, 'Parent Sign Up').click()
    await page.getByRole('dialog').getByRole('button', {name: 'Back'}).click()
    await button(page, 'Parent Sign Up').click()
    await expect(page.getByText(/qualify for a \d+.day free trial/)).toBeVisible()
    await expect(page.getByText('Uh oh!')).toBeHidden()
    await button(page, 'Continue').click()

    await expect(button(page, 'Next')).toBeDisabled()
    // The hyphen counts as a special character, and the message is expected once the last name has
    // been filled in as well.
    await field(page, 'First Name').fill('Anne-Marie')
    await field(page, 'Last Name').fill('Roy')
    await expect(
      page.getByText('Your name cannot have special characters, spaces, or numbers.'),
    ).toBeVisible()
    // The trailing space is deliberate input: the recorded request further down must contain
    // "Anne" without it.
    await field(page, 'First Name').fill('Anne ')
    // Enter in the last field has to lead on to the nickname page, just as the Next button does.
    await field(page, 'Last Name').press('Enter')
    await field(page, 'Nickname (optional)').fill('Mum')
    // The second click must not skip a page, since the email fields are needed right after it.
    await button(page, 'Next').dblclick()

    // Claire already has an account in this recipe, so the address is well formed but taken.
    await field(page, 'Email').fill('claire@zunto.example')
    await field(page, 'Confirm your Email').fill('claire@zunto.example')
    await button(page, 'Next').click()
    await page.getByText('This email is already in use.').waitFor()
    await page.keyboard.press('Escape')
    await expect(button(page, 'Next')).toBeEnabled()
    // Here the check itself fails, which must not be mistaken for a taken address: the same one
    // passes on the next press, without being typed again.
    await world.nextAnswer({method: 'POST', path: '/users/email-exists', status: 422})
    await field(page, 'Email').fill('anne@zunto.example')
    await field(page, 'Confirm your Email').fill('anne@zunto.example')
    await button(page, 'Next').click()
    await page.getByText('Uh oh!').waitFor()
    await page.keyboard.press('Escape')
    await button(page, 'Next').click()

    await field(page, 'Create Password').fill('Maple2027!')
    await field(page, 'Re-enter your Password').fill('Maple2027!')
    await button(page, 'Next').click()
    await expect(heading(page, 'Keep me in the loop!')).toBeVisible()
    // The header stands above the pages, and a press while they still slide goes nowhere.
    await page.waitForTimeout(700)
    // Skipping is what turns up as `zuntoConsentPreference: false` in the request below.
    await button(page, 'Skip').click()

    await expect(heading(page, 'Terms of Use').first()).toBeVisible()
    await world.nextAnswer({...account, status: 422})
    await button(page, 'I Agree, Sign Me Up').click()
    await expect(page.getByText('We were unable to create your account.')).toBeVisible()
    await button(page, 'Close').last().click()
    // Both kinds of failure, a refusal and an unavailable server, must leave the user on the terms
    // with the button ready for another try.
    await world.nextAnswer({...account, status: 503})
    await button(page, 'I Agree, Sign Me Up').click()
    await expect(page.getByText('We were unable to create your account.')).toBeVisible()
    await button(page, 'Close').last().click()
    // The double click falls on the attempt that succeeds, where a second request would be one
    // account too many.
    await button(page, 'I Agree, Sign Me Up').dblclick()
    await expect(page.getByText('anne@zunto.example')).toBeVisible()
    await expect(button(page, 'Back')).toBeHidden()

    const requests = await world.requests(account.path)
    // One answered with 422, one with 503 and one accepted. The last has index 2, and its body is
    // the one compared.
    expect(requests).toHaveLength(3)
    expect(requests[2].body).toMatchObject({
      firstName: 'Anne',
      lastName: 'Roy',
      nickName: 'Mum',
      email: 'anne@zunto.example',
      zuntoConsentPreference: false,
      acceptedTermsAndConditions: true,
    })

    await button(page, 'Back to Login').click()
    await expect(field(page, 'Email')).toHaveValue('anne@zunto.example')
    await field(page, 'Password').fill('Maple2027!')
    await button(page, 'Log In').click()
    // The account exists but its address is not proved yet, so the password alone leads no further
    // than this page.
    await expect(heading(page, 'Confirm Activation').first()).toBeVisible()
    await button(page, 'Resend Email').click()
    await expect(page.getByText('An activation email has been sent to anne@zunto.example')).toBeVisible()
    await page.keyboard.press('Escape')
    await page.goBack()
    await expect(button(page, 'Log In')).toBeVisible()

    // The newest mail is the one just resent. Its link has no leading slash, which is why one is
    // put in front.
    await page.goto(`/${(await world.outbox()).at(-1)?.link}`)
    await page.getByRole('link', {name: 'sign in'}).click()
    await field(page, 'Email').fill('anne@zunto.example')
    await field(page, 'Password').fill('Maple2027!')
    await button(page, 'Log In').click()
    // With the address proved, the same credentials now lead past the activation page.
    await expect(heading(page, 'ID Verification')).toBeVisible()
  })
})

test.describe('whoever has gone on before the prices have failed', () => {
  test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: false, SUBSCRIPTIONS_FEATURE: true}}})

  test('keeps the sign-up, and is told on the page that lacks them', async ({page, world}) => {
    await passFirstLaunch(page)
    await page.goto('/signin')
    await world.nextAnswer({method: 'GET', path: '/pricings/active', status: 500})
    // The failing answer is held back, so that Continue can be pressed while the prices are still
    // unknown.
    const letGo = await holdRequests(page, '/pricings/active')
    await button(page, 'Parent Sign Up').click()
    await button(page, 'Continue').click()
    await field(page, 'First Name').fill('Anne')
    // The wait is set up before the request is let go, because a response that arrives earlier
    // would be missed.
    const failed = page.waitForResponse('**/pricings/active')
    letGo()
    await failed
    await field(page, 'Last Name').fill('Roy')
    await button(page, 'Next').click()
    await expect(field(page, 'Nickname (optional)')).toBeVisible()
    // The failure has arrived by now, but it must not interrupt someone who is busy with pages
    // that need no prices.
    await expect(page.getByRole('dialog')).toBeHidden()
    await button(page, 'Back').click()
    await expect(field(page, 'First Name')).toHaveValue('Anne')
    await button(page, 'Back').click()
    // Only on returning to the page that should show the prices does the dialog appear, and its
    // Back button leaves the sign-up.
    await page.getByRole('dialog', {name: 'Uh oh!'}).getByRole('button', {name: 'Back'}).click()
    await expect(button(page, 'Log In')).toBeVisible()
  })
})

test.describe('whoever signs up before the configuration has come', () => {
  test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: false, SUBSCRIPTIONS_FEATURE: true}}})

  const fees = (page: Page) => page.getByText(/^Zunto subscription fees are/)
  // Holds the configuration before the first page load and stops at the name fields, which come
  // without the page about fees as long as the flags are unknown. The caller decides when to
  // release it through the function returned.
  const open = async (page: Page) => {
    await passFirstLaunch(page)
    const letGo = await holdRequests(page, '/config')
    await page.goto('/')
    await button(page, 'Parent Sign Up').click()
    await expect(field(page, 'First Name')).toBeVisible()
    return letGo
  }

  test('reads of the fees at once', async ({page}) => {
    const letGo = await open(page)
    // Nothing has been typed yet, so the page about fees may still step in front of the form.
    letGo()
    await expect(fees(page)).toBeVisible()
    await button(page, 'Continue').click()
    await expect(field(page, 'First Name')).toBeVisible()
  })

  test('reads of the fees before the terms, once something is typed', async ({page, world}) => {
    const letGo = await open(page)
    await field(page, 'First Name').fill('Anne')
    await field(page, 'Last Name').fill('Roy')
    // Names are in the form before the configuration arrives, so the user must not be pulled away
    // from it. Waiting for the response makes sure that Next is pressed afterwards.
    const configured = page.waitForResponse('**/config')
    letGo()
    await configured
    await button(page, 'Next').click()
    // The second press passes the nickname page, which may stay empty.
    await button(page, 'Next').click()
    await field(page, 'Email').fill('anne@zunto.example')
    await field(page, 'Confirm your Email').fill('anne@zunto.example')
    await button(page, 'Next').click()
    await field(page, 'Create Password').fill(PASSWORD)
    await field(page, 'Re-enter your Password').fill(PASSWORD)
    await button(page, 'Next').click()
    // Queued only now, as the prices are needed first when Allow is pressed.
    await world.nextAnswer({method: 'GET', path: '/pricings/active', status: 500})
    await button(page, 'Allow').click()
    await page.getByRole('dialog', {name: 'Uh oh!'}).getByRole('button', {name: 'Back'}).click()
    // Leaving the dialog leads back to the question before it and not out of the sign-up, so one
    // more press can load the prices.
    await expect(heading(page, 'Keep me in the loop!')).toBeInViewport()
    await button(page, 'Allow').click()
    await expect(fees(page)).toBeVisible()
    await button(page, 'Continue').click()
    await expect(button(page, 'I Agree, Sign Me Up')).toBeVisible()
  })
})

// `as const` keeps each row a pair of fixed types, so `isNewer` is a boolean and not a mix of
// string and boolean.
for (const [generation, isNewer] of [
  ['older', false],
  ['newer', true],
] as const)
  test.describe(`without known prices, in the ${generation} generation`, () => {
    const flags = {ONBOARDING_PHASE_1: isNewer, SUBSCRIPTIONS_FEATURE: true}
    // An empty list is a successful answer, so there is no failure to report and the page has to
    // manage without a number.
    test.use({recipe: {name: 'family', flags, pricings: []}})

    test('a parent reads what there is to say, and goes on', async ({page}) => {
      await passFirstLaunch(page)
      await openSignIn(page)
      await button(page, isNewer ? 'Sign Up' : 'Parent Sign Up').click()
      if (isNewer) {
        await page
          .getByRole('button', {name: /parent/i})
          .first()
          .click()
        // Either button may be the one on screen. `first` is needed because a click on a locator
        // that matches both would be rejected.
        await button(page, 'Skip').or(button(page, 'Get Started')).first().click()
      }
      // Exactly one character is allowed between "a " and "day", so a text with a number, such as
      // "7-day", would not match. The older flow with prices is checked for digits instead.
      await expect(page.getByText(/qualify for a .day free trial/)).toBeVisible()
      await button(page, isNewer ? 'Next' : 'Continue').click()
      await expect(field(page, 'First Name')).toBeVisible()
    })
  })

test.describe('in the newer generation', () => {
  test.use({recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: true, REFERRAL_FEATURE: true}}})

  test('a parent signs up, proves the address and brings a friend’s code', async ({page, world}) => {
    await passFirstLaunch(page)
    await page.goto('/signin')
    await button(page, 'Sign Up').click()
    await page
      .getByRole('button', {name: /parent/i})
      .first()
      .click()
    await button(page, 'Skip').or(button(page, 'Get Started')).first().click()
    await expect(heading(page, 'Welcome to Zunto')).toBeVisible()
    await button(page, 'Next').click()

    await field(page, 'First Name').fill('Anne')
    await field(page, 'Last Name').fill('Roy')
    await field(page, 'Nickname (Optional)').fill('Mum')
    await button(page, 'Next').click()
    // Besides checking the focus, this waits until the new page is there, so that Back is pressed
    // on the right one.
    await expect(field(page, 'Email')).toBeFocused()
    await button(page, 'Back').click()
    // The nickname is taken out again after it had been accepted, and the request must then carry
    // an empty string instead of "Mum".
    await field(page, 'Nickname (Optional)').fill('')
    await button(page, 'Next').click()

    const email = field(page, 'Email')
    await expect(email).toBeFocused()
    await email.fill('claire@zunto.example')
    await field(page, 'Create Password').fill('Maple2027!')
    await expect(page.getByText('This email is already in use.')).toBeVisible()
    await field(page, 'Re-enter Your Password').fill('Maple2027!')
    // Both passwords match, so the taken address is all that keeps the button disabled.
    await expect(button(page, 'Next')).toBeDisabled()
    await email.fill('anne@zunto.example')
    // No other field is filled in after this one, so the focus is taken away by hand before Next
    // is pressed.
    await email.blur()
    await button(page, 'Next').click()
    await expect(button(page, 'Allow')).toBeVisible()
    // Going back and on again needs no retyping: Next must work at once with what the form has
    // kept.
    await button(page, 'Back').click()
    await button(page, 'Next').click()
    await button(page, 'Allow').click()
    await button(page, 'I Agree, Sign Me Up').click()

    const passcode = field(page, 'input passcode')
    await passcode.waitFor()
    // Asked for only after the field has appeared, when the account has been made and its passcode
    // can exist.
    await passcode.fill(await world.passcode())
    const promo = field(page, 'Enter a promo code')
    await expect(button(page, 'Back')).toBeHidden()
    // A wrong code must leave the field usable, so that a valid one can be entered straight after
    // it.
    await promo.fill('NOTHING')
    await button(page, 'Apply Code').click()
    await expect(page.getByText('Invalid Code. Please try again.')).toBeVisible()
    await promo.fill('WELCOME10')
    await button(page, 'Apply Code').click()
    await expect(page.getByText('anne@zunto.example')).toBeVisible()
    expect((await world.requests(account.path))[0].body).toMatchObject({
      nickName: '',
      zuntoConsentPreference: true,
    })
    await button(page, 'Back to Login').click()
    await expect(field(page, 'Your Email')).toHaveValue('anne@zunto.example')
  })

  test('an account whose answer was lost is gone on with after a sign-in', async ({page, world}) => {
    await passFirstLaunch(page)
    await fillInSignUp(page, 'Anne')
    // The back end creates the account, but its answer never reaches the page, which therefore
    // cannot know at first whether it worked.
    await world.nextAnswer({...account, losesAnswer: true})
    await button(page, 'I Agree, Sign Me Up').click()
    await expect(page.getByText('You have an account already')).toBeVisible()
    await page.getByRole('dialog').getByRole('button', {name: 'Log In'}).click()
    await expect(field(page, 'Your Email')).toHaveValue('anne@zunto.example')
    await field(page, 'Password').fill(PASSWORD)
    await button(page, 'Log In').click()
    await expect(field(page, 'input passcode')).toBeVisible()
    // One request in total: the page must discover the existing account by other means than
    // sending the form again.
    expect(await world.requests(account.path)).toHaveLength(1)
  })
})
