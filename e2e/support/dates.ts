import type {Page} from '@playwright/test'

/** Opens a date field by what it shows, and picks a day: "2015-03-05". */
export const pickDay = async (page: Page, shown: string, day: string) => {
  await page.getByText(shown, {exact: true}).click()
  const dialog = page.getByRole('dialog')
  await dialog.locator('input').fill(day)
  await dialog.getByRole('button', {name: 'Confirm'}).click()
}
