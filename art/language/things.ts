/*
 * Draws everyday objects as strings of markup, with parts given from back to front. Several come
 * in halves that share one origin, such as the wallet and the present, so that a scene can put
 * something between them or move one half alone. Others are frames for a piece from the caller,
 * which is laid on top and not cut to the frame. Hues are names looked up in the palette, though
 * cloud and speech take a paint directly.
 */
import {at, box, circle, join, path, type Piece, shine} from './canvas'
import {initial} from './marks'
import {type HueName, hues, ink, paper} from './palette'

/** Things of the family's day, each around its middle and about 70 across. */

export const coin = (r = 20, hue: HueName = 'yellow'): Piece =>
  join(
    circle(0, 0, r, {fill: hues[hue].base}),
    circle(0, 0, r * 0.72, {stroke: hues[hue].shade, width: 2.5}),
    path(
      `M${r * 0.28} ${-r * 0.25}Q0 ${-r * 0.55} ${-r * 0.27} ${-r * 0.25}T0 0T${r * 0.27} ${r * 0.25}T${-r * 0.28} ${r * 0.25}M0 ${-r * 0.55}V${r * 0.55}`,
      {width: Math.max(2, r * 0.13)},
    ),
    shine(`M${-r * 0.75} ${-r * 0.2}Q${-r * 0.65} ${-r * 0.6} ${-r * 0.35} ${-r * 0.75}`, r * 0.13),
  )

/**
 * The sign in the middle is a single curve: its T commands mirror the bend before them, so
 * changing the first bend reshapes the whole S.
 */
export const banknote = (hue: HueName = 'green'): Piece =>
  join(
    box(0, 0, 70, 38, 5, {fill: hues[hue].base}),
    box(0, 0, 58, 26, 3, {stroke: hues[hue].shade, width: 2.5}),
    circle(0, 0, 10, {fill: hues[hue].light, width: 3}),
    path('M3 -3Q0 -6 -3 -3T0 0T3 3T-3 3M0 -6.500V6.500', {width: 2}),
  )

/** Our card without the initial, for what hides that corner. */
const plainCard = (hue: HueName = 'yellow', under: HueName = 'pink'): Piece =>
  join(
    box(0, 0, 74, 48, 7, {fill: hues[hue].base}),
    `<path d="M-35.300 14C-15 2 2 30 35.300 4V17Q35.300 22.300 30 22.300H-30Q-35.300 22.300 -35.300 17Z" fill="${hues[under].base}"/>`,
    box(-22, -4, 13, 10, 2.5, {fill: paper, width: 2.5}),
    shine('M-30 -14Q-30 -18.500 -25 -18.500', 3),
  )

/** Our card: two colours, a chip, the initial. */
export const bankCard = (hue: HueName = 'yellow', under: HueName = 'pink'): Piece =>
  join(plainCard(hue, under), at(24, -13, initial({fill: paper, width: 4.5}), {scale: 0.34}))

/** What goes into a wallet lies before its back and behind its front. */
export const walletBack = (hue: HueName = 'blue'): Piece =>
  path('M-32 -16L18 -28Q26 -29 27 -21V-10H-32Z', {fill: hues[hue].shade})

/**
 * The front's upper edge is at y -20 and the back rises to about -28. What is painted between the
 * two shows above the front and vanishes behind it.
 */
export const walletFront = (hue: HueName = 'blue'): Piece =>
  join(
    box(0, 4, 70, 48, 9, {fill: hues[hue].base}),
    path('M35 -6H20Q10 -6 10 4T20 14H35Z', {fill: hues[hue].light}),
    circle(21, 4, 4, {fill: hues.yellow.base, width: 3}),
    shine('M-28 -6V-8Q-28 -13 -22 -13'),
  )

/**
 * The empty wallet. To fill it, join the back, the contents and the front in that order, in the
 * same hue.
 */
export const wallet = (hue: HueName = 'blue'): Piece => join(walletBack(hue), walletFront(hue))

/**
 * The screen has to stay within 37 by 74 around the origin, as nothing trims it. The small bar at
 * the top is painted over it.
 */
