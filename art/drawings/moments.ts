/*
 * Builds finished SVG texts once, when the module loads, and keeps them in one record by name.
 * Pieces are painted in argument order, so a later one covers an earlier one: in addFundsSuccess
 * the coin stands between walletBack and walletFront, which share the place 60 72 and the scale
 * 1.12 and must be moved together. Drawings made with icon or moment are laid out around 60 60,
 * while those made with picture use their own width and height as units. SendMoneyDisabled greys
 * the finished text of settings.SendMoney, so a change there shows here too, and only six-digit
 * hex colours are greyed.
 */
import {at, box, circle, ground, join, oval, path, picture, type Piece, quiet} from '../language/canvas'
import {alertBadge, confetti, cross, doneBadge, failedBadge, heart, star} from '../language/marks'
import {face, monster} from '../language/monster'
import {idCard, passport} from '../language/papers'
import {paperPlane} from '../language/signs'
import {paying} from '../language/props'
import {hues, ink, paper} from '../language/palette'
import {bulb, cardReader, cashBundle, coinStack, die, fingerprint, rays} from '../language/scenery'
import {
  bankCard,
  cloud,
  coin,
  envelope,
  padlock,
  present,
  wallet,
  walletBack,
  walletFront,
} from '../language/things'
import {icon, marked, stand} from './frames'
import {settings} from './settings'

/**
 * Fixes the first argument of icon at 120 and leaves the placing to the caller. That number
 * doesn't change the coordinates to draw with: PadlockLocked and LoginLock hand icon the very same
 * piece, at 60 65, with 100 and 80. A scene that needs another shape of canvas calls picture
 * instead, as KeepMeInLoop does to reach x 176 on a width of 200.
 */
const moment = (...pieces: Piece[]): string => icon(120, ...pieces)

/** Who rings up at the other end. */
const headset = (): Piece =>
  join(
    path('M-40 0Q-40 -44 0 -44T40 0', {width: 6}),
    box(-40, 4, 13, 24, 5, {fill: hues.pink.base}),
    box(40, 4, 13, 24, 5, {fill: hues.pink.base}),
    path('M40 16Q40 32 18 32', {width: 4}),
    circle(15, 32, 4.5, {fill: ink, width: 0}),
  )

/**
 * A padlock on a disc, in its own 40 by 40 units. The body spans x 12 to 28 and y 18.5 to 30.5 and
 * is painted after the shackle, so it hides the ends of the legs at y 18. The keyhole repeats the
 * disc's fill, which makes it look cut through; give both the same colour. Width 0 leaves out the
 * stroke, so the disc's radius of 19 keeps one unit free at the edges.
 */
const toggle = (fill: string, shackle: string, tone: string = ink) =>
  picture(
    40,
    40,
    circle(20, 20, 19, {fill, width: 0}),
    path(shackle, {stroke: tone, width: 2.5}),
    box(20, 24.5, 16, 12, 2.5, {fill: tone, width: 0}),
    circle(20, 24.5, 2, {fill, width: 0}),
  )

/**
 * Both legs, at x 15 and 25, run down to y 18, where the round caps reach under the body that
 * starts at 18.5. T mirrors the control point 15 9.5 to 25 9.5, so the two halves of the arch
 * match.
 */
const closed = 'M15 18V14.500Q15 9.500 20 9.500T25 14.500V18'
/**
 * The left leg stands where the closed one does, so the lock doesn't jump when one drawing
 * replaces the other. The arch is one unit higher and its right end stops at 25 12, which is 6.5
 * above the body; that gap is what tells the two apart at a small size.
 */
const open = 'M15 18V13.500Q15 8.500 20 8.500Q24 8.500 25 12'

