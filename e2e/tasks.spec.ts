/*
 * Lets a parent make, read and delete tasks in a world whose clock stands still enough to name
 * dates. The recipe fixes day, balance and allowance, and the sums and due days that the tests
 * expect follow from these. The weekly task goes through a refusal and a lost answer on its way,
 * and its steps build on each other; the one-off task starts from Home and returns there.
 */
import {button, heading} from './support/find'
import {expect, test} from './support/test'

test.use({
  recipe: {
    // A Thursday.
    now: '2026-03-05T15:00:00.000Z',
    hasHistory: false,
    parent: {balance: '20.00'},
    children: [{firstName: 'Noah', allowance: '10.00'}],
  },
})

test.beforeEach(async ({page, signIn}) => {
  await signIn(page, 'Claire')
})

test('a weekly task is made once, read, and deleted', async ({page, world}) => {
  test.slow()
  const {memberId} = await world.account('Noah')
  // Holds Noah's real id, because the sent requests are looked up by it.
  const path = `/users/${memberId}/task-templates`
  const day = (name: string) => page.getByRole('checkbox', {name, exact: true})
  const warning = page.getByText("You don't have enough funds")
  await page.getByRole('tab', {name: 'Earn'}).click()

  await test.step('made', async () => {
    await button(page, 'Add a Task').click()
    await button(page, 'Pet Care').click()
    await page.getByLabel('Details').fill('One scoop')
    await button(page, 'Next').click()
    // Next stays shut until a kind of task has been chosen.
    await expect(button(page, 'Next')).toBeDisabled()
    await page.getByRole('radio', {name: 'Recurring'}).click()
    // Pressed out of order, and Sunday twice, which takes it away again. What remains is shown in
    // the order of a week that begins on Saturday.
    for (const name of ['Fri', 'Sat', 'Wed', 'Sun']) await day(name).click()
    await day('Sun').click()
    await button(page, 'Next').click()
    await expect(page.getByText('Sat, Wed, Fri')).toBeVisible()

    await button(page, 'Next').click()
    await expect(page.getByText('Payment is required')).toBeVisible()
    // One cent below the minimum of $1.00.
    await page.getByLabel('Weekly Pay').fill('0.99')
    await expect(page.getByText('Minimum payment for a task is $1.00.')).toBeVisible()
    await page.getByLabel('Weekly Pay').fill('12.5')
    await button(page, 'Next').click()
    await expect(page.getByText('Pay $12.50')).toBeVisible()

    // The refusal comes first, and the form must keep all that was entered, since nothing is typed
    // again before the next press.
    await world.nextAnswer({method: 'POST', path, status: 422})
    await button(page, 'Create Task').click()
    await expect(heading(page, 'Uh oh!')).toBeVisible()
    await page.keyboard.press('Escape')

    // Done, though no answer comes.
    await world.nextAnswer({method: 'POST', path, losesAnswer: true})
    // The list of upcoming payments fails too, and the success must show nonetheless.
    await world.nextAnswer({method: 'GET', path: '/transactions/upcoming', status: 500})
    // Two quick presses may send one request only.
    await button(page, 'Create Task').dblclick()
    await expect(page.getByText('Your recurring task has been created.')).toBeVisible()
    const sent = await world.requests(path, 'POST')
    // One refused and one whose answer was lost. A third would mean that the double press, or the
    // lost answer, had sent the task again.
    expect(sent).toHaveLength(2)
    // Days count from Saturday as 0, so Saturday, Wednesday and Friday are 0, 4 and 6. March 7,
    // the start, is a Saturday. The amount goes out as it was typed, "$12.5", though the screen
    // showed $12.50.
    expect(sent[1].body).toMatchObject({
      name: 'Pet Care',
      details: 'One scoop',
      payoutAmount: '$12.5',
      repeatSchedule: 'WEEKLY',
      momentRecurOptions: {start: '2026-03-07', rules: [{measure: 'daysOfWeek', units: [0, 4, 6]}]},
      timeZone: 'America/Toronto',
    })
  })

  await test.step('back from the success leads to the week', async () => {
    await page.goBack()
    await expect(page.getByText('Due Tomorrow')).toBeVisible()
    // The allowance of 10.00 and the task's 12.50. The balance is 20.00, so 2.50 is lacking.
    await expect(page.getByText('$22.50')).toBeVisible()
    await expect(warning).toContainText('Add $2.50 by Friday, March 6')
  })

  await test.step('read and deleted', async () => {
    await page.getByText('Due Tomorrow').click()
    await expect(heading(page, 'Recurring task')).toBeVisible()
    await expect(page.getByText('N/A')).toHaveCount(2)
    await expect(page.getByText('For this week your child will only be able')).toBeVisible()

    // Here ":id" stands for the template, whose id the test doesn't know.
    await world.nextAnswer({method: 'DELETE', path: `${path}/:id`, status: 422})
    await button(page, 'Delete Task').click()
    await button(page, 'Yes').click()
    await expect(heading(page, 'Uh oh!')).toBeVisible()
    await button(page, 'Try Again').click()
    // Trying again leads back to the task, and the deletion has to be confirmed anew.
    await button(page, 'Delete Task').click()
    await button(page, 'Yes').click()
    await expect(heading(page, 'Task Deleted')).toBeVisible()
    await page.goBack()
    await expect(button(page, 'Add a Task')).toBeVisible()
    await expect(page.getByText('Due Tomorrow')).toBeHidden()
    // Only the allowance of 10.00 is left to pay, and the balance covers it.
    await expect(warning).toBeHidden()
  })
})

test('a task for one day comes from Home and leads back there', async ({page}) => {
  await button(page, 'Set a task').click()
  await button(page, 'Custom').click()
  // 35 characters, of which the field keeps 30.
  await page.getByLabel('Title').fill('Wash the car, inside and out, twice')
  await expect(page.getByText('30/30')).toBeVisible()
  await button(page, 'Next').click()
  await page.getByRole('radio', {name: 'One-off'}).click()
  // Opens the dialog anew for each date, so a refused day can be replaced.
  const pick = async (date: string) => {
    await page.getByRole('button', {name: 'Complete by'}).click()
    await page.getByRole('dialog').getByLabel('Complete by').fill(date)
    await button(page, 'Confirm').click()
  }
  // The day before the world's today is refused; today itself, picked next, is accepted.
  await pick('2026-03-04')
  await expect(page.getByText('Task needs to be in the future')).toBeVisible()
  await expect(button(page, 'Next')).toBeDisabled()
  await pick('2026-03-05')
  await button(page, 'Next').click()
  await expect(page.getByText('Complete by March 5, 2026')).toBeVisible()
  // Far more than the balance of 20.00, which doesn't keep the task from being made.
  await page.getByLabel('Pay', {exact: true}).fill('200')
  await button(page, 'Next').click()
  await button(page, 'Create Task').click()
  await expect(page.getByText('Your one-off task has been created.')).toBeVisible()
  await button(page, 'Back to Home').click()
  // The number and its label are separate texts, which are joined without a space.
  await expect(page.getByRole('group', {name: 'Noah'})).toContainText('1Tasks')

  await page.getByRole('tab', {name: 'Earn'}).click()
  await page.getByText('Due Today').click()
  await expect(heading(page, 'One-off task')).toBeVisible()
  await expect(page.getByText('Complete by March 5, 2026')).toBeVisible()
})
