/*
 * Draws the buttons, signs, tab icons and logos of the application as SVG strings. Small helpers
 * fix the field and size of a family, and the exported object gives the results their keys.
 * Pictures that are needed twice, plain and muted or under two keys, are built once as constants
 * beforehand. The object is later spread into one map with other groups, where a group spread
 * later would win a repeated key.
 */
import {at, box, circle, join, path, quiet} from '../language/canvas'
import {cross, initial, tick, wordmark} from '../language/marks'
import {hues, ink, paper} from '../language/palette'
import {camera, chevron, gear, house, infoMark, pin, playBadge, twoSheets} from '../language/signs'
import {pencil} from '../language/chores'
import {bell, calendarPage, envelope, padlock, speech} from '../language/things'
import {field, icon, sign} from './frame'

/**
 * Reach and width are measured on a field of 40, so a small sign needs heavier strokes. At size 10
 * a width of 7 comes out as 7 * 10 / 40 = 1.75 pixels, while at size 48 a width of 3.5 gives 4.2.
 * Reach has to stay below 20 or the ends are cut off.
 */
const closing = (size: number, reach = 15, width = 6) =>
  sign(size, path(`M${-reach} ${-reach}L${reach} ${reach}M${reach} ${-reach}L${-reach} ${reach}`, {width}))

/**
 * Kept as a constant because the disabled arrow is made from this finished picture, so both keep
 * the same shape.
 */
const left = sign(24, at(-1, 0, chevron('left'), {scale: 1.1}))
const right = sign(40, at(1, 0, chevron('right'), {scale: 1.1}))
const cancel = icon(circle(0, 0, 35, {fill: hues.red.base}), at(0, 0, cross(paper, 7), {scale: 1.6}))

/** How an answer was; white on the coloured answer, coloured on the white one. */
const rightAnswer = 'rgb(0, 123, 97)'
/**
 * The contact sheet repeats both colours as backdrops for the white verdicts, so a change here
 * belongs there as well.
 */
const wrongAnswer = 'rgb(158, 51, 152)'
/**
 * The radius of 19 leaves a margin of 1 on a field that reaches 20 from its middle.
 */
const verdict = (fill: string, signed: string) =>
  sign(22, circle(0, 0, 19, {fill, width: 0}), at(0, 0, signed, {scale: 1.1}))

/**
 * Shows a field of 80 at 24 pixels, so a stroke of 6 is 6 * 24 / 80 = 1.8 pixels wide before the
 * scale is applied. Width is written directly before height because sizeOf reads them in that
 * order.
 */
