/*
 * Walks the app by keyboard and judges each step by the accessible name, description or state of
 * whatever holds the focus, as a screen reader would tell it. One helper moves the focus until a
 * name fits, and another then strikes a key there; both start from where the focus happens to be,
 * so the steps of a test depend on their order. Some checks look at the focus straight after a
 * key, to show that the app itself has moved it. Where money or tasks change, the requests that
 * were made are counted as well.
 */
import type {Page} from '@playwright/test'
import {rememberOnDevice} from './support/deviceFlags'
import {expect, openSignIn, passFirstLaunch, test} from './support/test'

// Triples the timeout of the tests here, since each stop on the way to a control costs a key press
// and a check.
test.slow()
test.use({recipe: {name: 'family-with-two-kids'}, hasTouch: false})

/**
 * A locator is looked up anew at each use, so this follows the focus and can be kept inside other
 * locators.
 */
const focused = (page: Page) => page.locator(':focus')

/** As somebody does who looks where the ring is. */
const goTo = async (page: Page, name: string | RegExp, key = 'Tab') => {
  // Each try strikes the key first and only then looks, so a control that already has the focus is
  // passed over and found again only if the focus comes back to it. A name that doesn't fit within
  // 200 ms fails the try, and the next follows without a pause.
  await expect(async () => {
    await page.keyboard.press(key)
    await expect(focused(page)).toHaveAccessibleName(name, {timeout: 200})
  }).toPass({intervals: [0]})
}

const press = async (page: Page, name: string | RegExp, key: 'Enter' | 'Space' = 'Enter') => {
  // The key goes to whatever has the focus, so it may be struck only once goTo has found the name.
  await goTo(page, name)
  await page.keyboard.press(key)
}

test('with keys alone a parent sends money, begins a task and signs out, and always sees where the focus is', async ({
  page,
  world,
}) => {
  const {email, password} = await world.account('Claire')
  await passFirstLaunch(page)
  await rememberOnDevice(page)
  await openSignIn(page)
  await goTo(page, /Email/)
  await page.keyboard.type(email)
  await page.keyboard.press('Enter')
  // With the password still empty, Enter must leave the focus on the email field.
  await expect(focused(page)).toHaveAccessibleName(/Email/)
  await press(page, 'Remember me', 'Space')
  await expect(focused(page)).toBeChecked()
  // Remember me comes after the password in the Tab order, so the way back is Shift+Tab.
  await goTo(page, 'Password', 'Shift+Tab')
  await page.keyboard.type(password)
  await page.keyboard.press('Enter')

  await expect(page.getByRole('tab', {name: 'Home'})).toBeVisible()
  await press(page, 'Send money')
  await press(page, 'Custom', 'Space')
  // Space on Custom must itself bring the focus here, as the amount is typed without another Tab.
  await expect(focused(page)).toHaveAccessibleName('Amount')
  await page.keyboard.type('12.50')
  await page.keyboard.press('Enter')
  await expect(page.getByText('I want to send $12.50')).toBeVisible()
  await press(page, 'Confirm')
  await expect(page.getByText("You've sent")).toBeVisible()
  await press(page, 'Back to Home')
  expect(await world.requests('/cards/transfer-balance')).toHaveLength(1)

  const bubble = page.getByRole('button', {name: /React with/})
  await press(page, 'Spend', 'Space')
  await press(page, /^React to/)
  await expect(focused(page)).toHaveAccessibleName('React with 😁')
  await page.keyboard.press('Escape')
  // Escape has to take away all the reactions and give the focus back to the button that opened
  // them; the next press walks on from there.
  await expect(bubble).toHaveCount(0)
  await expect(focused(page)).toHaveAccessibleName(/^React to/)
  await press(page, 'Home', 'Space')

  await goTo(page, 'What is Pay Day?')
  // Up to a twentieth of the control's area may lie outside the window, so a focus that moves
  // without the page scrolling along fails here.
  await expect(focused(page)).toBeInViewport({ratio: 0.95})
  await press(page, 'Set a task')
  await press(page, 'Pet Care')
  await goTo(page, 'Title')
  await page.keyboard.type('Walk the dog')
  await press(page, 'Next')
  await press(page, 'One-off', 'Space')
  await press(page, /Complete by/)
  await expect(page.getByRole('dialog', {name: 'Complete by'})).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(focused(page)).toHaveAccessibleName(/Complete by/)
  await press(page, 'Close')

  await press(page, 'Settings')
  await press(page, 'Log Out')
  // The dialog has no other place for the focus than its two answers.
  await expect(focused(page)).toHaveAccessibleName('No')
  // Starting on No, the three Tabs go to Yes, No and Yes, which proves that the focus goes round
  // inside the dialog. The odd number matters: the Enter below strikes the answer reached last.
  for (const answer of ['Yes', 'No', 'Yes']) {
    await page.keyboard.press('Tab')
    await expect(focused(page)).toHaveAccessibleName(answer)
  }
  await page.keyboard.press('Enter')
  await expect(page.getByRole('button', {name: 'Log In'})).toBeVisible()
})

