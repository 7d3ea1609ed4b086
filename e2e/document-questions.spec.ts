/*
 * Walks a browser through the questions that remain once a parent's ID document has been checked:
 * home and mailing address, occupation, tax residence and terms. The recipe seeds the finished
 * check, so no camera is involved and both tests begin by signing in as Claire. The first test
 * fills in the forms while chosen requests fail, are held or lose their answer, then compares what
 * was posted with what was typed. The second covers leaving half-way: the back button asks for
 * confirmation, an ended session does not.
 */
import type {Page} from '@playwright/test'
import {button} from './support/find'
import {show} from './support/foreground'
import {readTerms} from './support/terms'
import {expect, holdRequests, test} from './support/test'

test.slow()

/**
 * The question matches as part of the button's name, so its beginning is enough. The answer is
 * exact and sought inside the open dialog, which keeps a short one like 'No' from matching longer
 * texts.
 */
const choose = async (page: Page, question: string, answer: string) => {
  await page.getByRole('button', {name: question}).click()
  await page.getByRole('dialog').getByText(answer, {exact: true}).click()
}
/**
 * Matches part of the label, ignoring case, so 'Postal' is enough. The home and mailing forms
 * share labels, hence the calls with last() further down.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', {name})

/** Everything that the browser would still hold after the page is closed. */
const remembered = (page: Page) =>
  page.evaluate(async () => {
    const databases = await indexedDB.databases()
    return JSON.stringify([{...localStorage}, {...sessionStorage}, document.cookie, location.href, databases])
  })

/**
 * Shared by the injected failures, the held request and the final count, so that all of them
 * concern the same endpoint.
 */
const onboarding = {method: 'POST', path: '/users/parent-onboarding/idv'}
/**
 * Written as a document prints it: capitals, a hyphenated surname, a comma without a space. The
 * test expects tidied forms of it, such as '12 Rue De L’Église Apt 4' for the street.
 */
const checked = {
  idvId: 'idv-early',
  isValid: true,
  createdAt: '2026-01-05T15:00:00Z',
  data: {
    extractedData: {
      name: {fullName: 'CLAIRE TREMBLAY-HÉBERT'},
      dateOfBirth: '1984-05-17',
      address: {
        addressLine1: '12 RUE DE L’ÉGLISE,APT 4',
        city: 'MONTRÉAL',
        country: 'CANADA',
        postalCode: 'H2X 1X2',
        stateProvince: 'QC',
      },
    },
  },
}

// Left after the document had been checked: only the questions remain.
test.use({recipe: {name: 'new-parent', parent: {registrationStatus: 'activated', idv: [checked]}}})

