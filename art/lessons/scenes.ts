/*
 * Builds small lesson pictures by placing drawn pieces on a coloured patch and gathers them by
 * name in one object. Each picture is a call to `scene`, whose first argument picks the patch
 * colour and whose other pieces are painted in the order given. Pieces that stand go through `on`
 * or `someone`, which work out the height and add a shadow; pieces that float, lean or lie go
 * through `at` with a height of their own. Everything is built once, when the module loads, so a
 * picture is a finished value and not a function.
 */
import {at, circle, join, path, type Piece} from '../language/canvas'
import {grownUp} from '../language/characters'
import {dog, snowShovel} from '../language/chores'
import {clockBadge, doneBadge, failedBadge, heart, questionBadge, star} from '../language/marks'
import {face, type Monster, monster} from '../language/monster'
import {hues, ink} from '../language/palette'
import {bank, calculator, canadianFlag} from '../language/papers'
import {magnifier} from '../language/props'
import {
  arrow,
  bulb,
  cardReader,
  checklist,
  coinStack,
  gamepad,
  house,
  key,
  plant,
  shield,
  shoppingBag,
  stall,
  tree,
} from '../language/scenery'
import {
  bankCard,
  banknote,
  book,
  calendarPage,
  clipboard,
  cloud,
  coin,
  document,
  envelope,
  flag,
  padlock,
  phone,
  present,
  speech,
  wallet,
} from '../language/things'
import {
  apple,
  basket,
  bike,
  fishHook,
  jar,
  megaphone,
  percent,
  pizza,
  priceTag,
  receipt,
  tent,
  toque,
  umbrella,
} from '../language/treasures'
import {on, scene} from './frame'

/**
 * Stands a monster on the floor by passing `on` a reach of 46 below its middle. At the default
 * scale the middle lands at 54 - 46 * 0.95 = 10.3, and at 0.52 at about 30.1. The feet stay on the
 * floor at either size, so callers change only x and scale.
 */
const someone = (x: number, look: Monster, scale = 0.95) => on(x, 46, monster(look), scale)

/**
 * A tapering glass, 18 wide at the rim and 12 at the base. The straw comes second so that it lies
 * over the drink, and it ends at -24, 11 above the rim at -13. It is a function because the
 * lemonade stall needs three of them.
 */
const glass = (): Piece =>
  join(
    path('M-9 -13H9L6 13H-6Z', {fill: hues.yellow.base, width: 3}),
    path('M2 -12L8 -24', {width: 3, stroke: hues.pink.base}),
  )

/**
 * A centred row of dots, 8 apart, that stands for digits without showing them. Subtracting half of
 * `count - 1` keeps the middle of the row at 0: four dots fall at -12, -4, 4 and 12, and five at
 * -16, -8, 0, 8 and 16. A count of 0 gives `join` no pieces.
 */
const hiddenDigits = (count: number): Piece =>
  join(
    ...Array.from({length: count}, (_, i) =>
      circle((i - (count - 1) / 2) * 8, 0, 2.6, {fill: ink, width: 0}),
    ),
  )

/**
 * In `lemonade` the stall is scaled as a whole, so the 0.7 also shrinks the monster and the
 * glasses handed to it, on top of the monster's own 0.9. The loose coins are placed outside that
 * call and keep their full size. In `skills` the bulb uses `at`, since it hangs in the air and
 * must cast no shadow.
 */
const earning = {
  helping: scene(
    'green',
    someone(-66, {hue: 'pink', crown: 'tuft', mood: 'delighted', arms: 'up'}),
    on(10, 33, snowShovel(), 1.2),
    on(82, 32, dog(), 0.95),
  ),
  lemonade: scene(
    'blue',
    at(
      0,
      11,
      stall(
        at(0, -10, monster({hue: 'green', crown: 'antennae', mood: 'delighted'}), {scale: 0.9}),
        join(...[-50, -30, 50].map((x) => at(x, 4, glass()))),
      ),
      {scale: 0.7},
    ),
    at(-92, 38, coin(12)),
    at(88, 32, coin(12)),
    at(104, 42, coin(9)),
  ),
  payslip: scene(
    'yellow',
    on(-66, 36, document('pink', 5), 1.25),
    on(10, 33, calculator('blue'), 1.2),
    on(78, 13, coinStack(5), 1.1),
  ),
  skills: scene(
    'purple',
    someone(-52, {hue: 'yellow', build: 'ball', crown: 'antennae', mood: 'proud', look: [0.8, -0.7]}),
    at(24, -14, bulb('green')),
    on(82, 25, book('pink'), 0.95),
  ),
}

