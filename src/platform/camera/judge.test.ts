/*
 * Draws cards as SVG, turns them into grey glances and feeds these to a fresh judge, 400 ms apart.
 * The pictures are made side by side but judged in order, because each verdict depends on the
 * glances before it.
 */
import sharp from 'sharp'
import {createJudge, greyOf} from './judge'

/**
 * Leaves 0.08 on either side: 16 of 200 pixels across and about 10 of 126 down, just where card()
 * lies by default.
 */
const OUTLINE = {width: 0.84, height: 0.84}
const TABLE = '#3a332c'

/** A card with print on it, on a dark table. */
const card = (left = 16) => `
  <rect x="${left}" y="10" width="168" height="106" rx="6" fill="#e8eef2"/>
  <rect x="${left + 12}" y="36" width="44" height="56" fill="#6d4a35"/>
  ${Array.from({length: 7}, (_, line) => `<path d="M${left + 70} ${34 + line * 10}h${80 - line * 6}" stroke="#111" stroke-width="4"/>`)}`

const see = async (content: string, blur = 0) => {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="126"><rect width="200" height="126" fill="${TABLE}"/>${content}</svg>`
  const picture = sharp(Buffer.from(drawing)).ensureAlpha()
  return greyOf(await (blur ? picture.blur(blur) : picture).raw().toBuffer(), {width: 200, height: 126})
}

const judgeAll = async (glances: ReturnType<typeof see>[], isPressed = false) => {
  const judge = createJudge(OUTLINE)
  return (await Promise.all(glances)).map((glance, index) => judge(glance, index * 400, isPressed))
}
const three = (...glance: Parameters<typeof see>) => [see(...glance), see(...glance), see(...glance)]

// The first glance has nothing to be compared with, so stillness counts from the second, at 400
// ms. At 800 ms only 400 have passed; at 1200 ms it is 800, more than the 700 needed.
test('a card that lies still and sharp in the outline is ready after a moment', async () => {
  const verdicts = await judgeAll([...three(card()), see(card())])
  expect(verdicts).toEqual(['holdStill', 'holdStill', 'holdStill', 'ready'])
})

test.each([
  ['a bare table', () => three('')],
  ['a card out of focus', () => three(card(), 5)],
  ['a card far beside the outline', () => three(card(90))],
])('%s is not photographed', async (_, glances) => {
  expect(await judgeAll(glances())).toEqual(['searching', 'searching', 'searching'])
})

// The jump from 12 to 90 breaks the stillness; the next equal glance is enough, as a press skips
// both the outline and the wait.
test('whoever presses the button frames the picture, but has to hold still', async () => {
  expect(await judgeAll([see(card(12)), ...three(card(90))], true)).toEqual([
    'holdStill',
    'holdStill',
    'ready',
    'ready',
  ])
})

// Steps of 8 pixels stay within the outline's tolerance of 16, so only the movement holds the
// verdict back.
test('a card that moves is asked to be held still', async () => {
  const moving = [12, 20, 12, 20, 12].map((left) => see(card(left)))
  expect(await judgeAll(moving)).toEqual(Array(5).fill('holdStill'))
})
