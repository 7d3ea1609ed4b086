/*
 * Builds finished money pictures out of small drawing pieces. `at` places a piece, `join` makes
 * one of several, and wrappers such as `icon`, `scene` and `emptiness` turn the result into a
 * picture. The constants and helpers before the exported record hold drawings that it uses under
 * one or more names. They are evaluated as the module loads, so a constant has to stand above
 * whatever uses it. Pieces are listed from back to front: a later one is painted over an earlier
 * one, and reordering arguments changes what is hidden.
 */
import {at, box, circle, join, path, type Piece, quiet} from '../language/canvas'
import {alertBadge, cross, failedBadge, initial, plusBadge} from '../language/marks'
import {face, monster} from '../language/monster'
import {hues, paper} from '../language/palette'
import {bank} from '../language/papers'
import {arrowBadge, paperPlane} from '../language/signs'
import {
  bankCard,
  banknote,
  coin,
  hand,
  padlock,
  present,
  wallet,
  walletBack,
  walletFront,
} from '../language/things'
import {emptiness, field, icon, markedScene, plasticCard, scene, sign} from './frame'

/** A movement of money: a coin and where it goes. */
const movement = (mark: Piece) => icon(at(-6, -6, coin(), {scale: 1.45}), at(19, 19, mark, {scale: 0.88}))

/**
 * The wallet is shrunk to 0.92 and moved down by 9 to leave room for the coin, which is centred at
 * y -22; y grows downwards, so negative values lie higher.
 */
const intoWallet = join(at(0, 9, wallet(), {scale: 0.92}), at(-6, -22, coin(13)))
/**
 * The face is joined to the wallet before the empty state scales both by 1.7, so it keeps its
 * place on the wallet whatever size the pair gets.
 */
const withoutMoney = join(wallet(), at(-13, 1, face('sad'), {scale: 0.62}))
/**
 * The shoulders fit the disc without a clip path: their corners (±23, 27) lie about 35.5 from the
 * centre, just inside the radius of 36, and their lowest point (0, 36) is on the rim. Changing the
 * radius means redrawing that path.
 */
const person = join(
  circle(0, 0, 36, {fill: hues.blue.light}),
  path('M-23 27Q-22 6 0 6T23 27Q12 36 0 36T-23 27Z', {fill: hues.pink.base}),
  circle(0, -9, 13, {fill: hues.yellow.base}),
)

/**
 * Held here because the record uses it twice, as it is and through `quiet`; an edit reaches both.
 */
const sendMoney = icon(at(-3, -2, paperPlane()), at(18, 18, coin(15)))
/**
 * One icon behind three entries, the disabled one among them.
 */
const creditCard = icon(bankCard('blue', 'purple'))
/** Drawn in strokes, like the signs beside it on a child's tiles. */
const guardedCard = (shackle: string) =>
  sign(
    50,
    at(
      -23,
      -23,
      path(`M18 31H8Q4 31 4 27V12Q4 8 8 8H32Q36 8 36 12V14M4 15H30M9 24H14M23 26H36V36H23Z${shackle}`, {
        width: 2.3,
      }),
      {scale: 1.15},
    ),
  )
/**
 * Both legs end at y 26, the top edge of the lock's body, so the shackle is shut. The string is
 * glued on after a closing Z and therefore has to begin with its own M.
 */
const lockedCard = guardedCard('M25.500 26V23Q25.500 19.500 29.500 19.500T33.500 23V26')
/**
 * The left leg still starts on the body at y 26, but the right one stops at y 20, six units above
 * it, and the bow peaks at 17.5 instead of 19.5.
 */
const unlockedCard = guardedCard('M25.500 26V21Q25.500 17.500 29.500 17.500T33.500 20')

/** The bank's three letters on a plate of its own. */
const bankPlate = join(
  box(0, 0, 108, 62, 14, {fill: hues.purple.base}),
  path('M-45 -14L-35 14L-25 -14M26 -14V14H42', {stroke: paper, width: 8}),
  circle(0, 0, 13.5, {stroke: paper, width: 8}),
  path('M5 6L14 16', {stroke: hues.yellow.base, width: 8}),
)

/** Money from one to another, by mail. */
const transferPlate = join(
  box(0, 0, 108, 62, 14, {fill: hues.yellow.base}),
  circle(-27, 0, 16, {fill: paper}),
  circle(27, 0, 16, {fill: paper}),
  path('M-9 -6H9M4 -11L9 -6L4 -1M9 7H-9M-4 2L-9 7L-4 12', {width: 4}),
  at(-27, 0, coin(9)),
  path('M18 -6H36V7H18ZL27 2L36 -6', {width: 3, fill: hues.blue.light}),
)