/**
 * A drawing that belongs to another is joined to it before `on`, so both take the same scale. The
 * sad face on the wallet sits at -13 and ends up 13 * 1.35 = 17.55 left of the wallet's middle, at
 * 0.6 * 1.35 = 0.81 of its size. The coins in `growing` follow their plants in the same way. In
 * `goal` the stacks are 40 apart and grow from 2 to 6 coins, yet the reach stays 13 for each.
 */
const saving = {
  jars: scene(
    'blue',
    on(-74, 37, jar(4, at(0, 0, gamepad(), {scale: 0.24}), 'pink')),
    on(0, 37, jar(6, at(0, 0, star(), {scale: 0.42}), 'yellow'), 1.2),
    on(74, 37, jar(3, at(0, 0, heart(), {scale: 0.42}), 'green')),
  ),
  emptyWallet: scene(
    'pink',
    on(-52, 28, join(wallet('blue'), at(-13, 2, face('sad'), {scale: 0.6})), 1.35),
    someone(52, {hue: 'yellow', build: 'loaf', crown: 'horns', mood: 'surprised', look: [-0.9, 0.2]}),
  ),
  goal: scene(
    'green',
    on(-86, 13, coinStack(2)),
    on(-46, 13, coinStack(4)),
    on(-6, 13, coinStack(6)),
    on(70, 31, bike(), 1.25),
    at(70, -38, star(), {scale: 0.8}),
  ),
  bank: scene(
    'yellow',
    on(-20, 32, bank('purple'), 1.45),
    on(64, 37, jar(5), 0.85),
    on(-94, 13, coinStack(4), 0.9),
  ),
  growing: scene(
    'blue',
    on(-76, 32, plant('pink'), 0.7),
    on(-14, 32, join(plant('yellow'), at(4, -30, coin(9))), 1.05),
    on(66, 32, join(plant('purple'), at(4, -32, coin(9)), at(-20, -16, coin(8)), at(23, -10, coin(8))), 1.45),
  ),
}

/**
 * `manyBaskets` has a coin over each basket, so the x values in the `map` must match those of the
 * three `on` calls. The baskets' middles land at 54 - 33 * 0.9 = 24.3, while the coins hang at -34
 * without a shadow.
 */
const investing = {
  shares: scene(
    'green',
    on(-40, 34, pizza(), 1.35),
    someone(62, {hue: 'blue', build: 'loaf', crown: 'horns', mood: 'delighted', arms: 'up'}),
  ),
  manyBaskets: scene(
    'purple',
    on(-78, 33, basket(), 0.9),
    on(0, 33, basket(), 0.9),
    on(78, 33, basket(), 0.9),
    ...[-78, 0, 78].map((x) => at(x, -34, coin(11))),
  ),
}

/**
 * The upright line in `needsAndWants` splits the patch at x 16, so pieces must stay on their own
 * side of it. In `sleepOnIt` one path holds two Z shapes, the second smaller and higher: 12 by 12,
 * then 7 by 8. The two price tags in `compare` share a reach and a scale and so stand level, and
 * differ in colour and in the sign drawn on them: one bar, or two crossed bars.
 */
