/*
 * Builds a turning ring that waits, and scenes in which the same ring closes, a disc fills it and
 * a sign is drawn on top. The sign is listed last, so it lies over disc and ring.
 */
import {circle, path, type Piece} from '../language/canvas'
import {type Part, part, type Scene} from '../language/motion'
import {hues, ink, paper} from '../language/palette'

/** Small signs: a few thick lines on a canvas of 60. */
const SIZE = 60
const WIDTH = 6
/** Up to here it waits; whoever waits goes back to the start. */
const LOOP = 0.45

/**
 * Two half circles, since an SVG arc that ends where it starts draws nothing. Radius 23 plus half
 * the width reaches 26 of the 30 available.
 */
const ring = (stroke: string): Piece =>
  path('M0 -23A23 23 0 0 1 0 23A23 23 0 0 1 0 -23', {stroke, width: WIDTH})

/**
 * At `until` the ring has made two whole turns and is back to 0.22 of its length, just as at 0, so
 * going back to the start shows no seam. An ending adds half a turn and closes the ring by 0.62.
 */
const waiting = (stroke: string, until: number, isEnding: boolean): Part =>
  part(ring(stroke), {
    x: SIZE / 2,
    y: SIZE / 2,
    turn: [
      [0, 0],
      [until, 720, 'linear'],
      ...(isEnding ? [[0.62, 900, 'out'] as [number, number, 'out']] : []),
    ],
    end: [
      [0, 0.22],
      [until / 2, 0.72],
      [until, 0.22],
      ...(isEnding ? [[0.62, 1, 'out'] as [number, number, 'out']] : []),
    ],
  })

const scene = (parts: Part[], seconds = 4): Scene => ({width: SIZE, height: SIZE, seconds, parts})

interface Ending {
  stroke: string
  fill: string
  /** The lines of the sign, drawn one after the other. */
  sign: string[]
  signStroke: string
}

/**
 * Stroke i is drawn from 0.66 + 0.1i to 0.78 + 0.1i: the second one of a cross runs from 0.76 to
 * 0.88. A fourth stroke would end at 1.08, past the scene.
 */
const ending = ({stroke, fill, sign, signStroke}: Ending): Scene =>
  scene([
    part(circle(0, 0, 23, {fill, width: 0}), {
      x: SIZE / 2,
      y: SIZE / 2,
      scale: [
        [0, 0],
        [0.56, 0],
        [0.68, 1, 'spring'],
      ],
    }),
    waiting(stroke, LOOP, true),
    ...sign.map((d, i) =>
      part(path(d, {stroke: signStroke, width: WIDTH + 1}), {
        x: SIZE / 2,
        y: SIZE / 2,
        opacity: [
          [0, 0],
          [0.66 + i * 0.1, 1, 'jump'],
        ],
        end: [
          [0, 0],
          [0.66 + i * 0.1, 0],
          [0.78 + i * 0.1, 1, 'out'],
        ],
      }),
    ),
  ])

const check = {fill: hues.green.base, sign: ['M-10 1L-3 8L10 -7'], signStroke: ink}
const fail = {fill: hues.red.base, sign: ['M-8 -8L8 8', 'M8 -8L-8 8'], signStroke: paper}

/**
 * Waits through the whole scene, so it can repeat without end.
 */
export const roundLoader = scene([waiting(ink, 1, false)], 2)
export const roundLoaderCheck = ending({...check, stroke: ink})
export const roundLoaderFail = ending({...fail, stroke: ink})
/** For black buttons. */
export const roundLoaderCheckWhite = ending({...check, stroke: paper})
export const roundLoaderFailWhite = ending({...fail, stroke: paper})

/** Over a picture: its own outline keeps it apart from whatever lies below. */
export const spinner: Scene = scene(
  [
    part(circle(30, 30, 20, {stroke: ink, width: 10})),
    part(circle(30, 30, 20, {stroke: paper, width: 4.5})),
    part(path('M0 -20A20 20 0 0 1 20 0', {stroke: hues.pink.base, width: 4.5}), {
      x: 30,
      y: 30,
      turn: [
        [0, 0],
        [1, 360, 'linear'],
      ],
    }),
  ],
  1,
)
