/*
 * Checks what the tabs of one browser share, and that people can sign in where storage fails. In
 * the first test two pages of one context belong to different members, and its steps build on each
 * other: who is signed in where, and the remembered address, carry over from one step to the next.
 * The tests after it replace the browser's storage with versions that throw.
 */
import type {Page} from '@playwright/test'
import {rememberOnDevice} from './support/deviceFlags'
import {expect, openSignIn, passFirstLaunch, test} from './support/test'

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
const home = (page: Page) => page.getByRole('tab', {name: 'Home'})
const email = (page: Page) => page.getByLabel('Email')

/**
 * Ends once the Home tab shows, so the caller can go on as a signed-in member.
 */
const logIn = async (page: Page, who: string) => {
  await email(page).fill(`${who}@zunto.example`)
  await page.getByLabel('Password', {exact: true}).fill('Zunto2026!')
  await button(page, 'Log In').click()
  await expect(home(page)).toBeVisible()
}

const logOut = async (page: Page) => {
  await button(page, 'Settings').click()
  await button(page, 'Log Out').click()
  await button(page, 'Yes').click()
  await expect(button(page, 'Log In')).toBeVisible()
}

test('a family shares a browser', async ({page, context}) => {
  await passFirstLaunch(page)
  await rememberOnDevice(page)

  await test.step('an old page, whose files have gone from the server, is loaded anew', async () => {
    // The first load counts 1, and its AppStack file gets a 404. The page has to reload by itself,
    // which counts 2 and lets the file through. A third load would mean that it keeps reloading.
    let loads = 0
    page.on('domcontentloaded', () => (loads += 1))
    await page.route(/\/AppStack-.*\.js/, (route) =>
      loads < 2 ? route.fulfill({status: 404}) : route.fallback(),
    )
    // Waited for from before the page opens, so the answer can't be missed; ok() passes over the
    // 404.
    const members = page.waitForResponse((response) => /\/AppStack-/.test(response.url()) && response.ok())
    await openSignIn(page)
    await members
    expect(loads).toBe(2)
  })

  // A page of the same context, so it shares cookies and storage with the first.
  const other = await context.newPage()
  await openSignIn(other)

  await test.step('what one tab remembers, the other one keeps', async () => {
    await page.getByRole('checkbox', {name: 'Remember me'}).click()
    await logIn(page, 'claire')
    await logIn(other, 'noah')
  })

  await test.step('a dialog in a low window can be closed', async () => {
    await page.setViewportSize({width: 700, height: 400})
    await button(page, 'Settings').click()
    await button(page, 'Withdraw Funds').click()
    const dialog = page.getByRole('dialog', {name: 'How it Works'})
    await dialog.getByRole('button', {name: 'Close'}).click()
    await expect(dialog).toBeHidden()
  })

  await test.step('a member who logs out does so in every tab, and nobody else does', async () => {
    await page.reload()
    // Noah has signed in from the other tab since, without ticking the box, and Claire's address
    // must have outlived that.
    await expect(email(page)).toHaveValue('claire@zunto.example')
    await logIn(page, 'claire')
    await logOut(page)
    // Now both tabs are Noah's. Claire's logging out must have left the other one alone, while
    // Noah's there must end this one too.
    await logIn(page, 'noah')
    await expect(home(other)).toBeVisible()
    await logOut(other)
    await expect(button(page, 'Log In')).toBeVisible()
    await expect(home(page)).toBeHidden()
  })
})

/** A browser that refuses to store anything, and one that has no room left. */
const poorBrowsers: Record<string, () => void> = {
  'that stores nothing': () => {
    // Thrown on reading the property itself, so even looking whether storage exists fails.
    const refuse = () => {
      throw new DOMException('Access is denied', 'SecurityError')
    }
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB'])
      Object.defineProperty(window, name, {get: refuse})
  },
  'that is full': () => {
    const refuse = () => {
      throw new DOMException('The quota has been exceeded', 'QuotaExceededError')
    }
    // Reading still works here; only writing fails.
    Storage.prototype.setItem = refuse
    IDBObjectStore.prototype.put = refuse
  },
}

for (const [name, impoverish] of Object.entries(poorBrowsers))
  test(`people sign in with a browser ${name}`, async ({context, world}) => {
    const page = await context.newPage()
    // Runs before the page's own scripts. The function is sent to the browser as text and can't
    // reach anything outside itself, hence a "refuse" inside each.
    await page.addInitScript(impoverish)
    await page.goto('/')
    await page.getByText('Log In').click()
    await email(page).fill((await world.account('Claire')).email)
    await page.getByLabel('Password', {exact: true}).fill('Zunto2026!')
    await button(page, 'Log In').click()
    await expect(page.getByText('Welcome')).toBeVisible()
  })