/** Drawings of one moment: done, gone wrong, locked, on its way. */
export const moments = {
  SendMoneyDisabled: quiet(settings.SendMoney),
  LockCardActive: toggle(hues.yellow.base, closed),
  UnlockCardActive: toggle(hues.yellow.base, open),
  LockCardInActive: toggle('#ededed', closed, '#a3a3a3'),
  PadlockLocked: icon(100, at(60, 65, padlock(false, 'pink'), {scale: 1.5})),
  LoginLock: icon(80, at(60, 65, padlock(false, 'pink'), {scale: 1.5})),
  Gift: icon(110, at(60, 65, present(), {scale: 1.4})),
  ErrorCloud: moment(
    path('M40 84L30 104M62 86L52 108M84 84L74 104', {stroke: hues.blue.base, width: 6}),
    at(60, 52, cloud(hues.blue.light), {scale: 1.38}),
    at(58, 46, face('sad'), {scale: 0.95}),
  ),
  ErrorX: moment(
    circle(60, 60, 51, {fill: hues.red.base, width: 4}),
    at(60, 60, cross(paper, 8), {scale: 2.6}),
  ),
  GenericErrorIcon: moment(
    at(56, 66, monster({hue: 'yellow', crown: 'horns', mood: 'worried', arms: 'hips'}), {scale: 1.03}),
    at(95, 94, alertBadge('red')),
  ),
  AlertIDError: moment(marked(idCard(), failedBadge(), 1.28)),
  AlertZuntoCard: moment(marked(bankCard(), alertBadge('red'), 1.3)),
  EmailIcon: moment(at(60, 60, envelope(), {scale: 1.45})),
  emailSent: moment(
    path('M10 66L24 60M12 88L32 78M34 104L46 92', {width: 4}),
    at(66, 54, paperPlane(), {scale: 1.3}),
    at(92, 94, doneBadge()),
  ),
  addFundsSuccess: moment(
    at(60, 60, confetti(52)),
    at(60, 72, walletBack(), {scale: 1.12}),
    at(54, 44, coin(18)),
    at(60, 72, walletFront(), {scale: 1.12}),
    at(94, 96, doneBadge(), {scale: 0.9}),
  ),
  CoinIntoWallet: moment(
    at(60, 30, coin(24)),
    at(60, 78, wallet(), {scale: 1.3}),
    path('M20 16V32M100 16V32', {width: 4}),
  ),
  ChildNotSignedIn: moment(
    ground(56, 110, 80),
    at(56, 63, monster({hue: 'blue', crown: 'horns', mood: 'asleep'}), {scale: 1.08}),
    path('M88 30H100L88 44H100M104 10H113L104 20H113', {width: 4}),
  ),
  BiometricDisabled: moment(
    box(54, 54, 92, 92, 24, {fill: hues.blue.light}),
    at(53, 54, fingerprint(), {scale: 1.15}),
    at(93, 93, failedBadge(), {scale: 1.05}),
  ),
  Dice: icon(
    140,
    at(42, 76, die(5), {scale: 1.35, turn: -12}),
    at(85, 42, die(2, 'pink'), {scale: 1.1, turn: 16}),
  ),
  LightBulb: icon(110, at(60, 66, join(rays(34, 11), bulb()), {scale: 1.2})),
  PassportFrontIcon: moment(at(60, 60, passport(), {scale: 1.45})),
  CashBundle: picture(
    136,
    100,
    at(78, 58, cashBundle(), {scale: 1.25}),
    at(28, 62, coin(17)),
    at(40, 22, star('pink'), {scale: 0.42}),
  ),
  KeepMeInLoop: picture(
    200,
    140,
    oval(100, 132, 78, 6, {fill: ink, width: 0, opacity: 0.1}),
    at(66, 78, monster({hue: 'pink', crown: 'ears', mood: 'delighted', arms: 'up'}), {scale: 1.12}),
    at(142, 84, envelope('yellow'), {scale: 1.15, turn: 8}),
    at(142, 34, heart(), {scale: 0.8, turn: 10}),
    at(176, 48, star(), {scale: 0.55}),
  ),
  physicalCardComingSoon: picture(
    150,
    161,
    box(75, 80.5, 150, 161, 0, {fill: hues.yellow.base, width: 0}),
    at(75, 80.5, paying()),
  ),
  HowToUseSmartCard: picture(
    200,
    200,
    circle(100, 98, 86, {fill: hues.yellow.light, width: 0}),
    ground(84, 184, 130),
    stand(80, 126, monster({hue: 'blue', crown: 'horns', mood: 'delighted', arms: 'wave'}), {scale: 1.3}),
    stand(148, 78, bankCard('yellow', 'pink'), {scale: 1.12, turn: 12}),
    at(34, 40, star('pink'), {scale: 0.6}),
  ),
  HowToBuyInStore: picture(
    200,
    200,
    circle(100, 98, 86, {fill: hues.green.light, width: 0}),
    ground(100, 176, 170),
    stand(66, 116, cardReader(path('M-7 0L-2 5L8 -5', {width: 4})), {scale: 1.55}),
    at(134, 74, bankCard('pink', 'yellow'), {scale: 1.1, turn: -28}),
    at(158, 160, coinStack(3)),
  ),
  Support: icon(
    100,
    at(60, 62, join(monster({hue: 'green', mood: 'happy', arms: 'hips'}), at(0, -4, headset())), {
      scale: 1.1,
    }),
  ),
}
