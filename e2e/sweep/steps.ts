import type {Locator, Page} from '@playwright/test'

/** One thing that a person does, or waits to see. */
export interface Step {
  name: string
  find: (page: Page) => Locator
  /** Nothing to do: it is there to be seen. */
  act?: (target: Locator, page: Page) => Promise<unknown>
  /** What goes into a field, and must still stand there after a refusal. */
  text?: string
}

type Name = string | RegExp

const exactly = (name: Name) => ({name, exact: typeof name === 'string'})

export const press = (name: Name, role: 'button' | 'radio' | 'checkbox' | 'tab' = 'button'): Step => ({
  name: `press "${name}"`,
  find: (page) => page.getByRole(role, exactly(name)).last(),
  act: (target) => target.click(),
})

/** Somebody who is told to check back later comes back from another tab. */
export const openTab = (name: string): Step => ({
  ...press(name, 'tab'),
  act: async (target, page) => {
    if ((await target.getAttribute('aria-selected')) === 'true') {
      await page.getByRole('tab', {name: 'Home'}).click()
      await page.waitForTimeout(1000)
    }
    await target.click()
  },
})

/** Does what isn't part of the sweep. */
export const doAll = async (page: Page, steps: Step[]) => {
  for (const {find, act} of steps) {
    await act?.(find(page), page)
    await page.waitForTimeout(700)
  }
}

/** On the card of one child, or of one plastic card. */
export const pressIn = (group: string, name: string): Step => ({
  ...press(name),
  find: (page) => page.getByRole('group', {name: group}).last().getByRole('button', exactly(name)),
})

export const pressText = (text: Name): Step => ({
  name: `press the text "${text}"`,
  find: (page) => page.getByText(text, {exact: true}).last(),
  act: (target) => target.click(),
})

export const type = (field: Name, text: string): Step => ({
  name: `type into "${field}"`,
  find: (page) =>
    page
      .getByLabel(field, {exact: typeof field === 'string'})
      .and(page.locator('input, textarea'))
      .last(),
  act: (target) => target.fill(text),
  text,
})

export const see = (text: Name): Step => ({
  name: `see "${text}"`,
  find: (page) => page.getByText(text).filter({visible: true}).last(),
})

export const seeHeading = (name: Name): Step => ({
  name: `see the heading "${name}"`,
  find: (page) => page.getByRole('heading', exactly(name)).last(),
})

/** Ticks a box. */
export const flip = (name: string): Step => ({
  ...press(name, 'checkbox'),
  find: (page) => page.getByRole('checkbox', {name, checked: false}),
})

export const seeFlipped = (name: string): Step => ({
  name: `see "${name}" ticked`,
  find: (page) => page.getByRole('checkbox', {name, checked: true}),
})

/** Opens a list and picks from it. */
export const choose = (field: Name, option: string): Step => ({
  ...press(field),
  name: `choose "${option}"`,
  act: async (target, page) => {
    await target.click()
    const list = page.getByRole('dialog').last()
    await list
      .getByRole('button', {name: option})
      .or(list.getByText(option, {exact: true}))
      .first()
      .click()
  },
})

/** "2015-03-05" in a field for dates. */
export const pickDay = (shown: string, day: string): Step => ({
  ...pressText(shown),
  name: `pick ${day}`,
  act: async (target, page) => {
    await target.click()
    const dialog = page.getByRole('dialog').last()
    await dialog.locator('input').fill(day)
    await dialog.getByRole('button', {name: 'Confirm'}).click()
  },
})

/** A code with a field for each character. */
export const typeCode = (code: string): Step => ({
  name: `type the code ${code}`,
  find: (page) => page.getByRole('textbox', {name: `Character 1 of ${code.length}`}),
  act: async (target, page) => {
    await target.click()
    await page.keyboard.type(code)
  },
})

/** The bank's own page, which lies over the application. */
export const atBank = (customer: Name): Step[] => [
  {
    name: 'sign in at the bank',
    find: (page) => page.frameLocator('iframe').getByLabel(customer).first(),
    act: async (target, page) => {
      const bank = page.frameLocator('iframe')
      await target.fill('claire')
      await bank.getByLabel('Password').fill('anything')
      await bank.getByRole('button').first().click()
    },
  },
]

/** Terms that can be agreed to once they have been scrolled through. */
export const readToTheEnd: Step = {
  name: 'read the terms',
  find: (page) => page.locator('iframe').last(),
  act: async (_terms, page) => {
    await page.waitForTimeout(1000)
    await page.mouse.move(180, 400)
    await page.mouse.wheel(0, 20_000)
  },
}