const tab = (thing: string, scale = 1.08) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="-40 -40 80 80">${at(0, 0, thing, {scale})}</svg>`

/**
 * Strokes are about 6 wide here since they shrink to less than a third; finer lines would fade at
 * this size.
 */
const tabs = {
  home: tab(house()),
  wallet: tab(
    join(
      box(0, 2, 62, 48, 9, {fill: hues.yellow.base, width: 6}),
      path('M31 -8H16Q7 -8 7 2T16 12H31Z', {fill: paper, width: 6}),
    ),
  ),
  spend: tab(
    join(box(0, 0, 64, 46, 8, {fill: hues.yellow.base, width: 6}), path('M-32 -8H32M-20 10H-6', {width: 6})),
  ),
  earn: tab(
    join(
      circle(0, 0, 30, {fill: hues.yellow.base, width: 6}),
      path('M8 -8Q0 -16 -8 -8T0 0T8 8T-8 8M0 -18V18', {width: 5.5}),
    ),
  ),
  learn: tab(
    join(
      path('M0 -14L34 -2L0 12L-34 -2Z', {fill: hues.yellow.base, width: 6}),
      path('M-18 6V18Q0 30 18 18V6M32 0V18', {width: 6}),
    ),
  ),
}

/**
 * Keys have to match the application's image names, as they decide which file a picture is written
 * to. In the calendar, two rows of three dots are generated and the one at 18, 7 turns pink. A
 * hand-written SVG such as errorRed must keep the proportions of its viewBox: 16 by 14 and 40 by
 * 35 both scale by 0.4.
 */
export const controls = {
  closeIcon: closing(10, 16, 7),
  closeIconNew: closing(24, 11, 4),
  crossLarge: closing(48, 11, 3.5),
  xIcon: sign(
    20,
    circle(0, 0, 18, {fill: hues.grey.shade, width: 0}),
    path('M-6.500 -6.500L6.500 6.500M6.500 -6.500L-6.500 6.500', {stroke: paper, width: 4.5}),
  ),
  plus: sign(24, path('M0 -13V13M-13 0H13', {width: 5})),
  left,
  leftDisabled: quiet(left),
  right,
  rightDisabled: quiet(right),
  arrowDown: sign(50, at(0, 1, chevron('down', 3))),
  cancel,
  cancelDisabled: quiet(cancel),
  copy: icon(at(0, 0, twoSheets(), {scale: 1.1})),
  edit: icon(at(0, 0, pencil(), {turn: 42, scale: 1.2})),
  moreInfo: icon(circle(0, 0, 35, {fill: hues.blue.base}), at(0, 0, infoMark(ink, 4.5), {scale: 1.9})),
  message: icon(speech(path('M-16 -6H16M-16 6H4', {width: 5}), hues.green.base)),
  mail: icon(envelope()),
  calendar: icon(
    calendarPage(
      join(
        ...[-18, 0, 18].flatMap((x) =>
          [-8, 7].map((y) => circle(x, y, 4, {fill: x === 18 && y === 7 ? hues.pink.base : ink, width: 0})),
        ),
      ),
    ),
  ),
  lockIcon: icon(padlock(false, 'blue')),
  lock: sign(24, path('M-7 -2V-7Q-7 -15 0 -15T7 -7V-2', {width: 4.5}), box(0, 6, 26, 20, 5, {fill: ink})),

  infoIcon: sign(20, circle(0, 0, 17.5, {width: 3.5}), infoMark()),
  infoIconWhite: sign(30, circle(0, 0, 17.5, {width: 3.5, stroke: paper}), infoMark(paper)),
  errorRed: `<svg xmlns="http://www.w3.org/2000/svg" width="16" height="14" viewBox="-20 -17.500 40 35">${path('M0 -14L16 13H-16Z', {fill: hues.red.shade, stroke: hues.red.shade, width: 6})}${path('M0 -6V3', {stroke: paper, width: 4.5})}${circle(0, 9.5, 2.6, {fill: paper, width: 0})}</svg>`,
  locationIcon: sign(20, at(0, -1, pin(), {scale: 0.52})),
  blackAndWhiteSmilie: sign(
    16,
    circle(0, 0, 17, {fill: paper, width: 4}),
    circle(-6, -4, 2.8, {fill: ink, width: 0}),
    circle(6, -4, 2.8, {fill: ink, width: 0}),
    path('M-8 5Q0 13 8 5', {width: 4}),
  ),
  cameraIcon: field(
    30,
    30,
    circle(0, 0, 13.5, {fill: hues.yellow.base, width: 2}),
    at(0, 0, camera(), {scale: 0.26}),
  ),
  settingsIcon: field(44, 44, at(0, 0, gear(), {scale: 0.44})),
  notificationIcon: field(44, 44, at(0, 0, bell(), {scale: 0.47})),

  correct: verdict(rightAnswer, tick(paper, 5)),
  wrong: verdict(wrongAnswer, cross(paper, 5)),
  correctIcon: verdict(paper, tick(rightAnswer, 5)),
  incorrectIcon: verdict(paper, cross(wrongAnswer, 5)),
  badgeNext: sign(30, at(0, 0, playBadge(), {scale: 0.9})),

  homeTabIconNew: tabs.home,
  walletTabIconNew: tabs.wallet,
  spendTabIconNew: tabs.spend,
  earnTabIconNew: tabs.earn,
  earnTabIcon: tabs.earn,
  learnTabIconNew: tabs.learn,

  zuntoZ: icon(at(0, 0, initial({width: 2.5}), {scale: 1.65})),
  bootSplashLogo: field(114, 95, at(0, 0, initial({width: 2.2}), {scale: 1.95})),
  logo: field(
    79.5,
    52.1,
    at(0, -10.5, initial({width: 3}), {scale: 0.66}),
    at(0, 16.5, wordmark(), {scale: 0.58}),
  ),
}