const choosing = {
  needsAndWants: scene(
    'yellow',
    on(-86, 27, toque('blue'), 0.95),
    on(-26, 35, apple(), 0.85),
    path('M16 -46V48', {width: 3, stroke: hues.yellow.shade}),
    on(66, 27, gamepad(), 1.1),
    at(66, -34, star('pink'), {scale: 0.7}),
  ),
  advert: scene(
    'pink',
    on(-50, 42, phone(at(0, -2, star(), {scale: 0.7})), 1.05),
    at(34, -4, megaphone('blue'), {flip: true, scale: 1.05}),
    at(88, 34, priceTag(percent()), {scale: 0.6, turn: -10}),
  ),
  sleepOnIt: scene(
    'purple',
    someone(-44, {hue: 'blue', build: 'loaf', crown: 'tuft', mood: 'asleep'}),
    path('M-4 -44H8L-4 -32H8M16 -58H23L16 -50H23', {width: 3.5}),
    on(48, 37, shoppingBag('yellow')),
    at(94, -22, clockBadge('green'), {scale: 0.95}),
  ),
  compare: scene(
    'green',
    on(-76, 28, at(0, 0, priceTag(path('M-8 0H8', {width: 5}), 'blue')), 0.95),
    someone(0, {hue: 'red', build: 'tall', crown: 'antennae', mood: 'confused', look: [0.9, 0]}),
    on(78, 28, priceTag(path('M-8 0H8M0 -8V8', {width: 5}), 'pink'), 0.95),
  ),
}

/**
 * A card reader or a phone takes its screen content as an argument, which is why the dots, the
 * badge and the padlock are scaled before they are handed over. The two arcs in `tap` lie between
 * the reader at -46 and the card at 70; move them along if either one moves. Cards are placed with
 * `at` because they are tilted and do not stand on the floor.
 */
const cards = {
  card: scene('blue', at(-8, 2, bankCard(), {scale: 1.6, turn: -6}), on(88, 38, shield(), 0.85)),
  pin: scene(
    'yellow',
    on(-48, 37, cardReader(hiddenDigits(4)), 1.2),
    someone(42, {
      hue: 'purple',
      build: 'ghost',
      crown: 'horns',
      mood: 'cheeky',
      arms: 'wave',
      look: [-0.9, 0],
    }),
  ),
  tap: scene(
    'green',
    on(-46, 37, cardReader(at(0, 0, doneBadge(), {scale: 0.4})), 1.2),
    path('M-2 -26Q8 -12 -2 2M10 -34Q24 -12 10 10', {width: 4.5}),
    at(70, -8, bankCard('pink', 'purple'), {scale: 1.05, turn: -12}),
  ),
  lostCard: scene(
    'pink',
    someone(-58, {hue: 'blue', crown: 'ears', mood: 'worried', look: [0.9, 0.5]}),
    on(10, 42, phone(at(0, 6, padlock(), {scale: 0.48})), 1),
    at(78, 30, bankCard(), {scale: 0.8, turn: 12}),
    at(92, -24, questionBadge('yellow'), {scale: 0.8}),
  ),
}

/**
 * In `coins` the reach passed to `on` repeats the size passed to `coin`, so change both together:
 * size 20 at scale 1.4 puts the middle at 54 - 28 = 26. The flagpole in `town` is a plain path
 * that ends at 54, the floor height in the frame module, and would not follow a change there. In
 * `magnifier` the banknote must come before the glass that lies over it.
 */
const prices = {
  receipt: scene(
    'green',
    on(-56, 34, receipt(), 1.3),
    on(20, 33, basket(), 1.05),
    at(92, -20, percent(hues.pink.base, 7), {scale: 1.5}),
  ),
  groceries: scene(
    'yellow',
    on(-72, 33, basket(), 1.1),
    someone(8, {hue: 'pink', build: 'ball', crown: 'tuft', mood: 'happy', look: [0.9, 0.4]}),
    on(84, 28, priceTag(coin(10), 'blue'), 0.85),
  ),
  town: scene(
    'blue',
    on(-84, 40, tree(), 0.9),
    on(-32, 38, house()),
    on(40, 32, bank('green'), 1.1),
    at(96, -30, canadianFlag(), {scale: 0.42}),
    path('M96 -16V54', {width: 4}),
  ),
  coins: scene(
    'pink',
    on(-80, 16, coin(16, 'grey'), 1.2),
    on(-34, 20, coin(20, 'grey'), 1.2),
    on(20, 20, coin(20, 'yellow'), 1.4),
    on(84, 19, banknote('purple'), 1.05),
  ),
  magnifier: scene(
    'green',
    at(-36, 2, banknote('blue'), {scale: 1.7, turn: -4}),
    at(0, -2, magnifier(0.35), {scale: 1.6}),
    someone(88, {hue: 'pink', build: 'ball', crown: 'antennae', eyes: 1, look: [-0.9, 0]}, 0.75),
  ),
}

