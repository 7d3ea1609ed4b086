/*
 * Drives the tutorial dialog in a real browser: its layout on a short screen, a drawing that
 * arrives late, and a hurried double press. Each test signs in first and then finds the dialog's
 * opener by its visible label.
 */
import {expect, test} from './support/test'

test.use({viewport: {width: 320, height: 480}, recipe: {hasHistory: false}})

test('on a short screen the words scroll, and the button stays where it is', async ({page, signIn}) => {
  await signIn(page, 'Claire')
  await page.getByRole('button', {name: 'How do my kids use their Zunto Smart Card?'}).click()
  const button = page.getByRole('dialog').getByRole('button', {name: 'Continue'})
  const lastWords = page.getByText('cannot be used with Google Pay')
  await expect(button).toBeInViewport({ratio: 1})
  await expect(lastWords).not.toBeInViewport()

  // The wheel turns wherever the pointer is, so the pointer must first rest on the part that
  // scrolls.
  await page.getByRole('heading', {name: 'How do my kids use'}).hover()
  await page.mouse.wheel(0, 400)
  await expect(lastWords).toBeInViewport({ratio: 1})
  await expect(button).toBeInViewport({ratio: 1})
})

test('a drawing that could not be fetched comes with the connection', async ({page, context, signIn}) => {
  await signIn(page, 'Noah')
  await expect(page.getByRole('heading', {name: 'MY ZUNTO'})).toBeVisible()
  // Lets the page finish its own loading, so that going offline cuts off only what the dialog asks
  // for.
  await page.waitForLoadState('networkidle')
  await context.setOffline(true)
  await page.getByRole('button', {name: 'What is Play?'}).click()
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByRole('heading', {name: 'What is play?'})).toBeVisible()
  await expect(dialog.locator('svg')).toHaveCount(0)
  await context.setOffline(false)
  await expect(dialog.locator('svg').first()).toBeVisible()
})

test('two quick presses of Continue skip no page', async ({page, signIn}) => {
  await signIn(page, 'Claire')
  await page.getByRole('button', {name: 'How do my kids use their Zunto Smart Card?'}).click()
  const dialog = page.getByRole('dialog')
  const headings = dialog.getByRole('heading')
  await expect(headings.first()).toBeInViewport()
  await dialog.getByRole('button', {name: 'Continue'}).dblclick()
  await expect(headings.nth(1)).toBeInViewport()
  // A second page turn might still be under way when the check above passes; the same heading must
  // be in view a second later, too.
  await page.waitForTimeout(1000)
  await expect(headings.nth(1)).toBeInViewport()
})
