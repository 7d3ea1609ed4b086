import {rememberOnDevice} from './support/deviceFlags'
import {expect, test} from './support/test'

test.use({
  recipe: {
    hasHistory: false,
    parent: {nickName: 'Mom'},
    children: [
      {firstName: 'Noah', balance: '60.00'},
      {firstName: 'Maya', balance: '40.00'},
    ],
  },
})

test('a parent reacts to what a child bought, changes it and takes it back; the child is told', async ({
  page,
  world,
  signIn,
}) => {
  await world.raise('purchase', {who: 'Noah', amount: '10.50', shop: 'Book shop'})
  await rememberOnDevice(page, {
    shownParentSpendOnboardingInterstitial: true,
    shownChildWalletOnboardingInterstitial: true,
    shownNotificationOnboardingInterstitial: true,
  })
  await signIn(page, 'Claire')
  await page.getByRole('tab', {name: 'Spend'}).click()
  await expect(page.getByText('Book shop')).toBeVisible()
  await expect(page.getByText('-$10.50')).toBeVisible()

  const chip = page.getByRole('button', {name: /^React$|by Mom/}).first()
  const pick = async (emoji: string) => {
    await chip.click()
    await page.getByRole('button', {name: `React with ${emoji}`}).click()
    await expect(page.getByRole('button', {name: `React with ${emoji}`})).toBeHidden()
  }

  await world.nextAnswer({method: 'PUT', path: '/transactions/:id/reactions', status: 500})
  await pick('😎')
  await expect(chip).toHaveText('React')

  await pick('😎')
  await expect(chip).toHaveText('😎by Mom')
  await pick('😭')
  await expect(chip).toHaveText('😭by Mom')
  await pick('😭')
  await expect(chip).toHaveText('React')
  await pick('😍')
  await expect(chip).toHaveText('😍by Mom')

  await signIn(page, 'Noah')
  await page.getByRole('tab', {name: 'Wallet'}).click()
  await expect(page.getByText('😍')).toBeVisible()
  await expect(page.getByText('by Mom')).toBeVisible()
  await page.getByRole('button', {name: 'Notification'}).click()
  await expect(page.getByText('Mom reacted to Book shop with 😍')).toBeVisible()
})

test('each child’s card leads to what that child has spent', async ({page, world, signIn}) => {
  for (const [who, shop] of [
    ['Noah', 'Book shop'],
    ['Maya', 'Game Cave'],
  ]) {
    await world.raise('purchase', {who, amount: '5.00', shop})
  }
  await rememberOnDevice(page, {shownParentSpendOnboardingInterstitial: true})
  await signIn(page, 'Claire')
  await page.getByRole('tab', {name: 'Spend'}).click()
  await expect(page.getByText('Book shop')).toBeVisible()

  await page.mouse.move(187, 170)
  await page.mouse.wheel(160, 0)
  await expect(page.getByText('Game Cave')).toBeVisible()
  await expect(page.getByText('Book shop')).toBeHidden()
})
