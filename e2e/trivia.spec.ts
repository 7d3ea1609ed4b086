import type {Page} from '@playwright/test'
import {topics} from '../sandbox/content/topics'
import {rememberOnDevice} from './support/deviceFlags'
import {show} from './support/foreground'
import {expect, test} from './support/test'

// The easiest trivias of all topics come first.
const [first, second] = topics.map(({trivias}) => trivias[0])

test.use({recipe: {name: 'family-with-two-kids'}})

const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click()
const openPlay = (page: Page) => page.getByRole('tab', {name: 'Play'}).click()

const isRight = (answer: string) => answer.startsWith('✓ ')
const choices = (trivia: typeof first, question: number) => {
  const {answers} = trivia.questions[question]
  const right = answers.find(isRight)!.slice(2)
  const wrong = answers.find((answer) => !isRight(answer))!
  return {right, wrong}
}

const passLessons = async (page: Page, trivia: typeof first) => {
  for (const {title} of trivia.lessons) {
    await expect(page.getByRole('heading', {name: title})).toBeInViewport()
    await press(page, 'Next')
  }
  await press(page, "Let's Go!")
}

const pullUpSheet = (page: Page) => page.getByRole('button', {expanded: false}).click()

test('a child plays a trivia, hears how it did and goes on to the next', async ({page, world, signIn}) => {
  await rememberOnDevice(page, {shownChildPlayOnboardingInterstitial: true})
  await signIn(page, 'Noah')
  await openPlay(page)
  await press(page, 'Get Started')
  await passLessons(page, first)

  const {right, wrong} = choices(first, 0)
  await press(page, wrong)
  await expect(page.getByRole('button', {name: `${wrong} Wrong answer`})).toBeDisabled()
  await expect(page.getByRole('button', {name: `${right} Right answer`})).toBeDisabled()
  await pullUpSheet(page)
  await press(page, 'Next Question')
  for (const question of [1, 2, 3]) {
    await press(page, choices(first, question).right)
    await pullUpSheet(page)
    if (question < 3) await press(page, 'Next Question')
  }

  await world.nextAnswer({method: 'POST', path: '/play', status: 500})
  await press(page, 'Finish')
  await expect(page.getByRole('heading', {name: 'Oops!'})).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  await press(page, 'Finish')
  await expect(page.getByText(/You got\s+3 out of 4\s+questions right/)).toBeVisible()
  await expect(page.getByText(first.summary)).toBeVisible()
  const saves = await world.requests('/play', 'POST')
  expect(saves.map(({status}) => status)).toEqual([500, 200])

  await press(page, 'Next')
  await press(page, 'Just right')
  await expect(page.getByText('Thanks for helping us!')).toBeVisible()
  const [feedback] = await world.requests('/feedback', 'POST')
  expect(feedback.body).toEqual({cmsTriviaId: first.id, feedback: 'Just right'})

  await press(page, 'Next')
  await expect(page.getByRole('dialog').getByText(second.title)).toBeVisible()
  await page.getByRole('dialog').getByRole('button', {name: "Let's Go!"}).click()
  await passLessons(page, second)

  await press(page, 'Close')
  await press(page, 'No')
  await press(page, choices(second, 0).right)
  await press(page, 'Close')
  await press(page, 'Yes')
  await expect(page.getByText(second.description)).toBeVisible()
})