/** Its lower half stays calm: numbers are written on it. */
const cardFace = join(
  `<clipPath id="card"><rect x="-175" y="-115.500" width="350" height="231" rx="20"/></clipPath>`,
  `<g clip-path="url(#card)">`,
  box(0, 0, 354, 235, 0, {fill: hues.yellow.base, width: 0}),
  path('M-180 -34C-110 -74 -60 -8 20 -44S120 -96 180 -66V-120H-180Z', {
    fill: hues.yellow.light,
    width: 0,
  }),
  circle(136, -88, 62, {fill: hues.pink.base, width: 0}),
  at(122, 109, monster({hue: 'blue', crown: 'antennae', arms: 'none', look: [-0.6, -0.6]}), {
    scale: 1.15,
  }),
  '</g>',
  box(0, 0, 350, 231, 20, {width: 4}),
  // The corner beside it is kept free for the help button.
  at(106, -66, initial({fill: paper, width: 3.5})),
  box(-128, -66, 46, 36, 8, {fill: paper}),
  path('M-151 -66H-138M-118 -66H-105M-138 -84V-48M-118 -84V-48', {width: 3}),
  path('M-92 -74Q-86 -66 -92 -58M-83 -80Q-73 -66 -83 -52M-74 -86Q-60 -66 -74 -46', {width: 4}),
)
/** The card itself. It is as wide as the column that it stands in; its picture is ten points wider. */
const smartCard = plasticCard(at(0, 0, cardFace, {scale: 335 / 345}))

/**
 * The disabled variants pass the finished icon through `quiet`, so they follow their originals. In
 * `fullWallet` and `withdrawLarge` the contents come between the wallet's back and front, which
 * makes them stick out of it; both halves need the same position and scale, or the wallet comes
 * apart. A mark given to `movement` is scaled by 0.88: the cancelled disc of radius 20 comes out
 * at 17.6.
 */
export const money = {
  addFundsNew: movement(plusBadge('green')),
  addMoneyToWallet: icon(intoWallet),
  addMoneyToWalletCentered: icon(intoWallet),
  confirmTransactionAddMoneyToWalletNew: icon(intoWallet),
  confirmTransactionCreditCardNew: creditCard,
  creditCardIcon: creditCard,
  creditCardIconDisabled: quiet(creditCard),
  giftIconNew: scene(at(0, 0, present(), {scale: 1.45})),
  money: icon(at(-2, -5, banknote(), {turn: -8}), at(17, 16, coin(15))),
  walletSmall: icon(wallet()),
  sendMoneyNew: sendMoney,
  sendMoneyNewDisabled: quiet(sendMoney),
  withdrawalIcon: movement(arrowBadge('up', 'pink')),
  withdrawalCancelledIcon: movement(join(circle(0, 0, 20, {fill: hues.red.base}), cross(paper, 7))),
  lockCard: lockedCard,
  lockCardDisabled: quiet(lockedCard),
  unlockCard: unlockedCard,
  unlockCardDisabled: quiet(unlockedCard),
  person: icon(person),

  fullWallet: scene(
    at(0, 20, walletBack('pink'), {scale: 1.3}),
    at(-22, -20, banknote(), {turn: -80, scale: 0.86}),
    at(6, -22, banknote('blue'), {turn: -94, scale: 0.86}),
    at(31, -17, coin(15)),
    at(0, 20, walletFront('pink'), {scale: 1.3}),
  ),
  walletErrorIcon: scene(markedScene(wallet(), alertBadge())),
  walletEmptyState: emptiness(at(0, 6, withoutMoney, {scale: 1.7})),
  moneyCancel: scene(markedScene(banknote(), failedBadge())),
  moneyHandNew: scene(
    at(-8, 19, hand('pink'), {scale: 1.3}),
    box(43, 37, 18, 38, 5, {fill: hues.purple.base}),
    at(-6, -22, coin(), {scale: 1.4}),
  ),
  withdrawLarge: scene(
    at(-2, 18, walletBack(), {scale: 1.25}),
    at(-14, -24, coin(20)),
    at(-2, 18, walletFront(), {scale: 1.25}),
    at(34, -34, arrowBadge('up'), {scale: 0.9}),
  ),
  bankKyc: scene(markedScene(bank(), alertBadge())),
  interac: scene(transferPlate),
  vqlLogo: scene(bankPlate),

  zuntoVisaCard: smartCard,
  cardLock: field(
    120,
    120,
    circle(0, 0, 56, {fill: paper}),
    at(0, -1, padlock(false, 'pink'), {scale: 1.15}),
  ),
  padlockLocked: scene(at(0, 0, padlock(false, 'pink'), {scale: 1.5})),
  padlockUnlocked: scene(at(0, 4, padlock(true, 'green'), {scale: 1.4})),
}
