/*
 * Takes a new customer through proving who they are with photographs, using a camera whose picture
 * the tests choose. `pointCamera` holds up a picture, opens the camera and waits for its dialog,
 * and the closing of that dialog tells that a photograph was taken. One test goes from sign-up to
 * an open wallet and then searches what was left behind for personal data. The other starts with
 * the camera refused and goes on once it is allowed.
 */
import type {Page} from '@playwright/test'
import {cameraArgs, holdUp, refuseCamera, watchCameras} from './support/camera'
import {rememberOnDevice} from './support/deviceFlags'
import {button, field} from './support/find'
import type {SandboxWorld} from './support/SandboxWorld'
import {fillInSignUp, PASSWORD} from './support/signUp'
import {readTerms} from './support/terms'
import {expect, passFirstLaunch, test} from './support/test'
import {followTraces} from './support/traces'

test.slow()

// The camera arguments count only when the browser is launched, which happens once per worker,
// hence the scope. They are added to the arguments already set, which would otherwise be lost.
test.use({
  launchOptions: [
    ({launchOptions}, use) => use({...launchOptions, args: [...(launchOptions.args ?? []), ...cameraArgs]}),
    {scope: 'worker'},
  ],
})

const heading = (page: Page, name: string) => page.getByRole('heading', {name})
/**
 * The exact match is needed for short answers: "No" would otherwise also match longer texts that
 * contain it.
 */
const choose = async (page: Page, question: string, answer: string) => {
  await page.getByRole('button', {name: question}).click()
  await page.getByRole('dialog').getByText(answer, {exact: true}).click()
}

const signUp = async (page: Page, world: SandboxWorld) => {
  await fillInSignUp(page, 'Camille')
  await button(page, 'I Agree, Sign Me Up').click()
  // The passcode is fetched before `fill` does any waiting of its own. Waiting for the field first
  // makes sure that the sign-up has gone far enough for a code to exist.
  await field(page, 'input passcode').waitFor()
  await field(page, 'input passcode').fill(await world.passcode())
}

const signIn = async (page: Page) => {
  // The address isn't typed here. It has to be there already from the sign-up, both after Skip and
  // after the finished verification.
  await expect(field(page, 'Your Email')).toHaveValue('camille@zunto.example')
  await field(page, 'Password').fill(PASSWORD)
  await button(page, 'Log In').click()
}

const pointCamera = async (page: Page, at: Parameters<typeof holdUp>[0]) => {
  // The picture is chosen before Next opens the camera, so the picture held up before it is never
  // the first to be seen.
  await holdUp(at)
  await button(page, 'Next').click()
  await expect(page.getByRole('dialog')).toBeVisible()
}

