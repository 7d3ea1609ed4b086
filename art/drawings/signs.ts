/*
 * Holds two kinds of drawings: signs, which are finished pictures in their own small units, and
 * the tab and child action pieces, which stay bare until drawnOn wraps them in a square picture.
 * All of it is computed at load, so the helpers have to be declared before the records that call
 * them. CheckMark is drawn on 40 by 40 and then has its width and height text replaced by 20,
 * while the viewBox stays, which shows it at half size. That replacement needs the exact attribute
 * text that picture writes; with other spacing or order it would silently change nothing.
 */
import {at, box, circle, join, path, picture} from '../language/canvas'
import {doneBadge, star} from '../language/marks'
import {face} from '../language/monster'
import {hues, ink, paper} from '../language/palette'
import {icon, line, solid} from './frames'

/**
 * Resolves to the CSS color of the element around an inline SVG, so one drawing serves several
 * tints. An SVG loaded as an image can't inherit that colour from the page.
 */
const current = 'currentColor'

/** Small signs. Those in one colour take the reader's. */
export const signs = {
  ChevronDown: picture(24, 24, line('M6 9.500L12 15.500L18 9.500', 2.5)),
  ChevronUp: picture(24, 24, line('M6 14.500L12 8.500L18 14.500', 2.5)),
  ChevronRight: picture(24, 24, line('M9 6L15 12L9 18', 2.5)),
  BurgerVertical: picture(24, 24, ...[5, 12, 19].map((y) => circle(12, y, 2.2, {fill: current, width: 0}))),
  xIcon: picture(48, 48, line('M17 17L31 31M31 17L17 31', 3)),
  xIconLarge: picture(48, 48, line('M15.500 15.500L32.500 32.500M32.500 15.500L15.500 32.500', 3.5)),
  EyeOpen: picture(
    24,
    24,
    line('M2 12Q6 5 12 5T22 12Q18 19 12 19T2 12Z'),
    circle(12, 12, 3.2, {fill: current, width: 0}),
  ),
  EyeClosed: picture(
    24,
    24,
    line('M2 9Q6 15.500 12 15.500T22 9M12 15.500V19M5.700 13.500L3.500 16.500M18.300 13.500L20.500 16.500'),
  ),
  Copy: picture(24, 24, line('M9 8H18Q20 8 20 10V19Q20 21 18 21H9Q7 21 7 19V10Q7 8 9 8ZM4 16V5Q4 3 6 3H15')),
  Disclaimer: picture(
    16,
    16,
    circle(8, 8, 6.8, {stroke: current, width: 1.5}),
    line('M8 7.500V11.300', 1.8),
    circle(8, 4.7, 1.1, {fill: current, width: 0}),
  ),
  arrowRightTriangle: picture(
    12,
    12,
    path('M3.500 2L9 6L3.500 10Z', {fill: current, stroke: current, width: 1.5}),
  ),
  PaperPlane: picture(
    24,
    24,
    path('M2.500 11.500L21.500 2.500L15.500 21L10.500 14Z', {fill: paper, width: 1.5}),
    path('M10.500 14L21.500 2.500', {width: 1.5}),
  ),
  emptyCircle: picture(14, 14, circle(7, 7, 6, {fill: paper, stroke: '#b4b4b4', width: 1.5})),
  greenCircle: picture(14, 14, circle(7, 7, 6, {fill: hues.green.base, width: 1.5})),
  CheckMark: picture(40, 40, at(20, 20, doneBadge(), {scale: 0.9})).replace(
    'width="40" height="40"',
    'width="20" height="20"',
  ),
  completedGreenCheckMark: picture(
    16,
    16,
    circle(8, 8, 8, {fill: '#00a943', width: 0}),
    path('M4.500 8.300L7 10.800L11.500 5.600', {stroke: paper, width: 2}),
  ),
  PlusSignBlackBackground: picture(
    35,
    35,
    circle(17.5, 17.5, 17.5, {fill: ink, width: 0}),
    path('M17.500 10V25M10 17.500H25', {stroke: paper, width: 3}),
  ),
  TriviaLock: picture(
    30,
    30,
    path('M9.500 13V10Q9.500 4 15 4T20.500 10V13', {width: 2.5}),
    box(15, 19, 18, 14, 3.5, {fill: hues.yellow.base, width: 2}),
    path('M15 18V21', {width: 2.5}),
  ),
  YellowStarIcon: icon(50, at(60, 61, star('yellow', 2.2), {scale: 2.6})),
  HeartEyesSmileyIcon: icon(
    47,
    circle(60, 60, 53, {fill: hues.yellow.base, width: 5}),
    at(60, 52, face('inLove'), {scale: 1.7}),
  ),
}

/**
 * Bare pieces in units of 24 by 24, without an svg element of their own. Four of them pair an
 * outline with one solid part; IconPlayTab has a thinner cross and two dots instead. The keys
 * become the keys of tabIcons, so renaming one here changes what importers look up.
 */
