/*
 * Covers the Play tab as a child uses it and as a parent follows it. The expected names come from
 * the sandbox's own topics, and the recipe sets how far each child has got. The tests prepare slow
 * or failing answers before the action that asks for them, then check that the rest of the page
 * stays useful and that it recovers.
 */
import type {Page} from '@playwright/test'
import {topics} from '../sandbox/content/topics'
import {rememberOnDevice} from './support/deviceFlags'
import {answer} from './support/find'
import {expect, holdRequests, test} from './support/test'

const lessons = {method: 'GET', path: '/content/spaces/zunto/environments/master/entries'}

/** The first trivia of each topic comes before any second one. */
const [earning, , , cards] = topics
/**
 * Noah has done three trivia, one in each of the first three topics, so the first one of the
 * fourth topic is his next.
 */
const next = cards.trivias[0]
/**
 * The content must include a topic without trivia, or reading its name in the test would fail.
 */
const empty = topics.find(({trivias}) => trivias.length === 0)!

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name})
const tab = (page: Page, name: string) => page.getByRole('tab', {name}).click()
/**
 * The wheel acts on whatever lies under the pointer, so the pointer is first moved onto the page.
 * A positive amount scrolls down.
 */
const scroll = async (page: Page, by: number) => {
  await page.mouse.move(160, 500)
  await page.mouse.wheel(0, by)
}

test.use({
  recipe: {
    hasHistory: false,
    children: [
      {firstName: 'Noah', trivias: 3},
      {firstName: 'Maya', trivias: 99},
    ],
  },
})

test('a child is led to its next trivia, and learns why others are locked', async ({page, world, signIn}) => {
  // 3600e3 milliseconds are one hour, so the bookmark is an hour old.
  const date = new Date(Date.now() - 3600e3).toISOString()
  const left = {triviaId: next.id, triviaTitle: next.title, date}
  // The bookmark is put in place before the sign-in, so that the app finds it when it starts.
  await rememberOnDevice(page, {triviaBookmark: left})
  await world.nextAnswer({...lessons, delay: 2000, times: 2})
  await signIn(page, 'Noah')
  await expect(page.getByText('You closed the app before we could save your answers!')).toBeVisible()
  await answer(page, 'Go to Trivia').click()
  await expect(page.getByText(next.lessons[0].title)).toBeVisible()
  await page.goBack()

  // Even while the lessons can't be read, Play must name the next trivia and open its topics.
  await world.nextAnswer({...lessons, status: 503, times: 2})
  await tab(page, 'Play')
  await expect(page.getByText(`${next.title} is now available.`)).toBeVisible()

  await button(page, empty.name).click()
  await expect(page.getByText("We don't have any trivia available under this topic yet.")).toBeVisible()

  // On a small screen the topic is long enough to be scrolled.
  await page.setViewportSize({width: 320, height: 568})
  await button(page, earning.name).click()
  const topic = page.getByRole('heading', {name: earning.name})
  const topicPlace = () => topic.boundingBox().then((box) => box?.y)
  await expect.poll(topicPlace).toBeGreaterThan(88)
  // A page that still slides in can't be scrolled.
  await expect(async () => {
    // Each attempt turns the wheel anew, since a turn during the slide is lost. The short limit
    // below ends a vain attempt early, so that another can follow.
    await scroll(page, 200)
    await expect.poll(topicPlace, {timeout: 1000}).toBeLessThan(88)
  }).toPass()
  // 400 back up makes good for two turns of 200, in case more than one attempt counted.
  await scroll(page, -400)
  await expect.poll(topicPlace).toBeGreaterThan(88)

  await expect(button(page, earning.trivias[0].title).getByLabel('Locked')).toBeHidden()
  await button(page, earning.trivias[1].title).click()
  await expect(page.getByText(`you need to complete ${next.title} before`)).toBeVisible()
  await answer(page, "Let's Go!").click()
  await expect(page.getByRole('heading', {name: next.title})).toBeVisible()
})

test('what a refresh of Play couldn’t read is told until an answer comes', async ({page, world, signIn}) => {
  const sorry = page.getByText('Sorry, we’re having technical difficulties.')
  const refresh = () => button(page, 'Refresh').press('Enter')
  await signIn(page, 'Noah')
  await tab(page, 'Play')
  await expect(page.getByText('ALL TOPICS')).toBeVisible()
  await world.nextAnswer({method: 'GET', path: '/play', status: 500})
  await refresh()
  await expect(sorry).toBeVisible()
  // With the answer held back, the second refresh stays unfinished, and the message must last
  // through it.
  const letGo = await holdRequests(page, '/play')
  await refresh()
  // The message is visible already, so without this pause the next check would pass before the
  // page could wrongly remove it.
  await page.waitForTimeout(1000)
  await expect(sorry).toBeVisible()
  letGo()
  await expect(page.getByText('ALL TOPICS')).toBeVisible()
  await expect(sorry).toBeHidden()
})

test("a parent follows each child, and one's failure hides no other", async ({page, world, signIn}) => {
  const {memberId} = await world.account('Maya')
  // Just four reads of Maya's play fail, so she can be shown properly when the parent returns to
  // her.
  await world.nextAnswer({method: 'GET', path: `/users/${memberId}/play`, status: 500, times: 4})
  await signIn(page, 'Claire')
  await tab(page, 'Play')
  await expect(page.getByText(`Next up for Noah is ${next.title}.`)).toBeVisible()

  // Turns the wheel sideways over the row of children: 160 leads from Noah to Maya and -160 back
  // again.
  const chooseByWheel = async (by: number) => {
    await page.mouse.move(187, 170)
    await page.mouse.wheel(by, 0)
  }
  await chooseByWheel(160)
  await expect(page.getByText('Sorry, we’re having technical difficulties.')).toBeVisible()
  await chooseByWheel(-160)
  await expect(page.getByText(`Next up for Noah is ${next.title}.`)).toBeVisible()
  await chooseByWheel(160)
  await expect(page.getByText('Maya has recently completed the trivia')).toBeVisible()
  await expect(button(page, 'See Results')).toBeVisible()
})
