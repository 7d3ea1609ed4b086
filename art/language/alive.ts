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

const lids = (times: number[], duration: number): Key<[number, number]>[] => [
  [0, [1, 1]],
  ...times.flatMap((time): Key<[number, number]>[] => [
    [time, [1, 1]],
    [time + duration / 2, [1, 0.1]],
    [time + duration, [1, 1]],
  ]),
]

/** A monster that blinks, waves and looks about. */
export const alive = (
  monster: Monster,
  {blinks = [], blink = 0.04, leftArm, rightArm, faceX, faceY, ...moves}: Life = {},
): Part => {
  const {feet, crown, arms, shoulder, body, brow, eyes, mouth} = monsterParts(monster)
  const [x, y] = shoulder
  const face = [part(eyes, {pivot: [0, brow], scale: blinks.length ? lids(blinks, blink) : 1}), part(mouth)]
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