export const phone = (screen: Piece = '', hue: HueName = 'night'): Piece =>
  join(
    box(0, 0, 46, 84, 10, {fill: hues[hue].base}),
    box(0, 0, 37, 74, 5, {fill: paper, width: 0}),
    screen,
    path('M-5 -33.500H5', {width: 3}),
  )

/**
 * The shackle is stroked twice, 12 wide and then 5.5 in grey, which leaves a dark rim; both calls
 * need the same path. When open, its right leg stops at y -25, clear of the body, whose top is at
 * -5, while the left leg still reaches into it.
 */
export const padlock = (isOpen = false, hue: HueName = 'yellow'): Piece =>
  join(
    path(isOpen ? 'M-13 -4V-22Q-13 -36 0 -36Q12 -36 13 -25' : 'M-13 -2V-15Q-13 -30 0 -30T13 -15V-2', {
      width: 12,
    }),
    path(isOpen ? 'M-13 -4V-22Q-13 -36 0 -36Q12 -36 13 -25' : 'M-13 -2V-15Q-13 -30 0 -30T13 -15V-2', {
      stroke: hues.grey.base,
      width: 5.5,
    }),
    box(0, 14, 50, 38, 9, {fill: hues[hue].base}),
    path('M0 12V20', {width: 5}),
    circle(0, 10, 5, {fill: ink, width: 0}),
    shine('M-18 14V6Q-18 2 -13 2'),
  )

/**
 * The flap is a lighter shape over the box, and the two lower folds are mere lines that stop short
 * of it.
 */
export const envelope = (hue: HueName = 'blue'): Piece =>
  join(
    box(0, 0, 70, 48, 7, {fill: hues[hue].base}),
    path('M-32 -19L-5 4Q0 8 5 4L32 -19', {fill: hues[hue].light}),
    path('M-32 20L-12 2M32 20L12 2'),
  )

/**
 * The clapper is painted first, so the bell's rim covers its upper edge and just the rounded end
 * hangs out.
 */
export const bell = (hue: HueName = 'yellow'): Piece =>
  join(
    path('M-8 24Q0 38 8 24Z', {fill: hues[hue].shade}),
    path('M0 -30Q24 -28 24 0Q24 14 31 20Q33 25 27 25H-27Q-33 25 -31 20Q-24 14 -24 0Q-24 -28 0 -30Z', {
      fill: hues[hue].base,
    }),
    circle(0, -31, 5, {fill: hues[hue].shade}),
    shine('M-15 4Q-16 -14 -6 -20'),
  )

/**
 * The content is centred at y 11, about the middle of the space between the header's edge at -10
 * and the page's foot at 31.
 */
export const calendarPage = (content: Piece = '', hue: HueName = 'pink'): Piece =>
  join(
    box(0, 2, 64, 58, 8, {fill: paper}),
    path('M-32 -10V-19Q-32 -27 -24 -27H24Q32 -27 32 -19V-10Z', {fill: hues[hue].base}),
    path('M-15 -33V-21M15 -33V-21', {width: 6}),
    at(0, 11, content),
  )

export const flag = (hue: HueName = 'pink'): Piece =>
  join(
    path('M-20 36V-32', {width: 6}),
    path('M-18 -31Q-4 -39 8 -31T32 -32V3Q18 9 6 3T-18 4Z', {fill: hues[hue].base}),
    shine('M-10 -24Q-4 -28 3 -26', 3.5),
  )

/**
 * The box begins at y -6, a little above the lid's lower edge at -1, so the closed present shows
 * no gap. Both halves have their ribbon between x -6 and 6, and it lines up only while neither is
 * shifted sideways.
 */
export const presentBox = (hue: HueName = 'pink', ribbon: HueName = 'yellow'): Piece =>
  join(box(0, 14, 56, 40, 5, {fill: hues[hue].base}), path('M-6 -6H6V34H-6Z', {fill: hues[ribbon].base}))

