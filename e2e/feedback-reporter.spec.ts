/*
 * Follows the feedback tool from the ten taps that unlock it to the issues that arrive in the
 * tracker. The test is one long story whose steps build on each other: unlocking, a report above
 * an open dialog, linking an account, a report that is refused and retried, and one that fails
 * after it was closed. The tracker's answers are failed or held on purpose, to catch the moments
 * in which a report could be lost, doubled or sent without its files.
 */
import type {Page} from '@playwright/test'
import {expect, holdRequests, test} from './support/test'

const ISSUE = '/tracker/rest/api/3/issue'

const report = (page: Page) => page.getByRole('dialog', {name: 'Feedback', exact: true})
/**
 * Exact names keep a short one such as 'Report' from matching longer button names that contain it.
 */
const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click()

const takeScreenshot = async (page: Page) => {
  await press(page, 'Take a screenshot')
  await expect(report(page)).toBeVisible()
}

const write = async (page: Page, title: string, description: string) => {
  await page.getByLabel('Title').fill(title)
  await page.getByLabel('Description').fill(description)
}

/** The next upload leaves the device only when the test lets it. */
const holdUpload = async (page: Page) => {
  // A promise runs its executor at once, so goOn is already the real release when it is returned;
  // the empty function merely satisfies the type. After the release, later uploads pass straight
  // through, since they wait for the same settled promise.
  let goOn = () => {}
  const allowed = new Promise<void>((resolve) => {
    goOn = resolve
  })
  // The pattern covers attachments alone, so the issue itself is still created while its files
  // wait.
  await page.route(`**${ISSUE}/*/attachments`, async (route) => {
    await allowed
    await route.continue()
  })
  return {goOn}
}

test('ten taps turn screenshots into issues, which arrive whatever happens', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(page, 'Claire')
  await press(page, 'Settings')
  for (let tap = 1; tap <= 10; tap += 1) {
    // Checked before every tap, so unlocking after nine or fewer would fail the test.
    await expect(page.getByRole('button', {name: 'Take a screenshot'})).toBeHidden()
    await page.getByText(/^App Version/).click()
  }
  await page.getByRole('alertdialog', {name: 'DUZA'}).getByRole('button', {name: 'Okay'}).click()

  await test.step('a report stands above the dialog that it shows', async () => {
    // The question about logging out stays open beneath the report. Answering it afterwards shows
    // that closing the report left it usable.
    await page.getByText('Log Out').click()
    const no = page.getByRole('button', {name: 'No', exact: true})
    await expect(no).toBeVisible()
    await takeScreenshot(page)
    await page.getByRole('button', {name: /^Attachments/}).click()
    await press(page, 'Close')
    await no.click()
  })

  await test.step('the issue tracker is linked once', async () => {
    await takeScreenshot(page)
    await expect(page.getByRole('button', {name: 'Report', exact: true})).toBeHidden()
    await page.getByLabel('Username').fill('Tester@zunto.example')
    await page.getByLabel('API token').fill('tester-token')
    await press(page, 'Link Account')
    // The name was typed with a capital T and is shown in lower case.
    await expect(page.getByText('Linked account: tester@zunto.example')).toBeVisible()
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('tester-token')
  })

  await test.step('a refused report is tried again, and a closed one still uploads', async () => {
    await press(page, 'Report')
    await expect(page.getByText('Title is required')).toBeVisible()
    await expect(page.getByText('Description is required')).toBeVisible()
    await write(page, 'Wrong colour', 'It is green.')
    const issueType = page.getByRole('combobox', {name: 'Issue type'})
    await issueType.press('Enter')
    // Opening the list moves the focus into its search field, and Escape has to bring it back to
    // the control that opened it.
    await expect(page.getByLabel('Search')).toBeFocused()
    await page.keyboard.type('bug')
    await page.keyboard.press('Escape')
    await expect(issueType).toBeFocused()
    await page.getByRole('button', {name: /^Attachments/}).click()
    await page.getByRole('checkbox', {name: 'Breadcrumbs'}).click()

    await world.nextAnswer({method: 'POST', path: ISSUE, status: 500})
    await press(page, 'Report')
    await expect(page.getByText(/report couldn’t be sent/)).toBeVisible()
    // Set up after the refused attempt and before the next one, so that the first upload there is
    // gets held.
    const upload = await holdUpload(page)
    await press(page, 'Try again')
    await expect(page.getByText('Issue ID: ZUN-1')).toBeVisible()
    await expect(page.getByText(/^Uploading attachments/)).toBeVisible()
    await press(page, 'Close')
    await expect(report(page)).toBeHidden()
    // The issue exists and its report is closed, but no file has left yet. Files that appear after
    // the release were therefore uploaded without the dialog.
    expect((await world.issues())[0].files).toHaveLength(0)
    upload.goOn()
    await expect
      .poll(async () => (await world.issues())[0].files.map(({name}) => name))
      .toEqual(['screenshot.png', 'state.json', 'devnotes.txt'])
    // The attempt that got a 500 must not have left an issue of its own.
    const [issue, ...others] = await world.issues()
    expect(others).toHaveLength(0)
    expect(issue).toMatchObject({
      summary: 'Wrong colour',
      description: 'It is green.',
      project: '_Zunto',
      issueType: 'Bug',
    })
    // The first file is the screenshot, an image, so only the other two are decoded as text.
    const texts = issue.files.slice(1).map(({content}) => Buffer.from(content, 'base64').toString())
    // Shows that the files really describe the app's state. Without this, the checks for missing
    // personal data would pass on empty files too.
    expect(texts.join()).toContain('SettingScreen')
    for (const personal of ['Claire', 'claire@', 'Zunto2026!', '632.00', 'Noah', 'tester-token'])
      expect(texts.join()).not.toContain(personal)
  })

  await test.step('whoever closed a report that fails is told, and finds the text in the next one', async () => {
    await takeScreenshot(page)
    await expect(page.getByLabel('Title')).toHaveValue('')
    await write(page, 'Too slow', 'It takes long.')
    await world.nextAnswer({method: 'POST', path: ISSUE, status: 500})
    // Holding the request lets the report be closed while it is still being sent, so the failure
    // arrives when no dialog is left to show it.
    const letGo = await holdRequests(page, ISSUE)
    await press(page, 'Report')
    await press(page, 'Done')
    await expect(page.getByRole('button', {name: 'Done'})).toBeHidden()
    letGo()
    const message = page.getByRole('alertdialog', {name: 'Feedback not sent'})
    await expect(message).toContainText('“Too slow”')
    await message.getByRole('button', {name: 'Not now'}).click()

    await takeScreenshot(page)
    // Text comes back only after a failure: the report that had arrived left an empty form at the
    // start of this step.
    await expect(page.getByLabel('Title')).toHaveValue('Too slow')
    await expect(page.getByLabel('Description')).toHaveValue('It takes long.')
    expect(await world.issues()).toHaveLength(1)
  })
})
