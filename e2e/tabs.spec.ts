/*
 * Walks through the tabs as a parent and as a child, and checks introductions, layout and loading.
 * The lists of visits drive the first tests: they give the order of the tabs, what introduces
 * each, and how many there are. Later tests slow the answers or the processor down, turn the
 * phone, or switch Play off, to see that texts stay put and pages can still be reached.
 */
import type {Page} from '@playwright/test'
import {followTexts} from './support/followTexts'
import {expect, test} from './support/test'

interface Visit {
  tab: string
  /** The titles of what introduces the tab at its first visit. */
  introduction: string[]
}

/**
 * In the order of visiting. Home has to come first, because signing in already opens it and the
 * test doesn't press it.
 */
const PARENT: Visit[] = [
  {tab: 'Home', introduction: ['Welcome to Zunto!', 'Invite Your Kids', 'Add Funds']},
  {tab: 'Wallet', introduction: []},
  {tab: 'Spend', introduction: ['React to Kids’ Spending']},
  {tab: 'Earn', introduction: ['Assign Tasks. Set Allowance.']},
  {tab: 'Play', introduction: ['Play and Learn']},
]

const CHILD: Visit[] = [
  {tab: 'Home', introduction: []},
  {tab: 'Wallet', introduction: ['ZUNTO SMART CASH CARD', 'Track your Spending']},
  {tab: 'Earn', introduction: ['Pay Day']},
  {tab: 'Play', introduction: ['Play and Learn']},
]

const gotIt = (page: Page) => page.getByRole('button', {name: 'Got it'})

/**
 * The first title names the dialog, the later ones are headings reached with Next. Three titles
 * take two turns before "Got it". With no titles it only checks that no introduction is showing.
 */
const readIntroduction = async (page: Page, titles: readonly string[]) => {
  if (titles.length > 0) await expect(page.getByRole('dialog', {name: titles[0]})).toBeVisible()
  // A page that still slides in isn't turned, and on a busy machine it slides for long.
  for (const title of titles.slice(1))
    await expect(async () => {
      // Pressed again on each try: a press during the slide is lost, and waiting longer for the
      // heading wouldn't bring it back.
      await page.getByRole('button', {name: 'Next'}).click()
      await expect(page.getByRole('heading', {name: title})).toBeInViewport({timeout: 4000})
    }).toPass()
  if (titles.length > 0) await gotIt(page).click()
  await expect(gotIt(page)).toBeHidden()
}

for (const [who, visits] of [
  ['Claire', PARENT],
  ['Noah', CHILD],
] as const) {
  test(`${who} is introduced to each tab once`, async ({page, signIn}) => {
    test.slow()
    const tab = (name: string) => page.getByRole('tab', {name})
    await signIn(page, who, {isFirstVisit: true})
    for (const {tab: name, introduction} of visits) {
      if (name !== 'Home') await tab(name).click()
      // Sooner, a press of the button above the tab would be the second of two quick taps.
      await page.waitForTimeout(400)
      await readIntroduction(page, introduction)
      await expect(tab(name)).toHaveAttribute('aria-selected', 'true')
      // Titles of weeks, such as "MARCH 2 - 8". A title that stands there twice is dropped by the
      // Set, so the two lists differ and the check fails.
      const weeks = await page
        .getByText(/^[A-Z]+ \d+ - /)
        .filter({visible: true})
        .allTextContents()
      expect(weeks, 'each week has one title').toEqual([...new Set(weeks)])
    }
    // Five for Claire and four for Noah, so a tab too many is noticed as well.
    await expect(page.getByRole('tab')).toHaveCount(visits.length)

    // No first visit this time: an introduction that came back would still show its button after
    // the round.
    await signIn(page, who)
    for (const {tab: name} of visits) {
      await tab(name).click()
      await expect(tab(name)).toHaveAttribute('aria-selected', 'true')
    }
    await expect(gotIt(page)).toBeHidden()

    // As on a phone that is folded, or told to show everything larger.
    await page.setViewportSize({width: 320, height: 700})
    // Play is the last tab of both lists, the first to be pushed out of a narrow window. A ratio
    // of 1 asks for all of it.
    await expect(tab('Play')).toBeInViewport({ratio: 1})
    if (who !== 'Noah') return
    await tab('Wallet').click()
    await expect(page.locator('img[src*="zuntoVisaCard"]').first()).toBeInViewport({ratio: 1})
  })
}

