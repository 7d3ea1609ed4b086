/*
 * Checks which entries the settings offer with the features on and off, and that those leading
 * outside or signing out do so. A visible tile is awaited before the whole list is read, because
 * reading does not wait. Pages that open in a window of their own are caught as popups and closed
 * again.
 */
import type {Page} from '@playwright/test'
import {expect, test} from './support/test'

const tile = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
const openSettings = (page: Page) => page.getByRole('button', {name: 'Settings'}).click()
/**
 * Buttons without a letter or digit, such as those with an icon alone, are left out. The texts
 * come in document order and are read at once, without waiting for late tiles.
 */
const tiles = (page: Page) => page.getByRole('button').filter({hasText: /\w/}).allTextContents()

const everyFlag = {
  BIOMETRIC_FEATURE: true,
  SEND_MONEY_TO_PARENT_FEATURE: true,
  PHYSICAL_CARD_SECOND_PHASE_FEATURE: true,
  SUBSCRIPTIONS_FEATURE: true,
}

test.describe('with every feature', () => {
  test.use({recipe: {name: 'family', flags: everyFlag}})

  test('a parent finds the way to everything, and out', async ({page, world, signIn}) => {
    await signIn(page, 'Claire')
    await openSettings(page)
    // This tile stands in the middle of the list; waiting for it keeps the comparison below from
    // reading a screen that isn't drawn yet.
    await expect(tile(page, 'Withdraw Funds')).toBeVisible()
    expect(await tiles(page)).toEqual([
      'Invite Child',
      'Profile',
      'Help',
      'Security',
      'Withdraw Funds',
      'Legal',
      'Subscription',
      'Log Out',
    ])
    await expect(page.getByText(/^App Version: \d+\.\d+\.\d+$/)).toBeVisible()

    // Set on the context because the terms open in a new page, which a route on this page would
    // not cover.
    await page.context().route('https://www.zunto.example/**', (route) => route.fulfill({body: 'A page'}))
    await tile(page, 'Legal').click()
    // Waiting for the popup starts together with the click; started afterwards, it could miss the
    // event.
    const [document] = await Promise.all([
      page.waitForEvent('popup'),
      tile(page, 'Zunto Terms of Use').click(),
    ])
    await document.waitForURL('https://www.zunto.example/app-terms')
    await document.close()
    await page.goBack()
    await tile(page, 'Help').click()
    const [chat] = await Promise.all([page.waitForEvent('popup'), tile(page, 'Chat with us').click()])
    await expect(chat.getByText('You would write as Claire Tremblay')).toBeVisible()
    await chat.close()
    await page.goBack()

    await tile(page, 'Log Out').click()
    await page.getByRole('dialog').getByRole('button', {name: 'No'}).click()
    await expect(page.getByRole('dialog')).toBeHidden()
    expect(await world.requests('/users/logout')).toHaveLength(0)
    // Signing out must work for the member even when the back end fails, and the double click
    // below may still send one request.
    await world.nextAnswer({method: 'POST', path: '/users/logout', status: 500})
    await tile(page, 'Log Out').click()
    await page.getByRole('dialog').getByRole('button', {name: 'Yes'}).dblclick()
    await expect(page.getByRole('button', {name: 'Log In'})).toBeVisible()
    await expect.poll(() => world.requests('/users/logout')).toHaveLength(1)
  })
})

test.describe('with no feature', () => {
  test.use({recipe: {name: 'features-off'}})

  test('a child finds what is theirs', async ({page, signIn}) => {
    await signIn(page, 'Noah')
    await openSettings(page)
    await expect(tile(page, 'Log Out')).toBeVisible()
    // Equality covers the order too, and would reveal a tile that a switched-off feature left
    // behind.
    expect(await tiles(page)).toEqual(['Profile', 'Help', 'Change Password', 'Legal', 'Log Out'])
    await tile(page, 'Help').click()
    await expect(tile(page, 'Visit our Help Centre')).toBeVisible()
    // Checked after its neighbour is visible, since a tile not yet drawn would count as hidden
    // too.
    await expect(tile(page, 'Chat with us')).toBeHidden()
  })
})
