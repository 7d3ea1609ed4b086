/*
 * Draws the large pictures in three families: scenes on a soft patch, sheets that run out beyond
 * both sides, and backgrounds for texts. Each is a list of pieces painted in order, so what stands
 * behind comes first and a shadow comes before its figure. Pieces are placed with `stand` under
 * the name `at`, which thins ink outlines once the scale passes 1.2: at 2.05 a line of 4 becomes
 * about 2.34 and shows as 4.8 after scaling, the same as at 1.2. The helpers hold fixed
 * coordinates, so each fits the canvas it was made for.
 */
import {box, circle, join, oval, path, picture, type Piece} from '../language/canvas'
import {grownUp} from '../language/characters'
import {alertBadge, confetti, doneBadge, heart, questionBadge, initial} from '../language/marks'
import {face, monster} from '../language/monster'
import {type HueName, hues, ink, paper} from '../language/palette'
import {
  bars,
  broom,
  bulb,
  cardReader,
  checklist,
  coinStack,
  gamepad,
  house,
  plant,
  rays,
  shoppingBag,
  stall,
  sun,
  tree,
} from '../language/scenery'
import {
  bankCard,
  banknote,
  bell,
  book,
  calendarPage,
  clipboard,
  cloud,
  coin,
  envelope,
  phone,
  present,
  speech,
  wallet,
} from '../language/things'
import {stand as at} from './frames'

/**
 * Takes the whole width and makes an oval eight times as wide as high: 90 gives radii of 45 and
 * about 5.6. It knows nothing of the figure above it. Whoever moves or scales a figure has to move
 * its shadow by hand, and has to list it before the figure, or the grey lies over the feet.
 */
const shadow = (x: number, y: number, w: number) =>
  oval(x, y, w / 2, w / 16, {fill: ink, width: 0, opacity: 0.12})

