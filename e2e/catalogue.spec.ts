/*
 * Opens the application as a catalogue of components and visits its stories one by one. Each stop
 * is checked for accessibility and photographed, while errors from the console and the page are
 * gathered under the name of the story on show. The visits are split over several tests that share
 * nothing but the picture folder. Two more tests try the catalogue's own tools: knobs, the log of
 * reported events, bubbles and dialogs.
 */
import {mkdirSync, writeFileSync} from 'node:fs'
import {join} from 'node:path'
import AxeBuilder from '@axe-core/playwright'
import {expect, test} from './support/test'

/** One picture of each story, and the texts of too little contrast, for people to look at. */
const PICTURES = join('.cache', 'catalogue')

test.use({recipe: {name: 'family', settings: {IS_STORYBOOK: 'true'}}})

/** The stories are shared out, so that the parts run side by side and none comes near its time limit. */
const PARTS = 8

for (let part = 0; part < PARTS; part += 1) {
  test(`every story draws without an error and is accessible (${part + 1} of ${PARTS})`, async ({page}) => {
    test.slow()
    mkdirSync(PICTURES, {recursive: true})
    // Faults are gathered and compared with an empty list at the end, so one run names them all
    // instead of stopping at the first.
    const faults: string[] = []
    // What the given colours can't meet is a decision of design: it is listed, and fails nothing.
    const faintTexts: string[] = []
    // The listeners read this when an event arrives, so it has to be changed before a story is
    // opened for its errors to carry the right name.
    let place = 'Components'
    page.on('console', (message) => {
      if (message.type() === 'error') faults.push(`${place}: ${message.text()} ${message.location().url}`)
    })
    page.on('pageerror', (error) => faults.push(`${place}: ${error.message}`))

    const check = async () => {
      const {violations} = await new AxeBuilder({page}).analyze()
      // Contrast findings go to the list for people; every other rule's findings count as faults.
      for (const {id, nodes} of violations)
        for (const {html, failureSummary} of nodes)
          (id === 'color-contrast' ? faintTexts : faults).push(`${place}: ${id}: ${html}\n${failureSummary}`)
      // Each run of other characters becomes one hyphen: "Zunto Button: Primary" is saved as
      // Zunto-Button-Primary.png.
      await page.screenshot({path: join(PICTURES, `${place.replaceAll(/[^\w-]+/g, '-')}.png`)})
    }

    await page.goto('/')
    await expect(page.getByRole('heading', {name: 'Components'})).toBeVisible()
    // A layer that waits for a message hides nothing, but the check takes no measure of the texts below it.
    await page.addStyleTag({content: '[aria-live]:not(:has(:not(:empty))) {display: none}'})
    // The list of components looks the same to every part, so the first one checks it for all.
    if (part === 0) await check()

    const stories = page.getByRole('button', {name: /: /})
    // Names are kept rather than elements, because each visit leaves the list and comes back to
    // it.
    const names = await stories.evaluateAll((buttons) =>
      buttons.map((button) => button.getAttribute('aria-label') ?? ''),
    )
    // With an empty or broken list the loop would check nothing and still pass.
    expect(names.length).toBeGreaterThan(60)
    // Part 0 takes the stories at 0, 8 and 16, part 1 those at 1, 9 and 17, and so on, which
    // leaves none out and repeats none.
    for (const name of names.filter((_, index) => index % PARTS === part)) {
      place = name
      await page.getByRole('button', {name, exact: true}).click()
      await expect(page.getByRole('button', {name: 'All components'})).toBeVisible()
      await check()
      await page.getByRole('button', {name: 'All components'}).click()
    }

    // Each part writes a file of its own, as parts running side by side would overwrite a shared
    // one.
    writeFileSync(join(PICTURES, `contrast-${part + 1}.txt`), faintTexts.join('\n\n'))
    expect(faults).toEqual([])
  })
}

test('a knob changes its story at once, and a busy button ignores presses', async ({page}) => {
  await page.goto('/')
  await page.getByRole('button', {name: 'Zunto Button: Primary'}).click()
  const button = page.getByRole('button', {name: 'Zunto Button'})
  await expect(button).toBeEnabled()
  await page.getByRole('switch', {name: 'isLoading'}).click()
  await expect(button).toBeDisabled()
  await page.getByRole('switch', {name: 'isLoading'}).click()
  // Switched off, the button stays busy for a moment longer. This has to be seen before the next
  // line waits for its release.
  await expect(button).toBeDisabled()
  await expect(button).toBeEnabled()
})

test('a story has bubbles, dialogs and a list of what it reported', async ({page}) => {
  await page.goto('/')
  const open = (name: string) => page.getByRole('button', {name, exact: true}).click()
  const leave = () => page.getByRole('button', {name: 'All components'}).click()

  await open('molecules: HelpBubble')
  await page.getByRole('button', {name: 'Help'}).click()
  await expect(page.getByText('Accepted characters')).toBeVisible()
  await leave()

  await open('Switch: Primary')
  await page.getByRole('switch', {name: 'Sample'}).click()
  // The whole text is compared, so a second report of the same change would fail.
  await expect(page.getByRole('log')).toHaveText('onValueChange: true')
  await expect(page.getByRole('switch', {name: 'Sample'})).toBeChecked()
  await leave()

  await open('molecules: ModalCard')
  const card = page.getByRole('dialog')
  // A point near the dialog's corner, outside the card that it shows.
  const beside = {position: {x: 5, y: 5}}
  // After this first flip a press beside the card leaves it open; after the second flip the same
  // press closes it.
  await page.getByRole('switch', {name: 'Dimissable'}).click()
  await card.click(beside)
  await expect(card).toBeVisible()
  await page.getByRole('button', {name: 'Close Me'}).click()
  await expect(card).toBeHidden()
  await page.getByRole('switch', {name: 'Dimissable'}).click()
  await page.getByRole('button', {name: 'Open Modal'}).click()
  await card.click(beside)
  await expect(card).toBeHidden()
})
