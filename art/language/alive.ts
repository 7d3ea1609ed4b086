import {type Monster, monsterParts} from './monster'
import {type Key, type Moves, type Part, part, type Track} from './motion'

interface Life extends Moves {
  /** When it blinks. */
  blinks?: number[]
  /** How long a blink takes, as a share of the whole animation. */
  blink?: number
  /** The turns of its arms at the shoulders. */
  leftArm?: Track
  rightArm?: Track
  /** What it does with its whole face. */
  faceX?: Track
  faceY?: Track
}

/** At every blink: `open` gives way to its contrary. */
const lids = (times: number[], duration: number, open: 0 | 1): Key<number>[] => [
  [0, open],
  ...times.flatMap((time): Key<number>[] => [
    [time, 1 - open, 'jump'],
    [time + duration, open, 'jump'],
  ]),
]

/** A monster that blinks, waves and looks about. */
export const alive = (
  monster: Monster,
  {blinks = [], blink = 0.03, leftArm, rightArm, faceX, faceY, ...moves}: Life = {},
): Part => {
  const {feet, crown, arms, shoulder, body, eyes, mouth} = monsterParts(monster)
  const [x, y] = shoulder
  const isBlinking = blinks.length > 0
  const face = [
    part(eyes, isBlinking ? {opacity: lids(blinks, blink, 1)} : {}),
    ...(isBlinking
      ? [part(monsterParts({...monster, mood: 'asleep'}).eyes, {opacity: lids(blinks, blink, 0)})]
      : []),
    part(mouth),
  ]
  return part(
    [
      part(feet + crown),
      ...(arms[0] ? [part(arms[0], {pivot: [-x, y], turn: leftArm})] : []),
      ...(arms[1] ? [part(arms[1], {pivot: [x, y], turn: rightArm})] : []),
      part(body),
      part(face, {x: faceX, y: faceY}),
    ],
    moves,
  )
}
