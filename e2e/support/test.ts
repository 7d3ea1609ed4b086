import {randomUUID} from 'node:crypto'
import {expect, test as base, type BrowserContext, type Page} from '@playwright/test'
import {rememberOnDevice} from './deviceFlags'
import {followPictures} from './pictures'
import {SandboxWorld, type Recipe} from './SandboxWorld'
import {expectNoSecrets, followTraces} from './traces'

export {expect}

interface Fixtures {
  /** `test.use({recipe: {name: 'family-with-two-kids'}})` */
  recipe: Recipe
  world: SandboxWorld
  signIn: SignIn
  /** For somebody else in the same world. */
  openPhone: () => Promise<Page>
}

/** At a first visit introductions lie over Home and the tabs. */
type SignIn = (page: Page, who: string, options?: {isFirstVisit?: boolean}) => Promise<void>

/** As on every start after the first one. */
export const passFirstLaunch = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('@hasUserOnboarded:key', 'true'))

/** Until the configuration has come, the screen may be one of the other generation. That one stays once somebody is in it. */
export const openSignIn = async (page: Page) => {
  const configured = page.waitForResponse('**/config', {timeout: 5_000}).catch(() => undefined)
  await page.goto('/signin')
  await configured
}

/** From the sign-in screen to whatever follows it. */
export const signInAs = async (
  page: Page,
  world: SandboxWorld,
  who: string,
  {isFirstVisit = false}: Parameters<SignIn>[2] = {},
) => {
  const {email, password} = await world.account(who)
  await passFirstLaunch(page)
  if (!isFirstVisit) await rememberOnDevice(page)
  await openSignIn(page)
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', {exact: true}).fill(password)
  const button = page.getByRole('button', {name: 'Log In'})
  await button.click()
  await expect(button).toBeHidden()
}

/**
 * Keeps requests back until the returned function is called: for what people do meanwhile. A delay could be over before
 * a busy machine has done it.
 */
export const holdRequests = async (page: Page, path: string) => {
  let letGo = () => {}
  const isOver = new Promise<void>((done) => (letGo = done))
  await page.route(`**${path}`, async (route) => {
    await isOver
    await route.fallback()
  })
  return letGo
}

/** Nobody presses one button after another this soon; the application would take it for a double tap. */
const BETWEEN_PRESSES = 600
const calmed = new WeakSet<object>()
let lastPress = 0

const calm = (prototype: object, names: string[]) => {
  if (calmed.has(prototype)) return
  calmed.add(prototype)
  const methods = prototype as Record<string, (...args: unknown[]) => Promise<unknown>>
  for (const name of names) {
    const press = methods[name]
    methods[name] = async function (this: unknown, ...args) {
      const early = lastPress + BETWEEN_PRESSES - Date.now()
      if (early > 0) await new Promise((done) => setTimeout(done, early))
      const result = await press.apply(this, args)
      lastPress = Date.now()
      return result
    }
  }
}

/** Every test lives in a world of its own, so that all can run side by side. */
export const test = base.extend<Fixtures>({
  recipe: [{name: 'family'}, {option: true}],

  page: async ({page, world}, use) => {
    calm(Object.getPrototypeOf(page), ['goBack'])
    calm(Object.getPrototypeOf(page.locator('body')), ['click', 'dblclick'])
    const readTraces = followTraces(page)
    const expectSharpPictures = await followPictures(page)
    await use(page)
    expectSharpPictures()
    if (page.url().startsWith('http')) expectNoSecrets(await readTraces(), await world.requests())
  },

  world: [
    async ({recipe, context, baseURL, timezoneId}, use) => {
      if (!baseURL) throw new Error('The configuration gives no address of the sandbox')
      const world = new SandboxWorld(baseURL, randomUUID())
      await world.make({timeZone: timezoneId, ...recipe})
      await context.addCookies([{name: 'sandbox-world', value: world.key, url: baseURL}])
      await use(world)
      await world.remove()
    },
    {auto: true},
  ],

  signIn: ({world}, use) => use((page, who, options) => signInAs(page, world, who, options)),

  openPhone: async ({browser, context}, use) => {
    const phones: BrowserContext[] = []
    await use(async () => {
      const phone = await browser.newContext()
      phones.push(phone)
      await phone.addCookies(await context.cookies())
      return phone.newPage()
    })
    await Promise.all(phones.map((phone) => phone.close()))
  },
})
