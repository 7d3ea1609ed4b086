/*
 * Walks through the screens at two phone sizes and checks, before the first step and after each
 * one, that there is room for the phone's bars. The walks are lists of small actions for somebody
 * signed out, for a parent and for a child. A step starts on the screen where the one before it
 * ended, so the order within a list matters.
 */
import type {Page} from '@playwright/test'
import {phones} from '../sandbox/phones'
import {expectRoomForBars} from './support/phones'
import {expect, test} from './support/test'

/**
 * A name given as a string matches part of a label too, so several buttons may fit. Taking the
 * first avoids Playwright's refusal to click when there is more than one.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).first().click()
const open = (page: Page, tab: string) => page.getByRole('tab', {name: tab}).click()
const back = (page: Page) => press(page, 'Back')

type Step = (page: Page) => Promise<void>

const SIGNED_OUT: Step[] = [
  (page) => press(page, /create a parent account/),
  (page) => press(page, 'Get Started'),
  async (page) => void (await page.goto('/signin')),
  (page) => page.getByText('Forgot Password').click(),
]

/**
 * Opening and closing are separate steps, so that the room is checked with the introduction on
 * screen and again without it.
 */
const introduced = (tab: string): Step[] => [(page) => open(page, tab), (page) => press(page, 'Got it')]

const PARENT: Step[] = [
  (page) => press(page, 'Next'),
  (page) => press(page, 'Next'),
  (page) => press(page, 'Got it'),
  (page) => press(page, 'Send money'),
  back,
  (page) => press(page, 'Set a task'),
  (page) => press(page, 'Close'),
  (page) => open(page, 'Wallet'),
  ...introduced('Earn'),
  ...introduced('Play'),
  ...introduced('Spend'),
  (page) => press(page, /^React to/),
]

const CHILD: Step[] = [
  (page) => open(page, 'Wallet'),
  (page) => press(page, 'Next'),
  (page) => press(page, 'Got it'),
  ...introduced('Earn'),
  ...introduced('Play'),
  (page) => press(page, 'Get Started'),
  async (page) => {
    const start = page.getByRole('button', {name: "Let's Go!"})
    // The number of pages is not fixed here. isVisible answers at once without waiting, so Next is
    // pressed until the last button shows.
    while (!(await start.isVisible())) await press(page, 'Next')
    await start.click()
  },
  // Any answer brings up the sheet.
  (page) => page.getByRole('main').getByRole('button').last().click(),
  (page) => page.getByRole('button', {expanded: false}).click(),
]

for (const name of ['iphone', 'android-small'] as const) {
  const phone = phones[name]
  const walk = async (page: Page, steps: Step[]) => {
    await expectRoomForBars(page, phone)
    for (const step of steps) {
      await step(page)
      await expectRoomForBars(page, phone)
    }
  }

  test.describe(`on a phone: ${name}`, () => {
    // The setting and the viewport come from the same name, so the sandbox and the browser agree
    // on the phone.
    test.use({recipe: {settings: {PHONE: name}}, viewport: {width: phone.width, height: phone.height}})

    test('pages keep clear of the bars before anybody has signed in', async ({page}) => {
      await page.goto('/')
      // Makes sure that the first page is there before it is measured.
      await expect(page.getByRole('button', {name: /create a parent account/})).toBeVisible()
      await walk(page, SIGNED_OUT)
    })

    for (const [who, steps] of [
      ['Claire', PARENT],
      ['Noah', CHILD],
    ] as const)
      test(`pages, sheets and bubbles keep clear of the bars for ${who}`, async ({page, signIn}) => {
        // The lists begin with the introductions of a first visit, and their first presses would
        // find no button without this option.
        await signIn(page, who, {isFirstVisit: true})
        await walk(page, steps)
      })
  })
}