test('a parent whose document is checked declares the rest and becomes a customer, once', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(page, 'Claire')
  await expect(page.getByText('Claire Tremblay Hébert')).toBeVisible()
  await expect(page.getByText('May 17, 1984')).toBeVisible()
  await expect(button(page, 'Back')).toBeHidden()
  await button(page, 'Next').click()

  await expect(field(page, 'Street')).toHaveValue('12 Rue De L’Église Apt 4')
  await expect(field(page, 'City')).toHaveValue('Montréal')
  await page.getByText('Select if your mailing address').click()
  // The second address starts out empty, and Confirm stays disabled until it is filled in.
  await expect(button(page, 'Confirm')).toBeDisabled()
  await field(page, 'Street').last().fill('PO Box 7')
  await field(page, 'City').last().fill('Laval')
  await page.getByRole('button', {name: 'Province'}).last().click()
  await page.getByRole('dialog').getByText('Quebec', {exact: true}).click()
  await field(page, 'Postal').last().fill('h7a 1a1')
  await button(page, 'Confirm').click()

  // From the start, where the mail goes home after all.
  await button(page, 'Back').click()
  await button(page, 'Back').click()
  await button(page, 'Next').click()
  const occupations = '/funding/kyc/occupations'
  // Both the failure and the hold are set before Confirm, because the list may be requested from
  // then on. Holding the request makes the progress bar certain to be seen before the 500 arrives.
  await world.nextAnswer({method: 'GET', path: occupations, status: 500})
  const letGo = await holdRequests(page, occupations)
  await button(page, 'Confirm').click()
  await page.getByRole('button', {name: 'Occupation'}).click()
  await expect(page.getByRole('dialog').getByRole('progressbar')).toBeVisible()
  letGo()
  // The list gives way to the bad news.
  await button(page, 'Try Again').click()
  await page.getByRole('button', {name: 'Occupation'}).click()
  await page.getByRole('radio', {name: 'Owner of a business'}).click()
  // An occupation alone isn't enough here: the job title has to be given as well.
  await expect(button(page, 'Confirm')).toBeDisabled()
  await field(page, 'Job Title').fill('Chocolatière')
  await button(page, 'Confirm').click()

  await choose(page, 'Are you a resident of Canada', 'Yes')
  await choose(page, 'Select the Province', 'Quebec')
  // France is chosen and then the answer turns to 'No'. The body compared at the end has no
  // countries, and toEqual fails on an extra key, so the choice must be dropped.
  await choose(page, 'Are you a resident of any foreign country', 'Yes')
  await page.getByRole('button', {name: 'Select all countries'}).click()
  await page.getByRole('checkbox', {name: 'France'}).click()
  await page.keyboard.press('Escape')
  await choose(page, 'Are you a resident of any foreign country', 'No')
  await button(page, 'Next').click()

  const accept = button(page, 'Accept & Continue')
  await readTerms(page, accept)
  await world.nextAnswer({...onboarding, status: 422})
  await accept.click()
  await button(page, 'Try Again').click()
  await world.nextAnswer({...onboarding, losesAnswer: true})
  const letAnswer = await holdRequests(page, onboarding.path)
  await accept.click()
  // The user goes back while the declaration is still under way. Its outcome must appear all the
  // same, without a question about leaving on top.
  await page.goBack()
  letAnswer()
  await expect(page.getByText('Your ID has been verified!')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  // Once verified, going back must not lead into the answered questions again.
  await page.goBack()
  await expect(button(page, 'Back')).toBeHidden()
  // Fragments cover both the document's capitals and the tidied spelling: 'glise' and 'GLISE' each
  // catch one form of the street.
  expect(await remembered(page)).not.toMatch(/Chocolat|Hébert|HÉBERT|glise|GLISE|H2X|idv-early/)

  await button(page, 'Done').click()
  await expect(page.getByLabel('Email')).toHaveValue('claire@zunto.example')
  const {password} = await world.account('Claire')
  await page.getByLabel('Password', {exact: true}).fill(password)
  await button(page, 'Log In').click()
  await expect(page.getByRole('tab', {name: 'Wallet'})).toBeVisible()

  const declarations = await world.requests(onboarding.path)
  // One post was refused with 422 and one lost its answer. A third would mean that the app
  // declared again instead of finding out that the second had succeeded.
  expect(declarations).toHaveLength(2)
  // The home postal code loses its space, 'H2X 1X2' becoming 'H2X1X2', while the mailing one stays
  // as typed. The time of confirmation varies, so any string will do.
  expect(declarations[1].body).toEqual({
    idvId: 'idv-early',
    address: {
      primaryAddress: '12 Rue De L’Église Apt 4',
      city: 'Montréal',
      country: 'Canada',
      postalCode: 'H2X1X2',
      provinceState: 'QC',
      confirmedAt: expect.any(String),
    },
    mailingAddress: {primaryAddress: 'PO Box 7', city: 'Laval', provinceState: 'QC', postalCode: 'h7a 1a1'},
    occupation: {occupationCode: '054', jobTitle: 'Chocolatière'},
    taxation: {canadianResident: true, canadianProvince: 'QC', foreignResident: false},
  })
  expect(await world.requests('/cards', 'POST')).toHaveLength(1)
})

test('nobody leaves half-way by accident, and an ended session asks nobody', async ({page, signIn}) => {
  // The clock has to be installed before the app starts its timers, or the later jump of fifteen
  // minutes wouldn't reach them.
  await page.clock.install()
  await signIn(page, 'Claire')
  await button(page, 'Next').click()
  await field(page, 'City').fill('Laval')

  const question = page.getByText('Leaving ID Verification will erase all information')
  await page.goBack()
  await expect(question).toBeVisible()
  await button(page, 'No').click()
  await expect(question).toBeHidden()
  await expect(field(page, 'City')).toHaveValue('Laval')
  await page.goBack()
  await button(page, 'Yes').click()
  await expect(page.getByLabel('Email')).toBeVisible()

  await signIn(page, 'Claire')
  await button(page, 'Next').click()
  // The document's city is back, which shows that 'Laval' was discarded on leaving.
  await expect(field(page, 'City')).toHaveValue('Montréal')
  await show(page, 'hidden')
  await page.clock.fastForward(15 * 60_000)
  await show(page, 'visible')
  await page.getByRole('dialog', {name: 'Uh oh!'}).getByRole('button', {name: 'Log In'}).click()
  await expect(page.getByLabel('Email')).toBeVisible()
  // Being sent to the login is no choice of the user's, so the question about leaving must not
  // appear.
  await expect(question).toBeHidden()
})