test('with closed eyes a parent sends $10 to the right child, and knows that it went', async ({
  page,
  world,
  signIn,
}) => {
  await signIn(page, 'Claire')
  // The group around the focus, looked up again at each check, tells whose button has been
  // reached.
  const child = page.getByRole('group').filter({has: focused(page)})
  // Several buttons can be called Send money. If the one reached isn't in Maya's group, the next
  // try begins with a Tab and so moves on to the following one.
  await expect(async () => {
    await goTo(page, 'Send money')
    await expect(child).toHaveAccessibleName('Maya', {timeout: 200})
  }).toPass()
  // Not press, which would first Tab away from the button just found.
  await page.keyboard.press('Enter')
  await expect(focused(page)).toHaveAccessibleName('Send Money')
  await goTo(page, '$10')
  await page.keyboard.press('Space')
  await press(page, 'Next')
  await expect(focused(page)).toHaveAccessibleName('I want to send $10.00 to Maya')
  await press(page, 'Confirm')
  await expect(focused(page)).toHaveAccessibleName('Money Sent')
  await expect(focused(page)).toHaveAccessibleDescription("You've sent $10.00 to Maya.")

  const sent = await world.requests('/cards/transfer-balance')
  expect(sent).toHaveLength(1)
})

test('with closed eyes a parent makes a task for the right child', async ({page, world, signIn}) => {
  await rememberOnDevice(page, {shownParentEarnOnboardingInterstitial: true})
  await signIn(page, 'Claire')
  await press(page, 'Earn', 'Space')
  await goTo(page, 'Noah, 1 of 2')
  // Tab reaches the row of children, and the arrow key moves within it. The task's heading further
  // down must then name Maya too.
  await page.keyboard.press('ArrowRight')
  await expect(focused(page)).toHaveAccessibleName('Maya, 2 of 2')
  await press(page, 'Add a Task')
  await expect(focused(page)).toHaveAccessibleName('New Task for Maya')
  await press(page, 'Pet Care')
  await goTo(page, 'Title')
  await page.keyboard.type('Walk the dog')
  await press(page, 'Next')
  await press(page, 'Recurring', 'Space')
  await press(page, 'All', 'Space')
  await press(page, 'Next')
  await goTo(page, 'Weekly Pay')
  await page.keyboard.type('5.00')
  await page.keyboard.press('Enter')
  await expect(focused(page)).toHaveAccessibleName('Walk the dog')
  await press(page, 'Create Task')
  await expect(focused(page)).toHaveAccessibleDescription('Your recurring task has been created.')

  // The path holds Maya's own id, so a task made for Noah would leave this count at zero.
  const {memberId} = await world.account('Maya')
  expect(await world.requests(`/users/${memberId}/task-templates`, 'POST')).toHaveLength(1)
})

test.describe('in a family with tasks', () => {
  // Replaces the recipe for this group only; the setting for touch from the top of the file still
  // holds.
  test.use({recipe: {name: 'family'}})

  test('while a task is being deleted, keys reach nothing, and afterwards what has come', async ({
    page,
    world,
    signIn,
  }) => {
    const {memberId} = await world.account('Noah')
    const path = `/users/${memberId}/task-templates/:id`
    const deletion = async () => {
      await press(page, 'Delete Task')
      await press(page, 'Yes')
      await expect(focused(page)).toHaveAccessibleName('Loading')
      // Enter is struck on the focus itself and after a step in either direction. A key that got
      // through to a delete button could send another DELETE, which the count at the end would
      // show.
      for (const key of ['Enter', 'Tab', 'Enter', 'Shift+Tab', 'Enter']) await page.keyboard.press(key)
    }
    await signIn(page, 'Claire')
    await press(page, 'Earn', 'Space')
    await press(page, /^Take out the garbage/)

    // The answer is held for 1.5 seconds so that the keys are struck while the deletion is still
    // under way.
    await world.nextAnswer({method: 'DELETE', path, status: 422, delay: 1500})
    await deletion()
    await expect(page.getByRole('dialog', {name: 'Uh oh!'})).toBeVisible()
    await press(page, 'Try Again')
    await expect(focused(page)).toHaveAccessibleName('Delete Task')

    await world.nextAnswer({method: 'DELETE', path, delay: 1500})
    // The focus is already on Delete Task, and press begins with a Tab. One step back lets that
    // Tab land on the button again.
    await page.keyboard.press('Shift+Tab')
    await deletion()
    await expect(focused(page)).toHaveAccessibleDescription(/Task Deleted/)
    // One deletion was refused and one succeeded, so two requests are right and a third would come
    // from a stray key.
    expect((await world.requests()).filter(({method}) => method === 'DELETE')).toHaveLength(2)
  })
})

test('with closed eyes a newcomer is read each page of an introduction, and each tip', async ({
  page,
  signIn,
}) => {
  await signIn(page, 'Claire', {isFirstVisit: true})
  await press(page, 'Next')
  // No Tab comes between, so the new page must take the focus itself to be read out.
  await expect(focused(page)).toHaveAccessibleName('Invite Your Kids')
  await expect(focused(page)).toHaveAccessibleDescription(/^Invite your kids via email/)
  await press(page, 'Next')
  await expect(focused(page)).toHaveAccessibleName('Add Funds')
  await press(page, 'Got it')

  await press(page, 'Play', 'Space')
  await press(page, 'Got it')
  await press(page, /^See What/)
  await press(page, 'Next')
  await expect(page.getByRole('button', {name: 'Next'})).toBeHidden()
  await expect(focused(page)).toHaveAccessibleName('Things you can do at Home')
})