/**
 * Grown-ups reach 50 below their middle where monsters reach 46, so `time` calls `on` directly
 * instead of `someone`. The hearts in `gift` and `foodBank` share their x with the present and the
 * basket below them, 4 and 12, and have to move with them. The `look` values are positive for
 * those who look right and negative for those who look left.
 */
const sharing = {
  gift: scene(
    'pink',
    someone(-66, {
      hue: 'green',
      build: 'ball',
      crown: 'antennae',
      mood: 'happy',
      arms: 'wave',
      look: [0.9, 0.2],
    }),
    on(4, 34, present('blue', 'yellow')),
    someone(72, {hue: 'yellow', crown: 'ears', mood: 'inLove'}),
    at(4, -38, heart(), {scale: 0.7}),
  ),
  foodBank: scene(
    'green',
    someone(-62, {hue: 'blue', build: 'tall', crown: 'tuft', mood: 'happy', look: [0.9, 0.4]}),
    on(12, 33, basket(), 1.2),
    someone(82, {hue: 'pink', crown: 'horns', mood: 'delighted'}, 0.85),
    at(12, -42, heart('red'), {scale: 0.6}),
  ),
  time: scene(
    'yellow',
    on(-60, 50, grownUp('purple', 'happy', {look: [0.8, 0.2]}), 0.9),
    on(8, 32, dog(), 0.95),
    on(66, 40, tree(), 0.95),
    at(12, -34, clockBadge(), {scale: 0.85}),
  ),
  checkFirst: scene(
    'blue',
    on(-66, 37, clipboard(checklist(3, 2), 'pink'), 1.15),
    someone(14, {hue: 'green', build: 'loaf', crown: 'antennae', eyes: 1, mood: 'calm', look: [-0.8, 0]}),
    at(86, 0, heart(), {scale: 1.1}),
  ),
}

/**
 * The bait, the phone's face and the contents of the speech bubbles are arguments of the piece
 * that holds them, so they move, turn and scale with it. In `talk` the two figures differ in
 * scale, 0.95 against 0.78, and still share a floor: their middles land at 6.5 and about 18.1.
 */
const online = {
  phishing: scene(
    'blue',
    at(-38, 12, fishHook(at(0, 0, envelope('pink'), {scale: 0.72}))),
    someone(50, {hue: 'yellow', build: 'ball', crown: 'tuft', mood: 'confused', look: [-0.9, -0.3]}),
  ),
  password: scene(
    'green',
    on(-56, 33, padlock(), 1.25),
    at(24, 18, key('pink'), {scale: 1.05, turn: -14}),
    at(72, -26, speech(hiddenDigits(5)), {scale: 0.85}),
  ),
  stranger: scene(
    'purple',
    on(-56, 42, phone(at(0, -4, face('cheeky'), {scale: 0.6}), 'pink'), 1.05),
    at(2, -28, speech(at(0, 0, star(), {scale: 0.5}), hues.yellow.light), {scale: 0.85}),
    someone(70, {hue: 'green', crown: 'ears', mood: 'worried', look: [-0.9, -0.2]}),
  ),
  gameShop: scene(
    'yellow',
    on(-44, 27, gamepad('blue'), 1.45),
    at(36, -22, coin(15, 'pink')),
    at(62, -2, coin(12, 'green')),
    on(90, 28, wallet('purple'), 0.85),
    at(38, 22, arrow(), {scale: 0.6}),
  ),
  talk: scene(
    'pink',
    on(-48, 50, grownUp('purple', 'happy', {look: [0.9, 0.3]}), 0.95),
    someone(52, {hue: 'blue', build: 'ball', crown: 'tuft', mood: 'happy', look: [-0.9, -0.4]}, 0.78),
    at(8, -36, speech(at(0, 0, heart(), {scale: 0.5})), {scale: 0.66}),
  ),
}