for (const [who, tabs] of [
  ['Claire', ['Wallet', 'Spend', 'Earn', 'Play']],
  ['Noah', ['Wallet', 'Earn', 'Play']],
] as const)
  test(`nothing that ${who} already reads moves while the rest of a tab is loading`, async ({
    page,
    world,
    signIn,
  }) => {
    // A child asks for its own things without an id, a parent for those of a child: "/play"
    // against "/users/:id/play".
    const own = who === 'Noah' ? '' : '/users/:id'
    // Armed before signing in, because Home asks for it as soon as it opens.
    await world.nextAnswer({method: 'GET', path: `${own}/task-payouts/active`, delay: 2000})
    await signIn(page, who)
    const movesOf = await followTexts(page)
    // Longer than the delay of 2000, so the late answer has arrived and had its chance to push
    // texts about.
    await page.waitForTimeout(2500)
    expect(await movesOf(), 'Home').toEqual([])
    // What stands above comes last.
    for (const [path, delay] of [
      ['/transactions/upcoming', 1500],
      ['/interac/requests', 1200],
      ['/users/:id/allowance', 900],
      [`${own}/play`, 900],
      ['/users/:id/transactions', 300],
    ] as const)
      await world.nextAnswer({method: 'GET', path, delay})
    // The delays are armed before the first press, since a tab may ask at once. The longest, 1500,
    // ends well within the wait of 2500.
    for (const tab of tabs) {
      await page.getByRole('tab', {name: tab}).click()
      await page.waitForTimeout(2500)
      expect(await movesOf(), tab).toEqual([])
    }
  })

test('whoever presses Next before a slow phone has drawn the page still gets there', async ({
  page,
  signIn,
}) => {
  await signIn(page, 'Claire', {isFirstVisit: true})
  // The DevTools protocol is there in Chromium only.
  const devtools = await page.context().newCDPSession(page)
  // Twenty times slower, until Next has been pressed; the page then has to catch up at normal
  // speed.
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: 20})
  await page.getByRole('button', {name: 'Next'}).click()
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: 1})
  await expect(page.getByRole('heading', {name: 'Invite Your Kids'})).toBeInViewport()
})

test('an introduction can still be read once the phone is turned', async ({page, signIn}) => {
  await signIn(page, 'Noah', {isFirstVisit: true})
  await page.getByRole('tab', {name: 'Earn'}).click()
  const title = page.getByRole('heading', {name: 'Pay Day'})
  await expect(title).toBeInViewport({ratio: 1})
  // From upright to lying: only 375 pixels of height are left for the title and the text under it.
  await page.setViewportSize({width: 812, height: 375})
  await expect(title).toBeInViewport({ratio: 1})
  await expect(page.getByText('Get paid for completed tasks')).toBeInViewport()
})

test.describe('before Play is released', () => {
  // Holds for this group alone; the tests above keep their own world.
  test.use({recipe: {name: 'features-off'}})

  for (const [who, text] of [
    ['Claire', 'A fun way for your kids to learn money basics'],
    ['Noah', 'a fun way to learn money basics'],
  ] as const)
    test(`its tab promises it to ${who}`, async ({page, signIn}) => {
      await signIn(page, who)
      await page.getByRole('tab', {name: 'Play'}).click()
      await expect(page.getByText(`Introducing Zunto Play - ${text}`)).toBeVisible()
    })
})
