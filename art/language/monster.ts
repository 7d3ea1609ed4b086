/*
 * Builds monsters as layered drawings from a hue and a few choices of body, crown, eyes, mood and
 * arms. The body's table entry gives the heights and the width by which all other parts are
 * placed, so the same crowns, limbs and faces fit every build. The parts can be had one by one for
 * animation, or joined from back to front as one piece. Eyes and mouth also work without a body,
 * drawn around an origin of their own.
 */
import {at, box, circle, join, oval, path, type Piece, shine} from './canvas'
import {type HueName, hues, ink, paper} from './palette'

/**
 * The family. Every monster is a body with one, two or three eyes, a mouth that says how it feels,
 * something on its head and short limbs. Around the middle of its belly, about 76 wide and 84 high.
 */
export type Mood =
  | 'happy'
  | 'delighted'
  | 'proud'
  | 'calm'
  | 'sad'
  | 'confused'
  | 'surprised'
  | 'worried'
  | 'asleep'
  | 'cheeky'
  | 'inLove'

export type Build = 'drop' | 'loaf' | 'tall' | 'ball' | 'ghost'
type Crown = 'none' | 'horns' | 'antennae' | 'ears' | 'tuft' | 'spikes'
type Arms = 'down' | 'up' | 'wave' | 'hips' | 'none'

/**
 * Only the hue is required; `monsterParts` fills in the rest.
 */
export interface Monster {
  hue: HueName
  build?: Build
  crown?: Crown
  eyes?: 1 | 2 | 3
  mood?: Mood
  arms?: Arms
  /** Where it looks: -1 to 1 each way. */
  look?: [number, number]
}

/**
 * Heights count downwards from the middle: `face` is the line of the eyes, `shoulder` that of the
 * arms, `top` that of the crown. `top` and `halfWidth` lie slightly inside the outline (35 against
 * 37 for the drop), so what is attached there starts behind the body. A change to an outline needs
 * its numbers changed too.
 */
const bodies: Record<
  Build,
  {outline: string; face: number; shoulder: number; top: number; halfWidth: number}
> = {
  drop: {
    outline: 'M0 -42C24 -42 37 -16 37 10C37 32 22 40 0 40S-37 32 -37 10C-37 -16 -24 -42 0 -42Z',
    face: -8,
    shoulder: 12,
    top: -41,
    halfWidth: 35,
  },
  loaf: {
    outline: 'M-24 -34H24Q38 -34 38 -18V24Q38 40 24 40H-24Q-38 40 -38 24V-18Q-38 -34 -24 -34Z',
    face: -8,
    shoulder: 8,
    top: -34,
    halfWidth: 37,
  },
  tall: {
    outline: 'M0 -46C20 -46 28 -32 28 -14V24Q28 40 14 40H-14Q-28 40 -28 24V-14C-28 -32 -20 -46 0 -46Z',
    face: -18,
    shoulder: 6,
    top: -45,
    halfWidth: 27,
  },
  ball: {
    outline: 'M0 -36A38 38 0 1 1 0 40A38 38 0 1 1 0 -36Z',
    face: -6,
    shoulder: 10,
    top: -35,
    halfWidth: 36,
  },
  ghost: {
    outline:
      'M0 -42C24 -42 34 -24 34 -2V34Q34 42 27 37Q20 32 14 37Q7 42 0 37Q-7 32 -14 37Q-20 42 -27 37Q-34 42 -34 34V-2C-34 -24 -24 -42 0 -42Z',
    face: -10,
    shoulder: 8,
    top: -41,
    halfWidth: 32,
  },
}

/**
 * Sleeping, delighted and loving eyes are closed or hearts and ignore where the monster looks; the
 * other moods share the round eye below.
 */
const eye = (x: number, y: number, r: number, mood: Mood, [lookX, lookY]: [number, number]): Piece => {
  const closed = (d: string) => path(d, {width: 3.5})
  // A curve 1.4 radii wide that sags for sleep; the next one has the same width but arches upwards
  // for delight.
  if (mood === 'asleep') return closed(`M${x - r * 0.7} ${y}q${r * 0.7} ${r * 0.7} ${r * 1.4} 0`)
  if (mood === 'delighted') return closed(`M${x - r * 0.7} ${y + 2}q${r * 0.7} ${-r} ${r * 1.4} 0`)
  if (mood === 'inLove')
    return at(
      x,
      y,
      path('M0 8C-12 0 -9 -9 -4 -9C-1 -9 0 -6 0 -5C0 -6 1 -9 4 -9C9 -9 12 0 0 8Z', {
        fill: hues.pink.base,
        width: 2.5,
      }),
      {scale: r / 9},
    )
  // With radius 10 the pupil is 5.5 and shifts by at most 3.5 along one axis, so looking straight
  // to a side it ends at 9, still inside the white.
  const pupil = r * (mood === 'surprised' ? 0.4 : 0.55)
  const px = x + lookX * r * 0.35
  const py = y + lookY * r * 0.35
  // The glint is placed from the pupil, not from the eye, so it travels along with the look.
  return join(
    circle(x, y, r, {fill: paper, width: 3}),
    circle(px, py, pupil, {fill: ink, width: 0}),
    circle(px - pupil * 0.35, py - pupil * 0.4, pupil * 0.32, {fill: paper, width: 0}),
  )
}