/**
 * `interest` reads from left to right: five coins, an arrow, then five coins with two green ones
 * beside them and the percent sign above those at the same x of 90. The badge in `promise` is
 * joined to the document, so its offset of 17 and 24 grows by 1.15 and it lands near x 23.6, y
 * 40.2.
 */
const borrowing = {
  lending: scene(
    'green',
    someone(-74, {hue: 'pink', build: 'tall', crown: 'ears', arms: 'wave', look: [0.9, 0.3]}),
    on(0, 31, bike('blue'), 1.1),
    someone(76, {hue: 'yellow', build: 'loaf', crown: 'horns', mood: 'delighted'}, 0.9),
  ),
  interest: scene(
    'pink',
    on(-74, 13, coinStack(5), 1.25),
    at(-16, 12, arrow('yellow')),
    on(42, 13, coinStack(5), 1.25),
    on(90, 13, coinStack(2, 'green'), 1.25),
    at(90, -14, percent(), {scale: 1.2}),
  ),
  creditCard: scene(
    'yellow',
    at(-40, 0, bankCard('purple', 'blue'), {scale: 1.3, turn: -8}),
    on(46, 34, receipt(), 1.1),
    at(98, 24, clockBadge('pink'), {scale: 0.85}),
  ),
  promise: scene(
    'blue',
    someone(-70, {hue: 'green', crown: 'antennae', mood: 'proud', look: [0.9, 0.2]}),
    on(4, 36, join(document('pink', 4), at(17, 24, doneBadge(), {scale: 0.6})), 1.15),
    someone(76, {hue: 'purple', build: 'ball', crown: 'horns', mood: 'happy', look: [-0.9, 0.2]}, 0.9),
  ),
}

/**
 * The rain in `rainyDay` is three strokes, each 5 to the left and 10 down, starting at -72, -52
 * and -32 so that they centre on the cloud and the monster at -52. The umbrella and the jar share
 * x 50 for the same reason. In `budget` the stacks stand 42 apart.
 */
const plans = {
  budget: scene(
    'blue',
    on(-62, 37, clipboard(checklist(3, 2)), 1.15),
    on(8, 13, coinStack(3), 1.1),
    on(50, 13, coinStack(5), 1.1),
    on(92, 13, coinStack(2), 1.1),
  ),
  trip: scene('green', on(-78, 40, tree('blue'), 0.9), on(-8, 28, tent(), 1.35), on(78, 36, flag(), 0.95)),
  rainyDay: scene(
    'purple',
    at(-52, -34, cloud(), {scale: 0.85}),
    path('M-72 -12L-77 -2M-52 -12L-57 -2M-32 -12L-37 -2', {stroke: hues.blue.base, width: 5}),
    someone(-52, {hue: 'green', build: 'ball', mood: 'sad'}, 0.52),
    at(50, -14, umbrella('pink'), {scale: 1.05}),
    on(50, 37, jar(6), 0.72),
  ),
  calendar: scene(
    'yellow',
    on(-46, 31, calendarPage(star(), 'pink'), 1.35),
    someone(46, {hue: 'blue', crown: 'horns', mood: 'proud', look: [-0.9, 0]}),
  ),
  mistake: scene(
    'pink',
    someone(-40, {hue: 'red', build: 'ball', crown: 'spikes', mood: 'sad'}),
    at(30, -14, failedBadge(), {scale: 0.9}),
    at(58, 20, arrow('yellow'), {scale: 0.6}),
    at(92, -4, doneBadge(), {scale: 0.9}),
  ),
}

/** Every moment that a lesson or a tip can show. */
export const scenes = {
  ...earning,
  ...saving,
  ...investing,
  ...choosing,
  ...cards,
  ...prices,
  ...sharing,
  ...online,
  ...borrowing,
  ...plans,
}