const tabs = {
  IconHomeTab: join(
    line('M3.500 11L12 3.500L20.500 11M5.500 9.500V20.500H18.500V9.500'),
    solid('M9.500 21V15Q9.500 13 12 13T14.500 15V21Z'),
  ),
  IconWalletTab: join(
    line(
      'M3 7.500V18Q3 20.500 5.500 20.500H18.500Q21 20.500 21 18V10.500Q21 8 18.500 8H5Q3 8 3 6T5 4H17.500V8',
    ),
    solid('M21.500 12H16Q14 12 14 14.250T16 16.500H21.500Z'),
  ),
  IconSpendTab: join(
    line(
      'M4.500 8H19.500L20.500 19Q20.500 21 18.500 21H5.500Q3.500 21 3.500 19ZM8.500 11V6.500Q8.500 3 12 3T15.500 6.500V11',
    ),
    solid('M8 13.500H16Q16 18 12 18T8 13.500Z'),
  ),
  IconEarnTab: join(
    line(
      'M8 4.500H6Q4 4.500 4 6.500V19.500Q4 21.500 6 21.500H18Q20 21.500 20 19.500V6.500Q20 4.500 18 4.500H16M8 13.500L11 16.500L16 10.500',
    ),
    solid('M8 2.500H16V7H8Z'),
  ),
  IconPlayTab: join(
    line(
      'M7.500 6.500H16.500Q20 6.500 20.700 10L22 16.500Q22 19.500 19.500 19.500Q18 19.500 17 18L15.500 15.500H8.500L7 18Q6 19.500 4.500 19.500Q2 19.500 2 16.500L3.300 10Q4 6.500 7.500 6.500Z',
    ),
    line('M8.500 9V13M6.500 11H10.500', 1.8),
    circle(14.5, 12.3, 1.2, {fill: current, width: 0}),
    circle(17, 9.9, 1.2, {fill: current, width: 0}),
  ),
}

/** The teeth of a wheel. */
const cog = (x: number, y: number, from: number, to: number) =>
  Array.from({length: 8}, (_, i) => {
    // The direction of tooth i as a vector of length 1. Steps of a quarter of pi are 45 degrees,
    // so eight teeth go round exactly once. Tooth 0 points right, and as y grows downwards in SVG,
    // tooth 1 points to the lower right.
    const [dx, dy] = [Math.cos((i * Math.PI) / 4), Math.sin((i * Math.PI) / 4)]
    // One short stroke between the radii from and to. With 29, 29, 6.2 and 7.6, tooth 0 gives
    // M35.2 29.0L36.6 29.0 and tooth 1 gives M33.4 33.4L34.4 34.4. Its own M keeps a tooth
    // unconnected to the one before, and lets the texts be joined without a separator. Rounding to
    // one decimal also removes the tiny remainders that cosine and sine leave where they should be
    // 0.
    return `M${(x + dx * from).toFixed(1)} ${(y + dy * from).toFixed(1)}L${(x + dx * to).toFixed(1)} ${(y + dy * to).toFixed(1)}`
  }).join('')

/**
 * Bare pieces in units of 40 by 40. The outlines of ManageCard, ResendInvitation and
 * CancelInvitation are left open at the lower right, where the cog, the round arrow and the cross
 * go; closing them would run a line through these. InviteCode builds three asterisks from their
 * middles: x 11 gives an upright at 11 and two diagonals between 7.5 and 14.5.
 */
const childActions = {
  ChildActionsSendMoney: join(
    line('M4 20L36 5L27 35L18.500 24Z'),
    line('M18.500 24L36 5M18.500 24L17 34L22 28.500'),
  ),
  ChildActionsSetTask: join(
    line('M13 7H10Q7 7 7 10V33Q7 36 10 36H30Q33 36 33 33V10Q33 7 30 7H27M13 4H27V10.500H13Z'),
    line('M12.500 18L14.500 20L18 16M12.500 28L14.500 30L18 26M22 18.500H28M22 28.500H28'),
  ),
  ChildActionsManageCard: join(
    line('M17 31H8Q4 31 4 27V12Q4 8 8 8H32Q36 8 36 12V16M4 15H36M9 24H14'),
    circle(29, 29, 4.6, {stroke: current, width: 2.6}),
    line(cog(29, 29, 6.2, 7.6), 2.8),
  ),
  ChildActionsResendInvitation: join(
    line('M17.500 30H8Q4 30 4 26V11Q4 7 8 7H31Q35 7 35 11V14.500M4.500 9L19.500 21L34.500 9'),
    line('M36 29.500A7 7 0 1 1 33 23.700M33.800 19V24.300H28.500'),
  ),
  ChildActionsInviteCode: join(
    line('M8 10H32Q36 10 36 14V26Q36 30 32 30H8Q4 30 4 26V14Q4 10 8 10Z'),
    ...[11, 20, 29].map((x) =>
      line(`M${x} 16V24M${x - 3.5} 18L${x + 3.5} 22M${x + 3.5} 18L${x - 3.5} 22`, 1.8),
    ),
  ),
  ChildActionsEdit: line(
    'M6 34L8.500 25L27 6.500Q29 4.500 31 6.500L33.500 9Q35.500 11 33.500 13L15 31.500ZM23.500 10L30 16.500M8.500 25L15 31.500',
  ),
  ChildActionsCancelInvitation: join(
    line('M19 31H8Q4 31 4 27V11Q4 7 8 7H31Q35 7 35 11V17M4.500 9L19.500 21L34.500 9'),
    line('M25 24L34 33M34 24L25 33', 2.5),
  ),
}

/**
 * Wraps each piece in a square picture under its old key. The size becomes both the shown size and
 * the viewBox, so it doesn't scale anything: it has to match the units the pieces were drawn in,
 * and 24-unit tabs wrapped with 40 would sit small in the upper left. Object.fromEntries forgets
 * the exact keys, so the cast restores them and a misspelt icon name still fails to compile.
 */
const drawnOn = <Name extends string>(size: number, pieces: Record<Name, string>) =>
  Object.fromEntries(
    Object.entries<string>(pieces).map(([name, piece]) => [name, picture(size, size, piece)]),
  ) as Record<Name, string>

/** The tab bar tints them; 24 wide there. */
export const tabIcons = drawnOn(24, tabs)

/** A child's tiles tint them: black, and grey while they can't be used. */
export const childActionIcons = drawnOn(40, childActions)