/**
 * Each mouth is drawn around its own origin and moved into place by `restOfFace`. A new mood won't
 * compile until it has an entry here.
 */
const mouths: Record<Mood, Piece> = {
  happy: path('M-10 0Q0 11 10 0', {width: 3.5}),
  delighted: join(
    path('M-12 -2H12Q11 13 0 13T-12 -2Z', {fill: ink}),
    path('M-5 10Q0 6 5 10Q0 13 -5 10Z', {fill: hues.pink.base, width: 0}),
  ),
  proud: join(path('M-11 -1Q0 12 11 -1Z', {fill: paper, width: 3})),
  calm: path('M-8 2H8', {width: 3.5}),
  sad: path('M-9 7Q0 -3 9 7', {width: 3.5}),
  confused: path('M-10 4Q-5 -3 0 3T10 2', {width: 3.5}),
  surprised: oval(0, 5, 5, 6.5, {fill: ink, width: 0}),
  worried: path('M-10 5L-5 0L0 5L5 0L10 5', {width: 3}),
  asleep: oval(0, 4, 3.5, 3, {fill: ink, width: 0}),
  cheeky: join(
    path('M-11 0Q0 10 11 -1', {width: 3.5}),
    path('M1 6Q3 15 8 12Q11 9 8 3Z', {fill: hues.pink.base, width: 2.5}),
  ),
  inLove: path('M-9 0Q0 10 9 0', {width: 3.5}),
}

/**
 * Worried and sad brows rise towards the middle: with the values used here the left one goes from
 * (-18, -12) to (-7, -18). Confusion lifts a single brow on the right, and other moods have none.
 */
const brows = (mood: Mood, y: number, gap: number): Piece => {
  if (mood === 'worried' || mood === 'sad')
    return join(
      path(`M${-gap - 6} ${y + 3}L${-gap + 5} ${y - 3}`, {width: 3}),
      path(`M${gap + 6} ${y + 3}L${gap - 5} ${y - 3}`, {width: 3}),
    )
  if (mood === 'confused') return path(`M${gap - 6} ${y - 2}Q${gap} ${y - 8} ${gap + 6} ${y - 3}`, {width: 3})
  return ''
}

/**
 * Everything is measured from `top`, and each shape starts a few units below it so that the body,
 * drawn later, hides the root.
 */
const crowns = (crown: Crown, hue: HueName, top: number): Piece => {
  const tone = hues[hue]
  // Calls the drawing for the left, then for the right. Every x inside must be multiplied by the
  // side, or the halves won't mirror.
  const twice = (draw: (side: 1 | -1) => Piece) => join(draw(-1), draw(1))
  switch (crown) {
    case 'none':
      return ''
    case 'horns':
      return twice((s) =>
        path(
          `M${s * 12} ${top + 5}Q${s * 14} ${top - 8} ${s * 25} ${top - 12}Q${s * 28} ${top + 2} ${s * 23} ${top + 13}Z`,
          {fill: paper},
        ),
      )
    case 'antennae':
      // The knob comes after the stalk and covers its tip.
      return twice((s) =>
        join(
          path(`M${s * 8} ${top + 4}Q${s * 9} ${top - 8} ${s * 17} ${top - 12}`),
          circle(s * 18, top - 13, 5, {fill: tone.light, width: 3}),
        ),
      )
    case 'ears':
      return twice((s) =>
        join(
          path(
            `M${s * 12} ${top + 6}Q${s * 20} ${top - 14} ${s * 32} ${top - 8}Q${s * 36} ${top + 8} ${s * 27} ${top + 19}Z`,
            {fill: tone.base},
          ),
          path(
            `M${s * 20} ${top + 5}Q${s * 24} ${top - 4} ${s * 29} ${top - 2}Q${s * 30} ${top + 5} ${s * 26} ${top + 11}Z`,
            {fill: tone.light, width: 0},
          ),
        ),
      )
    case 'tuft':
      return path(
        `M-9 ${top + 5}Q-12 ${top - 8} -15 ${top - 10}Q-3 ${top - 10} -2 ${top - 4}Q1 ${top - 16} 8 ${top - 18}Q6 ${top - 8} 8 ${top - 5}Q13 ${top - 10} 19 ${top - 9}Q12 ${top - 3} 10 ${top + 5}Z`,
        {fill: tone.shade},
      )
    case 'spikes':
      return path(
        `M-22 ${top + 11}L-19 ${top - 7}L-9 ${top + 3}L0 ${top - 13}L9 ${top + 3}L19 ${top - 7}L22 ${top + 11}Z`,
        {fill: tone.shade},
      )
  }
}

