/*
 * Drives the passcode screen that a parent meets after signing in while her registration is still
 * pending. The page shows what she can type and read, and the world object supplies the code that
 * was sent, moves the clock and lists the requests that arrived. The first test goes from a
 * malformed code through a wrong and an expired one to a fresh one, then signs out and searches
 * what the browser kept for secrets gathered on the way. The tests with tighter limits run into
 * the two dead ends.
 */
import type {Page} from '@playwright/test'
import {expect, openSignIn, test} from './support/test'

const code = (page: Page) => page.getByRole('textbox', {name: 'input passcode'})
const resend = (page: Page) => page.getByRole('link', {name: 'Resend Code'})

test.use({recipe: {name: 'new-parent', parent: {registrationStatus: 'pendingActivation'}}})

test('a parent proves her address, signs out and leaves no secret behind', async ({page, world, signIn}) => {
  // Both listeners are attached before signing in, so that nothing logged or answered during the
  // sign-in is missed.
  const said: string[] = []
  page.on('console', (message) => said.push(message.text()))
  const secrets = ['Zunto2026!']
  page.on('response', async (response) => {
    if (!response.url().endsWith('/users/login')) return
    const {accessToken, refreshToken} = await response.json()
    secrets.push(accessToken, refreshToken)
  })

  await signIn(page, 'Claire')
  const first = await world.passcode()
  // The guess must differ from the real code: if that happens to be 1234, 4321 is tried instead.
  const wrong = first === '1234' ? '4321' : '1234'
  // This entry is stopped by the form itself, which is why it is absent from the list of sent
  // codes further down.
  await code(page).fill('12a4')
  await expect(page.getByText('Code must be 4 digits.')).toBeVisible()
  await code(page).fill(wrong)
  await expect(page.getByText('Sorry, you’ve entered the wrong code. Please try again.')).toBeVisible()

  // Six minutes are one more than the five that the page promises for a code.
  await world.clock.advance({minutes: 6})
  await code(page).fill(first)
  await expect(page.getByText('Your code has expired.')).toBeVisible()
  await resend(page).click()
  await expect(page.getByText('We’ve sent a new code to your email.')).toBeVisible()
  await expect(page.getByText('Passcode will expire in 5 minutes.')).toBeVisible()
  await expect(code(page)).toHaveValue('')

  const second = await world.passcode()
  // With a code of 5678 the field gets ' 56 78', and the request must still carry 5678. Filling
  // the field is enough to send it.
  await code(page).fill(` ${second.slice(0, 2)} ${second.slice(2)}`)
  await page.getByRole('button', {name: 'Skip'}).click()
  await page.getByRole('button', {name: 'Back to Login'}).click()
  const sent = (await world.requests('/otp/activate')).map(({body}) => body.code)
  // The request carries numbers, so a code such as 0123 is compared as 123.
  expect(sent).toEqual([Number(wrong), Number(first), Number(second)])
  await expect(page.getByRole('textbox', {name: 'Your Email'})).toHaveValue('claire@zunto.example')
  await expect(page.getByRole('textbox', {name: 'Password'})).toHaveValue('')

  // This function runs in the browser and can't reach the test's variables, so its helpers are
  // defined inside it.
  const left = await page.evaluate(async () => {
    const readAll = (store: IDBObjectStore) =>
      new Promise<unknown[]>((resolve, reject) => {
        const request = store.getAll()
        request.onsuccess = () => resolve(request.result)
        request.onerror = () => reject(request.error)
      })
    const open = (name: string) =>
      new Promise<IDBDatabase>((resolve, reject) => {
        const request = indexedDB.open(name)
        request.onsuccess = () => resolve(request.result)
        request.onerror = () => reject(request.error)
      })
    // Used as the replacer of JSON.stringify, which would otherwise write an ArrayBuffer as {} and
    // hide its content. Decoded this way, plain ASCII text within the bytes stays searchable.
    const asText = (_key: string, value: unknown) =>
      value instanceof ArrayBuffer || ArrayBuffer.isView(value)
        ? new TextDecoder('latin1').decode(value as ArrayBuffer)
        : value
    const records: unknown[] = []
    for (const {name} of await indexedDB.databases()) {
      const database = await open(name ?? '')
      for (const store of database.objectStoreNames)
        records.push(await readAll(database.transaction(store).objectStore(store)))
    }
    const {localStorage, sessionStorage, history} = window
    return JSON.stringify([records, localStorage, sessionStorage, history.state, document.cookie], asText)
  })
  // The password and two tokens make three. Without this check the search would also pass if the
  // login answer had never been collected.
  expect(secrets).toHaveLength(3)
  for (const secret of secrets) expect([page.url(), left, ...said].join('\n')).not.toContain(secret)
})

test.describe('too often', () => {
  // Replaces the recipe set for the whole file, for the tests of this group only.
  test.use({
    recipe: {
      name: 'new-parent',
      parent: {registrationStatus: 'pendingActivation'},
      limits: {wrongPasscodes: 2, passcodeResends: 1},
    },
  })

  test('wrong codes end where only support helps', async ({page, world, signIn}) => {
    await signIn(page, 'Claire')
    const [{code: right}] = await world.outbox()
    // The right code can equal one of the three at most, so two wrong ones are left, just as many
    // as the limit.
    const wrong = ['1111', '2222', '3333'].filter((each) => each !== right)
    await code(page).fill(wrong[0])
    await expect(page.getByText(/entered the wrong code/)).toBeVisible()
    await code(page).fill(wrong[1])
    const end = page.getByRole('heading', {name: 'TOO MANY INCORRECT PASSCODES'})
    await expect(end).toBeVisible()
    // Neither going back nor signing in afresh may lead out of this end.
    await page.goBack()
    await expect(end).toBeVisible()

    await openSignIn(page)
    await page.getByLabel('Email').fill('claire@zunto.example')
    await page.getByLabel('Password', {exact: true}).fill('Zunto2026!')
    await page.getByRole('button', {name: 'Log In'}).click()
    await expect(end).toBeVisible()
  })

  test('codes asked for end there, too', async ({page, signIn}) => {
    await signIn(page, 'Claire')
    // One resend is allowed, so the first press still brings a code and the second one ends here.
    await resend(page).click()
    await expect(page.getByText('We’ve sent a new code to your email.')).toBeVisible()
    await resend(page).click()
    await expect(page.getByRole('heading', {name: 'TOO MANY CODES SENT'})).toBeVisible()
  })
})
