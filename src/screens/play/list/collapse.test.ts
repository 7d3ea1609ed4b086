/*
 * Plays whole drags through the two collapse rules and checks whether the picture is away at the
 * end.
 */
import {dragBegan, dragEnded, type Block} from './collapse'

type Drag = [from: number, to: number]

/**
 * Starts with the picture shown at offset 0 and hands the block of each drag to the next, so [0,
 * 300] then [300, 80] is judged as one journey.
 */
const after = (isLong: boolean, ...drags: Drag[]) =>
  drags.reduce<Block>((block, [from, to]) => dragEnded(dragBegan(block, from, isLong), to), {
    isCollapsed: false,
    offset: 0,
  }).isCollapsed

test.each<[string, boolean, Drag[], boolean]>([
  ['down the list', true, [[0, 120]], true],
  ['down a list that is seen whole', false, [[0, 0]], false],
  ['held at the top', true, [[0, 0]], false],
  [
    'part of the way back',
    true,
    [
      [0, 300],
      [300, 80],
    ],
    true,
  ],
  [
    'back to the top',
    true,
    [
      [0, 300],
      [300, 0],
    ],
    false,
  ],
  [
    'and down again',
    true,
    [
      [0, 300],
      [300, 0],
      [0, 90],
    ],
    true,
  ],
])('%s', (_, isLong, drags, isCollapsed) => {
  expect(after(isLong, ...drags)).toBe(isCollapsed)
})