/**
 * Both arms are described as right arms, from the body's edge outwards, and the left one is
 * flipped. The result is left first, then right.
 */
const limbs = (arms: Arms, hue: HueName, x: number, y: number): [Piece, Piece] => {
  // The narrower stroke in the hue lies on a wider one, which leaves a rim of 3.25 on either side.
  const arm = (side: 1 | -1, d: string) =>
    at(0, 0, join(path(d, {width: 14}), path(d, {stroke: hues[hue].base, width: 7.5})), {flip: side === -1})
  // All three poses start at x - 3, the point `monsterParts` gives as the shoulder; move one and
  // the other must follow, or a moving arm turns around the wrong spot. For the drop this is (32,
  // 12), with the hanging hand at (42, 30).
  const down = `M${x - 3} ${y}Q${x + 9} ${y + 6} ${x + 7} ${y + 18}`
  const up = `M${x - 3} ${y}Q${x + 13} ${y - 4} ${x + 13} ${y - 20}`
  const hips = `M${x - 3} ${y}Q${x + 16} ${y + 9} ${x - 4} ${y + 17}`
  const [left, right] = {
    none: ['', ''],
    down: [down, down],
    up: [up, up],
    wave: [down, up],
    hips: [hips, hips],
  }[arms] as [string, string]
  // An empty path stays an empty piece, so 'none' doesn't produce strokes without a shape.
  return [left && arm(-1, left), right && arm(1, right)]
}

const eyesOf = (mood: Mood, eyes: 1 | 2 | 3, look: [number, number]): Piece => {
  // Middle and radius of each eye. Of three, the central one sits higher and is a little larger.
  const places: [number, number, number][] =
    eyes === 1
      ? [[0, 0, 13]]
      : eyes === 2
        ? [
            [-12, 0, 9.5],
            [12, 0, 9.5],
          ]
        : [
            [-17, 1, 7.5],
            [0, -5, 8.5],
            [17, 1, 7.5],
          ]
  return join(...places.map(([x, y, r]) => eye(x, y, r, mood, look)))
}

/**
 * The brows are set for the two-eyed layout, 12 to each side, so other faces go without. A single
 * eye reaches lower, which moves the mouth from 17 down to 20.
 */
const restOfFace = (mood: Mood, eyes: 1 | 2 | 3): Piece =>
  join(eyes === 2 && brows(mood, -15, 12), at(0, eyes === 1 ? 20 : 17, mouths[mood]))

/** Its eyes and mouth alone, for faces on other things (coins, cards, planets). */
export const face = (mood: Mood = 'happy', eyes: 1 | 2 | 3 = 2, look: [number, number] = [0.3, 0.2]): Piece =>
  join(eyesOf(mood, eyes, look), restOfFace(mood, eyes))

/** A monster taken apart, from back to front, for those who make it move. */
export const monsterParts = ({
  hue,
  build = 'drop',
  crown = 'none',
  eyes = 2,
  mood = 'happy',
  arms = 'down',
  look = [0.3, 0.2],
}: Monster) => {
  const body = bodies[build]
  const tone = hues[hue]
  // They reach from 36 to 46 while most bodies end near 40, so their upper part disappears behind
  // the body. The ghost has a wavy hem instead.
  const feet = join(box(-13, 41, 17, 10, 5, {fill: tone.shade}), box(13, 41, 17, 10, 5, {fill: tone.shade}))
  return {
    feet: build === 'ghost' ? '' : feet,
    crown: crowns(crown, hue, body.top),
    arms: limbs(arms, hue, body.halfWidth, body.shoulder),
    /** Where its right arm turns; the left one mirrors it. */
    shoulder: [body.halfWidth - 3, body.shoulder] as [number, number],
    body: join(
      path(body.outline, {fill: tone.base}),
      shine(
        `M${-body.halfWidth + 9} ${body.face - 2}Q${-body.halfWidth + 11} ${body.face - 14} ${-body.halfWidth + 18} ${body.face - 20}`,
        4,
      ),
      circle(-body.halfWidth + 13, body.face + 17, 4, {fill: tone.shade, width: 0, opacity: 0.55}),
      circle(body.halfWidth - 13, body.face + 17, 4, {fill: tone.shade, width: 0, opacity: 0.55}),
    ),
    eyes: at(0, body.face, eyesOf(mood, eyes, look)),
    mouth: at(0, body.face, restOfFace(mood, eyes)),
  }
}

/**
 * The order is the stacking: feet, crown and arms have to come before the body that hides where
 * they begin, and the face after it.
 */
export const monster = (one: Monster): Piece => {
  const {feet, crown, arms, body, eyes, mouth} = monsterParts(one)
  return join(feet, crown, ...arms, body, eyes, mouth)
}
