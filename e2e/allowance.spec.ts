/*
 * Takes one child's weekly allowance through its whole life: set, changed and deleted. The steps
 * form a single test because each needs the state left by the one before. The clock is fixed, so
 * the pay days in the texts are known beforehand. Refusals are arranged on the allowance's own
 * path, and the requests recorded there are counted to show that double presses and steps back
 * send nothing extra.
 */
import type {Page} from '@playwright/test'
import {button, heading} from './support/find'
import {expect, test} from './support/test'

test.use({
  recipe: {
    // A Friday: the next pay day is tomorrow.
    now: '2026-03-06T15:00:00.000Z',
    hasHistory: false,
    parent: {balance: '100.00'},
    children: [{firstName: 'Noah', nickName: 'Noodle', tasks: [{name: 'Wash the car'}]}],
  },
})

/**
 * Names match by part unless told otherwise, so "$20" could also find a longer amount that
 * contains it.
 */
const amount = (page: Page, name: string) => page.getByRole('radio', {name, exact: true})
/**
 * Matched by part on purpose: the same button also carries the amount and day, which change from
 * step to step.
 */
const allowance = (page: Page) => page.getByRole('button', {name: 'Weekly Allowance'})

test('an allowance is set, changed and deleted, each time once', async ({page, world, signIn}) => {
  // The path contains the child's id, which is known only once the world has been set up.
  const {memberId} = await world.account('Noah')
  const path = `/users/${memberId}/allowance`
  await signIn(page, 'Claire')
  await page.getByRole('tab', {name: 'Earn'}).click()

  await test.step('a new one', async () => {
    await allowance(page).click()
    await expect(page.getByText('Adjustments need to be made by Friday, 11:59PM.')).toBeVisible()
    // Nothing has been set yet, and the introduction has no Close button.
    await expect(button(page, 'Close')).toBeHidden()
    await button(page, 'Next').click()
    await expect(button(page, 'Next')).toBeDisabled()
    await amount(page, 'Custom').click()
    // One cent above the limit; Next has to stay disabled as well as the message appear.
    await page.getByLabel('Amount').fill('200.01')
    await expect(page.getByText('Amount exceeds your limit of $200.00 per weekly allowance.')).toBeVisible()
    await expect(button(page, 'Next')).toBeDisabled()
    // Typed with one decimal, shown as $12.50 and sent as the string "12.50".
    await page.getByLabel('Amount').fill('12.5')
    await button(page, 'Next').click()
    await expect(page.getByText('Weekly Pay: $12.50')).toBeVisible()
    await expect(page.getByText('Starts on: Sat, Mar 7')).toBeVisible()

    // Another request's failure says nothing about this one.
    await world.nextAnswer({method: 'POST', path, status: 422})
    await button(page, 'Save').click()
    await expect(heading(page, 'Uh oh!')).toBeVisible()
    await button(page, 'Try Again').click()

    // Half a second in which the second press and the step back both fall on a save under way.
    await world.nextAnswer({method: 'POST', path, delay: 500})
    await button(page, 'Save').dblclick()
    await page.goBack()
    await expect(heading(page, 'Success')).toBeFocused()
    await expect(page.getByText('We’ll let Noodle know their weekly allowance has been added.')).toBeVisible()
    const sent = await world.requests(path, 'POST')
    // The refused save and the accepted one. A third entry would mean that the double press
    // counted twice.
    expect(sent.map(({body}) => body)).toEqual([{payoutAmount: '12.50'}, {payoutAmount: '12.50'}])
  })

  await test.step('back from a success leads to the week, not to the button', async () => {
    await page.goBack()
    await expect(allowance(page)).toContainText('$12.50 on Sat, March 7')
  })

  await test.step('changed', async () => {
    await allowance(page).click()
    await button(page, 'Edit Allowance').click()
    await amount(page, '$20').click()
    await button(page, 'Next').click()
    await expect(page.getByText('We will notify your child')).toBeVisible()
    await button(page, 'Save').click()
    await expect(page.getByText('has been edited.')).toBeVisible()
    await button(page, 'Edit Allowance').click()
    // Editing starts afresh: the amount in force isn't selected beforehand.
    await expect(amount(page, '$20')).not.toBeChecked()
    // Leaving without saving keeps the $20.00.
    await button(page, 'Back').click()
    await expect(allowance(page)).toContainText('$20.00')
  })

  await test.step('deleted', async () => {
    await allowance(page).click()
    await button(page, 'Delete Allowance').click()
    // Answering No must send nothing, which the count of requests further down confirms.
    await button(page, 'No').click()
    await expect(page.getByRole('dialog')).toBeHidden()
    // Arranged after the No, for the deletion that is really confirmed.
    await world.nextAnswer({method: 'DELETE', path, status: 422})
    await button(page, 'Delete Allowance').click()
    await expect(page.getByText("Are you sure you want to delete Noodle's weekly allowance?")).toBeVisible()
    await button(page, 'Yes').click()
    await expect(heading(page, 'Uh oh!')).toBeVisible()
    // This doesn't repeat the deletion by itself: it leads back to where the button has to be
    // pressed and confirmed again.
    await button(page, 'Try Again').click()
    // So soon after it, a press at the same place would count as its second tap.
    await page.waitForTimeout(1000)
    await button(page, 'Delete Allowance').click()
    await button(page, 'Yes').dblclick()
    await expect(heading(page, 'Allowance Deleted')).toBeVisible()
    // One refused and one accepted. Neither the No nor the second press of Yes adds another.
    expect(await world.requests(path, 'DELETE')).toHaveLength(2)
    await button(page, 'Back to Earn').click()
    await expect(allowance(page)).toContainText('No Allowance has been set.')
  })
})
