import type {Page} from '@playwright/test'

type Name = string | RegExp

/** What a person presses, fills in or reads, by its whole name. */
export const button = (page: Page, name: Name) => page.getByRole('button', {name, exact: true})
export const field = (page: Page, name: Name) => page.getByRole('textbox', {name, exact: true})
export const heading = (page: Page, name: Name) => page.getByRole('heading', {name, exact: true})

/** A button of the dialog that is open. */
export const answer = (page: Page, name: Name) => page.getByRole('dialog').getByRole('button', {name})
