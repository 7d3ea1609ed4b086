/*
 * Takes a new parent through onboarding by bank sign-in, from the first refusals to the first
 * card. Answers queued in the world make single steps fail, and the same page must recover from
 * them without a fresh start. The steps build on each other: the bank's data fill the profile, the
 * tax answers follow, then the terms, and the recorded requests show at the end what was sent and
 * how often.
 */
import type {Page} from '@playwright/test'
import {button, heading} from './support/find'
import {readTerms} from './support/terms'
import {expect, holdRequests, test} from './support/test'

test.slow()

/**
 * The exact match matters for short answers: a loose "No" would also find longer texts that
 * contain these letters.
 */
const choose = async (page: Page, question: string, answer: string) => {
  await page.getByRole('button', {name: question}).click()
  await page.getByRole('dialog').getByText(answer, {exact: true}).click()
}
/**
 * Shared by the queued answer, the held request and the final count, so that all three speak of
 * the same call.
 */
const onboarding = {method: 'POST', path: '/users/parent-onboarding/vql'}

/**
 * The bank's form lives in a frame, which the page's own locators don't reach into. Its first
 * field is found by either of two labels.
 */
const signInAtBank = async (page: Page) => {
  const bank = page.frameLocator('iframe')
  await bank
    .getByLabel(/name|card/i)
    .first()
    .fill('claire')
  await bank.getByLabel(/password/i).fill('secret')
  await bank.getByRole('button').first().click()
}

/** A busy machine may not hear the first Escape. */
const putAside = (page: Page) =>
  expect(async () => {
    // The press belongs to the repeated part: if the dialog is still there after four seconds, the
    // next round begins with another Escape.
    await page.keyboard.press('Escape')
    await expect(page.getByRole('dialog')).toBeHidden({timeout: 4000})
  }).toPass()

test.use({recipe: {name: 'new-parent'}})

test('a parent whom the bank knows becomes a customer, once', async ({page, world, signIn}) => {
  await signIn(page, 'Claire')
  await button(page, 'Continue').click()
  const continueWithBank = button(page, 'Continue with VQL')

  // Queued just before the press that is to meet it. The later presses of the same button get past
  // this step.
  await world.nextAnswer({
    method: 'GET',
    path: '/users/parent-onboarding-allowed',
    status: 200,
    body: {allowed: false},
  })
  await continueWithBank.click()
  await expect(page.getByText('Maximum Registrations Reached')).toBeVisible()
  await putAside(page)
  await world.nextAnswer({
    method: 'POST',
    path: '/funding/kyc',
    status: 403,
    body: {type: 'EXISTING_ACCOUNT'},
  })
  await continueWithBank.click()
  await signInAtBank(page)
  await expect(page.getByText('Bank Account Already in Use')).toBeVisible()
  await putAside(page)
  await continueWithBank.click()
  await signInAtBank(page)

  await expect(page.getByText('May 17, 1984')).toBeVisible()
  await expect(page.getByText('Teacher')).toBeVisible()
  await button(page, 'Continue').click()
  await expect(page.getByRole('textbox', {name: 'City'})).toHaveValue('Montréal')
  await button(page, 'Confirm').click()
  await button(page, 'Next').click()

  await choose(page, 'Are you a resident of Canada', 'Yes')
  await choose(page, 'Select the Province', 'Quebec')
  await choose(page, 'Are you a resident of any foreign country', 'Yes')
  // Foreign residence blocks the way on, and changing the answer to "No" opens it again.
  await expect(button(page, 'Next')).toBeDisabled()
  await choose(page, 'Are you a resident of any foreign country', 'No')
  await button(page, 'Next').click()

  const accept = button(page, 'Accept & Continue')
  await readTerms(page, accept)
  // Two failures are laid out ahead: the answer to the onboarding gets lost, and the first card
  // request ends with 500. Neither may keep the parent from the success page.
  await world.nextAnswer({...onboarding, losesAnswer: true})
  await world.nextAnswer({method: 'POST', path: '/cards', status: 500})
  // Holding the request keeps the page waiting while Back and Escape are tried; letGo must come
  // after both, or they would meet a finished page.
  const letGo = await holdRequests(page, onboarding.path)
  await accept.click()
  // Nobody leaves it without knowing that they are a customer now.
  await page.goBack()
  await page.keyboard.press('Escape')
  letGo()
  await expect(page.getByText("You're All Set!")).toBeVisible()
  await expect(heading(page, 'Registration Complete')).toHaveAccessibleDescription(/^You're All Set!/)
  await page.goBack()
  // An array given to toMatchObject must also match in length, so a second onboarding request
  // would fail here. "Quebec", chosen above, is sent as QC.
  expect(await world.requests(onboarding.path)).toMatchObject([
    {
      body: {
        address: {city: 'Montréal', postalCode: 'H2X 1X2', confirmedAt: expect.any(String)},
        taxation: {canadianResident: true, canadianProvince: 'QC', foreignResident: false},
        occupation: {occupationCode: '025', jobTitle: ''},
      },
    },
  ])
  await button(page, 'Get Started').click()
  await expect(page.getByRole('tab', {name: 'Wallet'})).toBeVisible()
  // The card that couldn't be made before.
  await expect
    .poll(async () => (await world.requests('/cards', 'POST')).map(({status}) => status))
    .toEqual([500, 200])
})
