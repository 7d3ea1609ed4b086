/*
 * Signs a parent in to a sandbox family and measures in the page how soon Home, a tab and a stack
 * screen appear, and how many cards one changed balance redraws. visitHome sets the order: the
 * family, its cookie and the init scripts before the sign-in page loads, then the route for the
 * transactions, then the press on Log In. The probe hears of React's tree through commits, so the
 * store is read only once Home stands. The caller passes in the function that times presses.
 */
import {installReactProbe} from './reactProbe.mjs'

const CHILDREN = ['Ada', 'Ben', 'Cleo', 'Dan', 'Eva', 'Finn', 'Gus', 'Hana', 'Ivy', 'Jack']
/**
 * The gap in the pattern skips 'Ben': FIRST is 'Ada' and ONE is 'Cleo'.
 */
export const [FIRST, , ONE] = CHILDREN
const FLAGS = {
  shownParentHomeOnboardingInterstitial: true,
  shownParentSpendOnboardingInterstitial: true,
  shownBiometricFeatureIntroduction: true,
}
/** Every title of a week names a month and a span. */
const WEEK = ' - '
const EVERY_DAY = [0, 1, 2, 3, 4, 5, 6]

/** A family of ten children, whose parent has typed the password. */
export const openFamily = async (page, address) => {
  const key = `speed-${Date.now()}`
  const children = CHILDREN.map((firstName) => ({
    firstName,
    allowance: '5.00',
    tasks: [{name: 'Make your bed', days: EVERY_DAY}],
  }))
  await fetch(`${address}/__sandbox/worlds`, {
    method: 'POST',
    headers: {'content-type': 'application/json'},
    body: JSON.stringify({key, parent: {}, children, hasHistory: false}),
  })
  await page.context().addCookies([{name: 'sandbox-world', value: key, url: address}])
  // Init scripts run ahead of the page's own at each navigation, so both have to be registered
  // before goto. React looks for the probe's hook while it loads.
  await page.addInitScript((data) => localStorage.setItem('@zunto', JSON.stringify({data})), FLAGS)
  await page.addInitScript(installReactProbe)
  await page.goto(`${address}/signin`)
  await page.getByLabel('Email').fill('claire@zunto.example')
  // Without exact, a longer label that contains "Password" would match too. The form stays filled
  // in but unsent: firstContent presses the button.
  await page.getByLabel('Password', {exact: true}).fill('Zunto2026!')
}

/** Two a day, the newest first. */
const HISTORY = Array.from({length: 5000}, (_, index) => ({
  transactionId: `speed-${index}`,
  description: `Shop ${index}`,
  amount: -1,
  postedDate: new Date(Date.now() - index * 12 * 3600e3).toISOString(),
  transactionType: 'PURCHASE',
  reactions: [],
}))

/** Whoever's transactions are asked for, these come. */
export const giveHistory = (page) =>
  page.route('**/users/*/transactions', (route) => route.fulfill({json: HISTORY}))

/** From the last answer of the sign-in until Home is drawn. */
const firstContent = async (page) => {
  // The watch starts before the press, so that it can't miss the frame in which Home appears.
  await page.evaluate(() => {
    const look = () => {
      if (document.querySelector('[aria-label="Add funds to Wallet"]')) window.homeDrawn = performance.now()
      else requestAnimationFrame(look)
    }
    look()
  })
  await page.getByRole('button', {name: 'Log In'}).click()
  await page.getByRole('group', {name: FIRST}).waitFor()
  return page.evaluate(() => {
    const answers = performance
      .getEntriesByType('resource')
      .filter(({name}) => name.endsWith('/cards/balance'))
    // Both times count from the page's time origin: an answer that ends at 2100 and Home drawn at
    // 2450 give 350 ms.
    return window.homeDrawn - answers[0].responseEnd
  })
}

const redrawnCards = (page) =>
  page.evaluate(async (name) => {
    const {store, takeDrawn} = window.reactProbe
    const {members, cards} = store().getState()
    const {card} = Object.values(members).find(({firstName}) => firstName === name)
    // Empties what earlier commits left behind, so that only the dispatch below is counted.
    takeDrawn()
    const payload = {accountId: card, newBalance: cards[card].balance.plus(1)}
    store().dispatch({type: 'CARDS/SET_CARD_BALANCE', payload})
    await new Promise((done) => setTimeout(done, 300))
    // Elements in the same card count once, and those outside a card share one entry: three in
    // Cleo's card and two in a header give 2.
    return new Set(takeDrawn().map((element) => element.closest('[role=group]') ?? 'elsewhere')).size
  }, ONE)

/** One visit to a large family: milliseconds, and how many cards a new balance draws again. */
export const visitHome = async (page, address, pressToHeading) => {
  await openFamily(page, address)
  await giveHistory(page)
  const home = await firstContent(page)
  await page.waitForTimeout(1500)
  const cards = await redrawnCards(page)
  const openTab = async (tab, heading) => {
    const time = await pressToHeading(page, tab, heading, 'tab')
    // The pause lets the work that follows the heading finish, or the next press would be charged
    // for it.
    await page.waitForTimeout(1000)
    return time
  }
  const newTab = await openTab('Spend', WEEK)
  await openTab('Home', FIRST)
  // Going by Home in between matters: with Spend still showing, its heading would be found at
  // once.
  const tab = await openTab('Spend', WEEK)
  await openTab('Home', FIRST)
  const stack = await pressToHeading(page, 'Send money', 'I want to send')
  return {home, cards, newTab, tab, stack}
}
