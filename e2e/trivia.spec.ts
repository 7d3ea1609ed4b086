/*
 * Plays trivias as a child and leafs through them as a parent, with titles, questions and answers
 * taken from the sandbox's own content, so that the tests follow it when it changes. The helpers
 * lead through the lessons to the first question, tell a right answer from a wrong one, and pull
 * up the sheet that follows an answer. Noah starts fresh and Maya has one trivia behind her, which
 * gives the tests a first round and a return. Several tests count on four questions in the first
 * trivia.
 */
import type {Page} from '@playwright/test'
import {topics} from '../sandbox/content/topics'
import {show} from './support/foreground'
import {expect, test} from './support/test'

// The easiest trivias of all topics come first.
const [first, second] = topics.map(({trivias}) => trivias[0])

test.use({
  recipe: {
    hasHistory: false,
    children: [
      {firstName: 'Noah', accentColor: 'green'},
      {firstName: 'Maya', accentColor: 'purple', trivias: 1},
    ],
  },
})

/**
 * Exact, since "Next" would otherwise match "Next Question" too.
 */
const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click()
const openPlay = (page: Page) => page.getByRole('tab', {name: 'Play'}).click()

/**
 * The content marks the right answer with a tick and a space, two characters that never reach the
 * screen.
 */
const isRight = (answer: string) => answer.startsWith('✓ ')
/**
 * From "Spend it" and "✓ Save it" come "Save it" as right and "Spend it" as wrong. A question
 * needs at least one of each, or this throws.
 */
const choices = (trivia: typeof first, question: number) => {
  const {answers} = trivia.questions[question]
  const right = answers.find(isRight)!.slice(2)
  const wrong = answers.find((answer) => !isRight(answer))!
  return {right, wrong}
}

/**
 * Waits for each lesson to slide into view before turning it, so that no press falls on the page
 * before. One more button follows the last lesson, and then the first question is open.
 */
const passLessons = async (page: Page, trivia: typeof first) => {
  for (const {title} of trivia.lessons) {
    await expect(page.getByRole('heading', {name: title})).toBeInViewport()
    await press(page, 'Next')
  }
  await press(page, "Let's Go!")
}

/**
 * Finds the sheet by its being folded. A click needs exactly one match, so no other folded button
 * may be on the page.
 */
const pullUpSheet = (page: Page) => page.getByRole('button', {expanded: false}).click()

test('a child plays a trivia, hears how it did and goes on to the next', async ({page, world, signIn}) => {
  await signIn(page, 'Noah')
  await openPlay(page)
  await press(page, 'Get Started')
  await passLessons(page, first)

  const {right, wrong} = choices(first, 0)
  // The one mistake of this round: with the three right answers below, it makes 3 out of 4.
  await press(page, wrong)
  await expect(page.getByRole('button', {name: `${wrong} Wrong answer`})).toBeDisabled()
  await expect(page.getByRole('button', {name: `${right} Right answer`})).toBeDisabled()
  // Focus moves to the sheet, so that whoever can't see it learns of it.
  await expect(page.getByRole('button', {expanded: false})).toBeFocused()
  await pullUpSheet(page)
  await expect(page.getByRole('button', {name: 'Next Question'})).toBeVisible()
  await expect(page.getByRole('button', {name: 'Close'})).toBeHidden()
  // Escape folds the sheet without going on: Close is back, and focus returns to the sheet's
  // button.
  await page.getByRole('button', {name: 'Next Question'}).press('Escape')
  await expect(page.getByRole('button', {name: 'Close'})).toBeVisible()
  await expect(page.getByRole('button', {expanded: false})).toBeFocused()
  await pullUpSheet(page)
  await press(page, 'Next Question')
  for (const question of [1, 2, 3]) {
    await press(page, choices(first, question).right)
    await pullUpSheet(page)
    // After the last question the button is called "Finish", which is pressed below once a refusal
    // is armed.
    if (question < 3) await press(page, 'Next Question')
  }

  await world.nextAnswer({method: 'POST', path: '/play', status: 422})
  await press(page, 'Finish')
  await expect(page.getByRole('heading', {name: 'Oops!'})).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  // What was saved counts, though the answer is lost.
  await world.nextAnswer({method: 'POST', path: '/play', losesAnswer: true})
  await press(page, 'Finish')
  // Whoever doesn't see it is led there.
  await expect(page.getByRole('heading', {name: /You got\s+3 out of 4\s+questions right/})).toBeFocused()
  await expect(page.getByText(first.summary)).toBeVisible()
  // The refused one and the one whose answer was lost. The result above was shown without sending
  // it a third time.
  expect(await world.requests('/play', 'POST')).toHaveLength(2)

  await press(page, 'Next')
  await press(page, 'Just right')
  await expect(page.getByText('Thanks for helping us!')).toBeVisible()
  const [feedback] = await world.requests('/feedback', 'POST')
  expect(feedback.body).toEqual({cmsTriviaId: first.id, feedback: 'Just right'})

  await press(page, 'Next')
  await expect(page.getByRole('dialog').getByText(second.title)).toBeVisible()
  await page.getByRole('dialog').getByRole('button', {name: "Let's Go!"}).click()
  await expect(page.getByRole('heading', {name: second.lessons[0].title})).toBeInViewport()
  await press(page, 'Close')
  await expect(page.getByText(second.description)).toBeVisible()
})