test.describe('with a camera', () => {
  test.use({permissions: ['camera'], recipe: {name: 'family', flags: {ONBOARDING_PHASE_1: true}}})

  test('a stranger becomes a customer with a licence and a selfie, and leaves no trace of them', async ({
    page,
    world,
  }) => {
    // Both watchers start before the first page loads, so that nothing written or opened early on
    // escapes them.
    const readTraces = followTraces(page)
    const cameras = await watchCameras(page)
    // Nobody presses Capture in this test. The dialog has to close by itself once the picture is
    // found good.
    const isPhotographed = () => expect(page.getByRole('dialog')).toBeHidden()

    await passFirstLaunch(page)
    await rememberOnDevice(page)
    await signUp(page, world)
    // Proving one's identity is put off here and taken up again after a new sign-in, which must
    // lead back to it.
    await button(page, 'Skip').click()
    await button(page, 'Back to Login').click()
    await signIn(page)
    await button(page, 'Continue').click()
    await button(page, 'Continue with your Government ID').click()
    await button(page, 'Next').click()
    await button(page, "Driver's License").click()

    await expect(heading(page, 'Driver’s License - Front')).toBeVisible()
    await pointCamera(page, 'licence-front')
    await isPhotographed()
    await expect(heading(page, 'Driver’s License - Back')).toBeVisible()
    await pointCamera(page, 'licence-back')
    await isPhotographed()
    await expect(heading(page, 'Take A Selfie')).toBeVisible()
    await pointCamera(page, 'selfie')
    await isPhotographed()
    // This is asked after the last photograph, when no camera may be running any more.
    expect(await cameras.areReleased()).toBe(true)

    await expect(page.getByText('Camille Spécimen')).toBeVisible()
    await expect(page.getByText('April 12, 1988')).toBeVisible()
    await button(page, 'Next').click()
    // The city was never typed: it arrives filled in after the licence was photographed, and
    // reaches the service in the request checked below.
    await expect(field(page, 'City')).toHaveValue('Montréal')
    await button(page, 'Confirm').click()
    await choose(page, 'Occupation', 'Education')
    await button(page, 'Confirm').click()
    await choose(page, 'Are you a resident of Canada', 'Yes')
    await choose(page, 'Select the Province', 'Quebec')
    await choose(page, 'Are you a resident of any foreign country', 'No')
    await button(page, 'Next').click()
    await readTerms(page, button(page, 'Accept & Continue'))
    await button(page, 'Accept & Continue').click()
    await expect(page.getByText('Your ID has been verified!')).toBeVisible()
    await button(page, 'Done').click()
    await signIn(page)
    await page.getByRole('tab', {name: 'Wallet'}).click()
    // Until the history has come, sums of $0.00 stand in for it.
    await expect(page.getByText('Add money to your Zunto Wallet')).toBeVisible()
    await expect(page.getByText('$0.00').filter({visible: true})).toBeVisible()
    expect(await world.requests('/idv/verify')).toHaveLength(1)
    // An array must match in length too, so this also proves that the card was ordered only once.
    expect(await world.requests('/cards', 'POST')).toMatchObject([{status: 200}])

    const [{body}] = await world.requests('/users/parent-onboarding/idv')
    // The province chosen as Quebec is sent by its code, QC.
    expect(body).toMatchObject({address: {city: 'Montréal'}, taxation: {canadianProvince: 'QC'}})
    const traces = await readTraces()
    // These strings must not turn up in what `followTraces` gathered. One is the birth date, which
    // the page itself showed as April 12, 1988.
    for (const secret of ['/9j/', 'ANSI', 'S0000-120488-01', '1988-04-12', 'canadianResident'])
      expect(traces).not.toContain(secret)
  })
})

test.describe('while the camera is refused', () => {
  test.use({recipe: {name: 'new-parent'}})

  // The fixture is renamed because the file has a `signIn` of its own, which it would hide.
  test('there is a way on, and a passport can be photographed once it is allowed', async ({
    page,
    signIn: signInAs,
  }) => {
    // The way is walked twice, once while the camera is refused and once after. Closing the
    // question must therefore lead back to the choice of a government ID.
    const takePassport = async () => {
      await button(page, 'Continue with your Government ID').click()
      await button(page, 'Next').click()
      await button(page, 'Passport').click()
      await expect(heading(page, 'Passport')).toBeVisible()
    }
    // The refusal is set up before the app loads. The returned function lifts it later, within the
    // same session.
    const allowCamera = await refuseCamera(page)
    await signInAs(page, 'Claire')
    await button(page, 'Continue').click()
    await takePassport()
    await button(page, 'Next').click()
    const question = page.getByRole('alertdialog', {name: 'Enable Camera Access'})
    await question.getByRole('button', {name: 'Close'}).click()

    await allowCamera()
    await takePassport()
    // A face is held up where a passport is wanted. The dialog must still be open to be cancelled,
    // so no photograph was taken of it.
    await pointCamera(page, 'selfie')
    await button(page, 'Cancel').click()
    // The old dialog has to be gone first, or the check in `pointCamera` for an open one could be
    // met by it.
    await expect(page.getByRole('dialog', {name: 'Passport'})).toBeHidden()
    await pointCamera(page, 'passport')
    await button(page, 'Capture').click()
    await expect(heading(page, 'Take A Selfie')).toBeVisible()
    await pointCamera(page, 'selfie')
    await expect(page.getByText('Camille Spécimen')).toBeVisible()
  })
})
