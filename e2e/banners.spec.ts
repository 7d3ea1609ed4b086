/*
 * Watches the banners for an outage and for a lost connection, and the use of the login screen
 * while offline. Each test starts from that screen with the first launch passed. Outages come from
 * the back end's configuration and are looked for after leaving and returning, while the
 * connection is cut in the browser context. Whether a banner can really be seen is asked of the
 * browser by hit testing.
 */
import type {Locator} from '@playwright/test'
import {leaveAndReturn, show} from './support/foreground'
import {expect, passFirstLaunch, test} from './support/test'

test.beforeEach(async ({page}) => {
  await passFirstLaunch(page)
  await page.goto('/')
  await expect(page.getByRole('button', {name: 'Log In'})).toBeVisible()
})

test('an outage tells its message for a while, then its title, until it ends', async ({page, world}) => {
  const message = 'Payments are slow today.'
  // The banner is one button whose name changes between message and title, so the names have to
  // match exactly.
  const banner = (name: string) => page.getByRole('button', {name, exact: true})
  await world.change({config: {SERVICE_OUTAGE: {message}}})
  await leaveAndReturn(page)
  await expect(banner(message)).toBeVisible()
  // This click waits until the message has given way to the title. Pressing the title brings the
  // message back.
  await banner('Service Outage').click()
  await expect(banner(message)).toBeVisible()

  await world.change({config: {SERVICE_OUTAGE: null}})
  await leaveAndReturn(page)
  await expect(banner(message)).toBeHidden()
  await expect(banner('Service Outage')).toBeHidden()
})

const isOnTop = (element: Locator) =>
  element.evaluate((node: HTMLElement) => {
    // The middle of the element is tested: a box at (10, 5), 100 wide and 20 high, gives the point
    // (60, 15). If something else covers that point, or it lies outside the viewport, the result
    // is false.
    const {x, y, width, height} = node.getBoundingClientRect()
    // The browser leaves out what lets presses through.
    node.style.setProperty('pointer-events', 'auto', 'important')
    return node.contains(document.elementFromPoint(x + width / 2, y + height / 2))
  })

test('a lost connection is told until it is back, and hidden from the task switcher', async ({
  page,
  context,
}) => {
  const lost = page.getByText('No Internet Connection')
  await context.setOffline(true)
  await expect(lost).toBeInViewport({ratio: 1})
  await expect.poll(() => isOnTop(lost)).toBe(true)
  await show(page, 'hidden')
  // The banner may still be in the page here; what counts is that something lies over it.
  await expect.poll(() => isOnTop(lost)).toBe(false)
  await show(page, 'visible')
  await expect.poll(() => isOnTop(lost)).toBe(true)

  await context.setOffline(false)
  await expect(page.getByText('Connected to Internet')).toBeVisible()
  await expect(page.getByText('Connected to Internet')).toBeHidden()
})

test('the way back is seen and works without a connection', async ({page, context}) => {
  await context.setOffline(true)
  await expect(page.getByText('No Internet Connection')).toBeInViewport({ratio: 1})
  await page.getByText('Forgot Password').click()
  await expect(page.getByRole('heading', {name: 'Forgot Password'})).toBeVisible()
  const back = page.getByRole('button', {name: 'Back'})
  const arrow = back.locator('img')
  // An image that couldn't be loaded has a natural width of 0, so this tells a drawn arrow from an
  // empty place, which a visibility check might not.
  await expect.poll(() => arrow.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)
  await back.click()
  await expect(page.getByRole('button', {name: 'Log In'})).toBeVisible()
})