test.describe('on a short phone', () => {
  test.use({viewport: {width: 360, height: 568}})

  test('the sheet leaves the right answer in sight', async ({page, signIn}) => {
    await signIn(page, 'Noah')
    await openPlay(page)
    await press(page, 'Get Started')
    await passLessons(page, first)
    // Goes on to the first question whose last answer is the right one, as that lies lowest and is
    // the first to be covered. The questions before it are checked on the way.
    for (const [question, {answers}] of first.questions.entries()) {
      const {right, wrong} = choices(first, question)
      await press(page, wrong)
      const answer = page.getByRole('button', {name: `${right} Right answer`})
      const sheet = page.getByRole('button', {expanded: false})
      // With no box yet, this gives 0 and the answer's end gives Infinity. Either way the gap
      // isn't above zero, and the poll goes on.
      const topOfSheet = async () => (await sheet.boundingBox())?.y ?? 0
      const endOfAnswer = async () => {
        const box = await answer.boundingBox()
        return box ? box.y + box.height : Infinity
      }
      await expect(sheet).toBeFocused()
      // Polled, because the sheet may still be moving when it gets the focus.
      await expect.poll(async () => (await topOfSheet()) - (await endOfAnswer())).toBeGreaterThan(0)
      // The last one would lie beneath it.
      if (isRight(answers.at(-1)!)) return
      await pullUpSheet(page)
      await press(page, 'Next Question')
    }
    // Without such a question the hardest case was never tried, and the test must not pass.
    throw new Error('No question of this trivia ends with its right answer')
  })
})

test('a child who leaves in the middle is asked first', async ({page, context, signIn}) => {
  // The picture fails at first, so that it is still wanted when the connection goes.
  await page.route(/correctMonster/, (route) => route.abort())
  await signIn(page, 'Noah')
  await openPlay(page)
  await press(page, 'Get Started')
  await passLessons(page, first)
  await press(page, 'Close')
  // Staying must keep the question open, as it is answered next.
  await press(page, 'No')
  await context.setOffline(true)
  await press(page, choices(first, 0).right)
  await pullUpSheet(page)
  await expect(page.getByRole('button', {name: 'Next Question'})).toBeVisible()
  // Lifted while still offline; otherwise the next try would be aborted as well.
  await page.unroute(/correctMonster/)
  // Listened for before the connection returns, or a quick answer would be missed.
  const monster = page.waitForResponse(/correctMonster/)
  await context.setOffline(false)
  await monster
  await page.goBack()
  // Close is hidden while the sheet is up, so this works only if going back has folded it.
  await press(page, 'Close')
  await press(page, 'Yes')
  await expect(page.getByRole('button', {name: 'Get Started'})).toBeVisible()
})

test('a child returns to a trivia that it knows, without any motion', async ({page, world, signIn}) => {
  await page.emulateMedia({reducedMotion: 'reduce'})
  await signIn(page, 'Maya')
  await openPlay(page)
  await press(page, topics[0].name)
  await page.getByRole('button', {name: first.title}).click()
  // Any digit will do, since the sandbox made up this score and the test didn't play for it.
  await expect(page.getByText(/You got\s+\d out of 4\s+questions right/)).toBeVisible()
  await press(page, 'See Full Trivia')
  await expect(page.getByRole('heading', {name: first.lessons[0].title})).toBeVisible()

  await show(page, 'hidden')
  await signIn(page, 'Maya')
  await press(page, 'Go to Trivia')
  await passLessons(page, first)
  for (const question of [0, 1, 2, 3]) {
    // The answers given before still stand, so nothing can be chosen. The name isn't exact,
    // because a mark may follow the answer.
    await expect(page.getByRole('button', {name: choices(first, question).right})).toBeDisabled()
    await pullUpSheet(page)
    await press(page, question < 3 ? 'Next Question' : 'Finish')
  }
  await expect(page.getByText(first.summary)).toBeVisible()
  await press(page, 'Back to Play')
  await expect(page.getByText(`${second.title} is now available.`)).toBeVisible()
  // Going through it again saves nothing.
  expect(await world.requests('/play', 'POST')).toHaveLength(0)
})

test('a parent leafs through a trivia and sees how a child did', async ({page, signIn}) => {
  await signIn(page, 'Claire')
  await openPlay(page)
  await press(page, "See What Your Child's Learning")
  // The beginning of the tip is enough to find it.
  await expect(page.getByText(first.tips[0].text.slice(0, 30))).toBeInViewport()
  await press(page, 'See Full Trivia')
  await passLessons(page, first)
  for (const question of [0, 1, 2, 3]) {
    const {right, wrong} = choices(first, question)
    await expect(page.getByRole('button', {name: `${right} Right answer`, exact: true})).toBeDisabled()
    // An exact name without "Wrong answer" behind it: a parent sees which answer is right, but
    // none that was chosen.
    await expect(page.getByRole('button', {name: wrong, exact: true})).toBeDisabled()
    await press(page, question < 3 ? 'Next Question' : 'Finish')
  }
  await expect(page.getByText(first.description)).toBeVisible()

  await press(page, 'Back')
  await press(page, topics[0].name)
  // The third trivia of the topic, which the child hasn't reached; a parent can still read its
  // tips.
  await page.getByRole('button', {name: topics[0].trivias[2].title}).click()
  await expect(page.getByText('This trivia is locked for your child')).toBeVisible()
  await press(page, 'Close')
  await press(page, 'Next')
  await expect(page.getByText(topics[0].trivias[2].tips[1].text.slice(0, 30))).toBeInViewport()
  await page.getByRole('link', {name: first.title}).click()
  await passLessons(page, first)
  // No answer is needed to go on, and no sheet has to be pulled up, unlike for a child.
  for (const question of [0, 1, 2, 3]) await press(page, question < 3 ? 'Next Question' : 'Finish')
  await expect(page.getByText(first.tips[0].text.slice(0, 30))).toBeInViewport()
})
