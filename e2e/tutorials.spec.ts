import {rememberOnDevice} from './support/deviceFlags'
import {expect, test} from './support/test'

test.use({viewport: {width: 320, height: 480}, recipe: {hasHistory: false}})

test('on a short screen the words scroll, and the button stays where it is', async ({page, signIn}) => {
  await rememberOnDevice(page)
  await signIn(page, 'Claire')
  await page.getByRole('button', {name: 'How do my kids use their Zunto Smart Card?'}).click()
  const button = page.getByRole('dialog').getByRole('button', {name: 'Continue'})
  const lastWords = page.getByText('cannot be used with Google Pay')
  await expect(button).toBeInViewport({ratio: 1})
  await expect(lastWords).not.toBeInViewport()

  await page.getByRole('heading', {name: 'How do my kids use'}).hover()
  await page.mouse.wheel(0, 400)
  await expect(lastWords).toBeInViewport({ratio: 1})
  await expect(button).toBeInViewport({ratio: 1})
})