/** Where something has flown. */
const trail = (from: [number, number], bend: [number, number], to: [number, number], count = 8) =>
  join(
    ...Array.from({length: count}, (_, i) => {
      // Runs from 0 to 1 with both ends included, so the first dot sits on `from` and the last on
      // `to`. Six dots give steps of 0.2. At least two are needed: a count of 1 would divide 0 by
      // 0, and the dot would have no place.
      const t = i / (count - 1)
      // One coordinate of a quadratic Bézier curve, 0 for x and 1 for y. `bend` is its control
      // point: it pulls the curve towards itself, but the dots do not pass through it. The three
      // weights add up to 1 for any t; at 0.4 they are 0.36, 0.48 and 0.16.
      const along = (axis: 0 | 1) =>
        (1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * bend[axis] + t ** 2 * to[axis]
      // For the first trail of the invitation, from 128, 122 by 126, 72 to 150, 62, the third of
      // six dots has t = 0.4 and comes out at 130.56, 88.4, drawn at 131, 88. Rounding moves a dot
      // by at most half a unit in each direction. Equal steps of t are not equal distances, so the
      // gaps along a curve may differ.
      return circle(Math.round(along(0)), Math.round(along(1)), 2.4, {fill: ink, width: 0})
    }),
  )

/** A little world on a soft patch of colour: the upper part of an introduction, above its title. */
const scene = (hue: HueName, ...pieces: Piece[]): string =>
  picture(
    340,
    290,
    path('M30 96C44 30 118 8 184 12C262 16 322 52 330 128C336 190 312 262 250 272H84C26 264 14 170 30 96Z', {
      fill: hues[hue].light,
      width: 0,
    }),
    ...pieces,
  )

/**
 * Made for the canvas of 340 by 290 that `scene` uses: the upper edge waves around 230 and the
 * lowest point is 280. T mirrors the control point before it, so the edge runs on without a
 * corner; changing the first curve also bends the second. It takes the base tone while the patch
 * behind takes the light one, which is why both may have the same hue. List it before whatever
 * stands on it.
 */
const floor = (hue: HueName) =>
  path('M26 237Q100 225 176 231T316 236Q336 238 325 253Q300 280 170 280T17 255Q7 239 26 237Z', {
    fill: hues[hue].base,
    width: 0,
  })

/**
 * The scales used here stay below 1.2, so `stand` leaves the outline as it is and the line shrinks
 * along with the cloud.
 */
const smallCloud = (x: number, y: number, scale = 0.6) => at(x, y, cloud(), {scale})

/**
 * The mood's type is read from `face` itself, so a change to its moods reaches this helper without
 * a second list. The face is drawn at 0.74 and raised by 4 to sit within the disc of radius 24.
 * Its origin is the centre of the disc, so callers place and scale it as one piece: at 1.15 the
 * radius becomes 27.6.
 */
const emoji = (hue: HueName, mood: Parameters<typeof face>[0]) =>
  join(circle(0, 0, 24, {fill: hues[hue].base}), at(0, -4, face(mood), {scale: 0.74}))

/**
 * Each entry names the hue of its patch first, then its pieces from back to front. In the welcome
 * scene sun and cloud come before the floor, so the floor may cover them, while tree, house and
 * figures follow it. Pieces nested in a phone, a stall or a clipboard use coordinates measured
 * from the centre of that thing and take on its scale too: a heart at 0.75 in a bubble at 1.25
 * ends up at about 0.94. The keys are the names under which the drawings are collected; in that
 * collection a later group replaces an equal name from an earlier one.
 */
export const interstitials = {
  WelcomeInterstitial: scene(
    'blue',
    at(272, 62, sun()),
    smallCloud(78, 66),
    floor('green'),
    at(286, 186, tree(), {scale: 1.25}),
    at(174, 148, house(), {scale: 2.05}),
    shadow(74, 254, 90),
    at(74, 206, grownUp('pink', 'happy', {arms: 'wave'}), {scale: 1.12}),
    shadow(246, 260, 70),
    at(246, 224, monster({hue: 'yellow', build: 'ball', crown: 'antennae', mood: 'delighted', arms: 'up'}), {
      scale: 0.78,
    }),
  ),
  InviteInterstitial: scene(
    'yellow',
    floor('yellow'),
    trail([128, 122], [126, 72], [150, 62], 6),
    trail([224, 54], [268, 60], [274, 150], 10),
    at(182, 56, envelope('blue'), {scale: 1.1, turn: -6}),
    shadow(82, 252, 110),
    at(82, 186, grownUp('blue', 'happy', {arms: 'wave', look: [0.6, -0.5]}), {scale: 1.42}),
    shadow(206, 260, 76),
    at(206, 218, monster({hue: 'green', crown: 'tuft', mood: 'delighted', arms: 'up'}), {scale: 0.92}),
    shadow(290, 256, 72),
    at(
      290,
      214,
      monster({hue: 'pink', build: 'ball', crown: 'ears', eyes: 1, arms: 'up', look: [-0.3, -0.8]}),
      {scale: 0.88},
    ),
    at(42, 92, heart(), {scale: 0.6, turn: -12}),
  ),
  AddFundsInterstitial: scene(
    'green',
    floor('green'),
    at(118, 66, banknote(), {scale: 1.02, turn: -16}),
    at(212, 54, coin(21)),
    at(174, 108, coin(17)),
    at(248, 104, coin(15)),
    shadow(176, 258, 190),
    at(176, 186, wallet(), {scale: 2.15}),
    shadow(60, 256, 76),
    at(58, 212, monster({hue: 'purple', crown: 'antennae', mood: 'delighted', arms: 'up'}), {scale: 0.98}),
    at(292, 240, coinStack(5), {scale: 1.05}),
  ),
  ReactInterstitial: scene(
    'pink',
    floor('pink'),
    shadow(168, 268, 120),
    at(
      168,
      148,
      phone(
        join(
          ...[-20, -2, 16].map((y, i) =>
            join(
              circle(-11, y, 5, {
                fill: hues[(['blue', 'yellow', 'green'] as const)[i] ?? 'blue'].base,
                width: 1.8,
              }),
              path(`M-2 ${y - 2}H13M-2 ${y + 3}H6`, {width: 2}),
            ),
          ),
        ),
      ),
      {scale: 2.65},
    ),
    at(262, 84, speech(at(0, 2, heart(), {scale: 0.75})), {scale: 1.25}),
    at(74, 92, emoji('yellow', 'delighted'), {scale: 1.15}),
    at(276, 186, emoji('blue', 'inLove'), {scale: 1.08}),
    shadow(58, 258, 74),
    at(58, 214, monster({hue: 'green', crown: 'horns', mood: 'surprised', look: [0.8, -0.4]}), {scale: 0.95}),
  ),
  TasksInterstitial: scene(
    'blue',
    floor('blue'),
    at(58, 84, plant(), {scale: 0.95}),
    box(58, 116, 76, 7, 3, {fill: hues.yellow.shade, width: 3}),
    at(170, 142, clipboard(at(0, 6, checklist(3, 2))), {scale: 2.35}),
    shadow(278, 258, 84),
    at(272, 206, monster({hue: 'yellow', crown: 'horns', mood: 'proud', arms: 'wave'}), {scale: 1.08}),
    at(312, 204, broom('pink'), {scale: 1.08, turn: 6}),
    shadow(66, 258, 74),
    at(66, 220, monster({hue: 'green', build: 'loaf', crown: 'tuft', mood: 'happy', arms: 'up'}), {
      scale: 0.86,
    }),
    at(270, 78, coin(24)),
  ),
  PlayInterstitial: scene(
    'purple',
    floor('purple'),
    at(168, 62, join(rays(36, 12), bulb()), {scale: 1.05}),
    at(262, 84, questionBadge('yellow'), {scale: 1.35}),
    at(74, 88, questionBadge('green'), {scale: 1.1}),
    shadow(168, 262, 130),
    at(168, 178, monster({hue: 'blue', build: 'ball', crown: 'horns', mood: 'happy', look: [0, 0.7]}), {
      scale: 1.5,
    }),
    at(168, 232, book('pink'), {scale: 1.25}),
    at(284, 222, gamepad('green'), {scale: 0.9, turn: 10}),
    at(52, 238, coinStack(4)),
  ),
  SmartCardInterstitial: scene(
    'yellow',
    floor('green'),
    shadow(230, 262, 190),
    at(
      230,
      168,
      stall(
        at(12, -8, monster({hue: 'green', crown: 'tuft', arms: 'none', look: [-0.8, 0.2]}), {scale: 0.9}),
        join(
          at(-44, -6, cardReader(path('M-7 0L-2 5L8 -5', {width: 4})), {scale: 0.62}),
          at(60, -4, shoppingBag('blue', at(0, 0, initial(), {scale: 0.5})), {scale: 0.56}),
        ),
      ),
      {scale: 1.16},
    ),
    shadow(62, 264, 90),
    at(60, 212, monster({hue: 'blue', crown: 'antennae', mood: 'delighted', arms: 'wave'}), {scale: 1.08}),
    at(116, 172, bankCard('pink', 'yellow'), {scale: 0.72, turn: -14}),
  ),
  TrackingInterstitial: scene(
    'green',
    floor('green'),
    box(206, 128, 190, 142, 14, {fill: paper}),
    at(206, 140, bars(28, 44, 20, 36, 52), {scale: 1.9}),
    path('M128 170H284', {width: 4}),
    shadow(72, 258, 100),
    at(72, 196, monster({hue: 'pink', crown: 'ears', mood: 'happy', arms: 'wave', look: [0.8, -0.3]}), {
      scale: 1.22,
    }),
    at(292, 66, emoji('yellow', 'delighted'), {scale: 1.05}),
    at(252, 238, coinStack(3)),
    at(296, 242, coinStack(4, 'blue')),
  ),
  NotificationInterstitial: scene(
    'yellow',
    floor('yellow'),
    at(170, 112, bell(), {scale: 2.2, turn: 8}),
    path('M84 74Q72 100 84 126M256 66Q272 94 262 124', {width: 5}),
    at(232, 62, alertBadge('red'), {scale: 0.95}),
    shadow(76, 260, 90),
    at(76, 214, monster({hue: 'blue', crown: 'ears', mood: 'surprised', arms: 'up', look: [0.6, -0.7]}), {
      scale: 1.02,
    }),
    shadow(266, 260, 84),
    at(266, 216, monster({hue: 'green', build: 'tall', crown: 'antennae', mood: 'delighted', arms: 'wave'}), {
      scale: 0.98,
    }),
  ),
  PayDayInterstitial: scene(
    'blue',
    floor('blue'),
    at(172, 132, confetti(52), {scale: 2.1}),
    at(168, 128, calendarPage(at(0, 2, coin(15)), 'pink'), {scale: 2.15}),
    shadow(66, 258, 84),
    at(66, 210, monster({hue: 'yellow', crown: 'spikes', mood: 'delighted', arms: 'up'}), {scale: 1.08}),
    at(274, 240, coinStack(6), {scale: 1.2}),
    at(230, 250, coinStack(3, 'green'), {scale: 1.05}),
    at(314, 248, coinStack(3, 'pink')),
  ),
}

/**
 * Ends an area at the foot of its sheet, with the curve on which the title below stands free. Areas go on beside the
 * sheet: a short phone shows it smaller, and still from edge to edge.
 */
const foot = (height: number) => `V${height - 40}Q187.500 ${height + 24} -120 ${height - 40}Z`

/** Filled to its edges. */
const sheet = (height: number, hue: HueName, ...pieces: Piece[]): string =>
  picture(375, height, path(`M-120 0H495${foot(height)}`, {fill: hues[hue].base, width: 0}), ...pieces)

/**
 * `y` moves the two skylines, while the foot stays that of a sheet 366 high, so this fits no other
 * height. The foot runs at 326 on both sides and sinks to 358 in the middle. Beyond the left edge
 * a straight line goes on with the slope of the curve, so no kink shows there: the back hill
 * changes by 72 over 120 outside and starts with 54 over 90 inside, both 0.6. Change one pair and
 * the other must follow. The front hill comes second and covers the foot of the back one.
 */
const hills = (y: number, back: string, front: string) =>
  join(
    path(`M-120 ${y + 92}L0 ${y + 20}C90 ${y - 34} 270 ${y - 2} 375 ${y - 16}L495 ${y - 32}${foot(366)}`, {
      fill: back,
      width: 0,
    }),
    path(`M-120 ${y + 94}L0 ${y + 52}Q120 ${y + 10} 220 ${y + 40}T375 ${y + 34}L495 ${y - 2}${foot(366)}`, {
      fill: front,
      width: 0,
    }),
  )

/** The pages that greet a parent, from edge to edge. */
export const carousel = {
  WelcomeCarousel: sheet(
    366,
    'blue',
    at(316, 62, sun(), {scale: 1.2}),
    smallCloud(80, 74, 0.9),
    smallCloud(228, 44, 0.55),
    hills(250, hues.green.shade, hues.green.base),
    at(70, 206, tree(), {scale: 1.5}),
    at(196, 186, house('yellow', 'pink'), {scale: 2.35}),
    shadow(102, 330, 96),
    at(102, 280, grownUp('purple', 'happy', {arms: 'wave'}), {
      scale: 1.2,
    }),
    shadow(190, 342, 66),
    at(190, 308, monster({hue: 'yellow', crown: 'tuft', mood: 'delighted', arms: 'up'}), {scale: 0.78}),
    shadow(282, 332, 96),
    at(282, 284, grownUp('pink', 'happy', {arms: 'wave'}), {scale: 1.12}),
  ),
  TeachYourKidsCarousel: sheet(
    366,
    'yellow',
    circle(187, 168, 142, {fill: hues.yellow.light, width: 0}),
    path(`M-120 326L0 306Q180 276 375 304L495 321${foot(366)}`, {fill: hues.yellow.shade, width: 0}),
    at(72, 112, doneBadge(), {scale: 1.3}),
    at(308, 98, coin(30)),
    shadow(176, 320, 170),
    at(176, 224, monster({hue: 'blue', crown: 'horns', mood: 'proud', arms: 'wave'}), {scale: 2.05}),
    at(266, 232, broom('pink'), {scale: 1.75, turn: 10}),
    at(66, 276, clipboard(at(0, 6, checklist()), 'pink'), {scale: 1.42, turn: -8}),
    at(330, 318, coinStack(5), {scale: 1.2}),
  ),
  ParentControlsCarousel: sheet(
    366,
    'pink',
    circle(187, 176, 146, {fill: hues.pink.light, width: 0}),
    path(`M-120 326L0 306Q180 276 375 302L495 318${foot(366)}`, {fill: hues.pink.shade, width: 0}),
    shadow(184, 312, 180),
    at(
      184,
      174,
      phone(
        join(
          at(0, -17, bankCard('yellow', 'blue'), {scale: 0.42}),
          box(0, 7, 24, 12, 6, {fill: hues.green.base, width: 2}),
          circle(6, 7, 4.5, {fill: paper, width: 1.8}),
          path('M-12 20H12M-12 26H4', {width: 2}),
        ),
      ),
      {scale: 3.2},
    ),
    at(300, 100, speech(at(0, 2, heart(), {scale: 0.8})), {scale: 1.3}),
    at(66, 108, emoji('yellow', 'delighted'), {scale: 1.2}),
    shadow(62, 340, 100),
    at(62, 284, monster({hue: 'green', crown: 'antennae', mood: 'happy', look: [0.8, -0.4]}), {scale: 1.25}),
    shadow(312, 342, 90),
    at(
      312,
      290,
      monster({hue: 'blue', build: 'ball', crown: 'horns', mood: 'happy', arms: 'wave', look: [-0.7, -0.3]}),
      {scale: 1.12},
    ),
  ),
  ParentChildIllustration: sheet(
    290,
    'yellow',
    circle(300, 58, 28, {fill: hues.yellow.light, width: 0}),
    smallCloud(54, 60, 0.72),
    path(`M-120 256L0 236Q180 206 375 232L495 248${foot(290)}`, {fill: hues.green.base, width: 0}),
    shadow(142, 264, 140),
    at(142, 172, grownUp('blue', 'happy', {arms: 'wave', look: [0.7, 0.5]}), {scale: 2}),
    shadow(252, 268, 100),
    at(252, 216, monster({hue: 'pink', crown: 'antennae', mood: 'delighted', arms: 'up'}), {scale: 1.15}),
    at(232, 74, heart(), {scale: 0.95, turn: 12}),
    at(336, 236, coinStack(4)),
    at(34, 226, plant(), {scale: 1.1}),
  ),
}

/** Behind texts: something goes on at the edges, the middle stays calm. */
export const backgrounds = {
  OnboardingInterstitialBackground: picture(
    375,
    812,
    path('M0 0H375V262C290 322 210 262 120 282S30 318 0 304Z', {fill: hues.yellow.base, width: 0}),
    smallCloud(70, 96, 0.9),
    at(312, 84, sun(), {scale: 1.1}),
    path('M0 746C110 690 250 716 375 732V812H0Z', {fill: hues.green.base, width: 0}),
    shadow(310, 788, 80),
    at(310, 744, monster({hue: 'blue', crown: 'horns', mood: 'happy', arms: 'wave'}), {scale: 0.95}),
    at(48, 762, coinStack(4)),
  ),
  tierDetailsBackground: picture(
    375,
    812,
    path('M0 0H375V176C280 232 190 176 100 190S20 214 0 204Z', {fill: hues.blue.base, width: 0}),
    at(58, 70, coin(22)),
    at(318, 62, present(), {scale: 0.95, turn: 8}),
    at(188, 90, confetti(40), {scale: 1.8}),
    path('M0 764Q150 716 375 756V812H0Z', {fill: hues.yellow.base, width: 0}),
    at(52, 772, coinStack(3)),
    at(332, 772, coinStack(5)),
  ),
  FormFlowDefault: picture(
    375,
    156,
    path('M0 78Q90 30 190 62T375 42V156H0Z', {fill: hues.blue.light, width: 0}),
    path('M0 112Q120 80 230 102T375 92V156H0Z', {fill: hues.green.base, width: 0}),
    at(318, 50, house(), {scale: 1.1}),
    at(262, 70, tree(), {scale: 0.85}),
    shadow(72, 136, 72),
    at(72, 90, monster({hue: 'yellow', crown: 'horns', mood: 'happy', arms: 'wave'}), {scale: 1}),
  ),
}
