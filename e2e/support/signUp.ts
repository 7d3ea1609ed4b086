import {expect, type Page} from '@playwright/test'

export const PASSWORD = 'Maple2027!'

/** A parent's way through the newer sign-up, up to the terms. */
export const fillInSignUp = async (page: Page, firstName: string) => {
  const button = (name: string) => page.getByRole('button', {name, exact: true})
  const field = (name: string) => page.getByRole('textbox', {name, exact: true})
  await page.goto('/signin')
  await button('Sign Up').click()
  await page
    .getByRole('button', {name: /parent/i})
    .first()
    .click()
  await button('Skip').or(button('Get Started')).first().click()
  await button('Next').click()
  await field('First Name').fill(firstName)
  await field('Last Name').fill('Specimen')
  await button('Next').click()
  // It takes the focus once its page has slid in.
  await expect(field('Email')).toBeFocused()
  await field('Email').fill(`${firstName.toLowerCase()}@zunto.example`)
  await field('Create Password').fill(PASSWORD)
  await field('Re-enter Your Password').fill(PASSWORD)
  await button('Next').click()
  await button('Allow').click()
}