export const presentLid = (hue: HueName = 'pink', ribbon: HueName = 'yellow'): Piece =>
  join(
    path('M0 -17Q-20 -38 -22 -24Q-22 -17 0 -17Q22 -17 22 -24Q20 -38 0 -17Z', {fill: hues[ribbon].base}),
    box(0, -9, 66, 16, 5, {fill: hues[hue].light}),
    path('M-6 -17H6V-1H-6Z', {fill: hues[ribbon].base}),
  )

/**
 * Both halves get the same hues. A scene that opens the present paints the two itself, with
 * whatever comes out in between.
 */
export const present = (hue: HueName = 'pink', ribbon: HueName = 'yellow'): Piece =>
  join(presentBox(hue, ribbon), presentLid(hue, ribbon))

/**
 * The lines are painted last and stay where the caller drew them. The sheet spans x -21.5 to 21.5
 * and y -22 to 32.
 */
export const clipboard = (lines: Piece = '', hue: HueName = 'yellow'): Piece =>
  join(
    box(0, 2, 56, 70, 8, {fill: hues[hue].base}),
    box(0, 5, 43, 54, 3, {fill: paper, width: 2.5}),
    box(0, -32, 24, 12, 5, {fill: hues.grey.base}),
    lines,
  )

/**
 * The pages are a smaller copy of the cover's outline, so the coloured cover shows as an edge
 * around them. Both meet the spine at x 0.
 */
export const book = (hue: HueName = 'blue'): Piece =>
  join(
    path('M0 -18Q-16 -28 -36 -23V22Q-16 17 0 27Q16 17 36 22V-23Q16 -28 0 -18Z', {fill: hues[hue].base}),
    path('M0 -16Q-14 -24 -30 -20V15Q-14 12 0 20Q14 12 30 15V-20Q14 -24 0 -16Z', {fill: paper, width: 2.5}),
    path('M0 -16V20M-23 -10Q-14 -11 -7 -7M-23 -1Q-14 -2 -7 2M23 -10Q14 -11 7 -7M23 -1Q14 -2 7 2', {
      width: 2.5,
    }),
  )

/**
 * The fill is a colour as it goes into the markup, not a hue name to look up.
 */
export const cloud = (fill = paper): Piece =>
  path('M-26 16Q-40 16 -39 3Q-38 -9 -25 -9Q-22 -25 -5 -25Q10 -25 14 -12Q35 -15 36 2Q36 16 22 16Z', {fill})

/**
 * The tail points to the lower left at (-16, 30). The content is raised by 3 to sit in the middle
 * of the bubble without its tail, which spans y -24 to 18.
 */
export const speech = (content: Piece = '', fill = paper): Piece =>
  join(
    path('M-24 -24H24Q34 -24 34 -14V8Q34 18 24 18H-2L-16 30V18H-24Q-34 18 -34 8V-14Q-34 -24 -24 -24Z', {
      fill,
    }),
    at(0, -3, content),
  )

/**
 * Lines are 11 apart from y -12, so four of them end at 21. The first is thick and coloured, the
 * last is short; with a single line it is both. A sixth would fall at 43, below the page's foot at
 * 36.
 */
export const document = (hue: HueName = 'blue', lines = 4): Piece =>
  join(
    path('M-25 -36H11L26 -21V30Q26 36 20 36H-19Q-25 36 -25 30Z', {fill: paper}),
    path('M11 -36V-21H26Z', {fill: hues[hue].base}),
    ...Array.from({length: lines}, (_, i) =>
      path(`M-15 ${-12 + i * 11}H${i === lines - 1 ? 3 : 15}`, {
        stroke: i ? ink : hues[hue].base,
        width: i ? 3 : 5,
      }),
    ),
  )

/** A small monster's hand, to hold things out; its wrist comes from the lower right. */
export const hand = (hue: HueName = 'green'): Piece =>
  join(
    path('M34 26Q20 30 4 25L-26 14Q-33 10 -29 5Q-26 2 -20 5L-4 10Q-10 1 -2 -1Q10 -3 20 5L34 6Z', {
      fill: hues[hue].base,
    }),
    path('M-4 10L6 12', {width: 3}),
  )
