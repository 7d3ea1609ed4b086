/*
 * Composes pictures for states of the app: something sent, empty, expired, refused or being
 * updated. Drawings with several parts or several names are prepared first as constants; the
 * exported record then frames them, with `scene`, `emptiness`, `icon` or `field`. Outlined strokes
 * are made by drawing the same path twice, wide and then narrow in another colour, so both passes
 * have to keep the same geometry and order.
 */
import {at, box, circle, join, oval, path, quiet} from '../language/canvas'
import {alertBadge, clockBadge, failedBadge, initial, plusBadge} from '../language/marks'
import {grownUp} from '../language/characters'
import {face, monster} from '../language/monster'
import {hues, ink} from '../language/palette'
import {againBadge, arrowBadge, gear, infoBadge, party} from '../language/signs'
import {bell, clipboard, document, envelope, flag, padlock, phone} from '../language/things'
import {emptiness, field, icon, markedScene, scene} from './frame'

/**
 * Two letters in one path: the first is 12 units wide and high, the second 9 and set higher to the
 * right, so they seem to drift away.
 */
const zs = path('M0 0H12L0 12H12M17 -12H26L17 -3H26', {width: 4})
/**
 * One finished scene under three names; an edit changes them all.
 */
const planted = scene(party(), at(-7, 2, flag(), {scale: 1.25}))
/**
 * The disabled entry wraps this finished scene in `quiet`, so the two can't drift apart.
 */
const resend = scene(markedScene(envelope(), againBadge('green')))
/**
 * The arcs bend inwards and bite a notch of radius 7 out of each short side, reaching x ±29. The
 * four holes are 13 apart and symmetrical about the middle; the outer ones end at ±23.5, clear of
 * the notches.
 */
const ticket = join(
  path('M-36 -20H36V-7A7 7 0 0 0 36 7V20H-36V7A7 7 0 0 0 -36 -7Z', {fill: hues.yellow.base}),
  ...[-19.5, -6.5, 6.5, 19.5].map((x) => circle(x, 0, 4, {fill: ink, width: 0})),
)

/** A ball of dry twigs on its way. */
const twigs = (width: number, stroke: string) =>
  join(
    ...[0, 36, 72, 108, 144].map((turn) => at(0, 4, oval(0, 0, 37, 22, {width, stroke}), {turn})),
    path('M26 -26Q36 -34 44 -32M34 20Q44 24 45 32M-32 -18Q-42 -24 -41 -34M-26 30Q-32 40 -42 38', {
      width,
      stroke,
    }),
  )
/**
 * The twigs are drawn at width 7 in ink and again at width 3 in yellow, which leaves an outline of
 * 2 on either side. Their five ovals are 36 degrees apart and stop at 144, because an oval turned
 * by 180 would cover the first. The face comes after the twigs so that they don't cross it.
 */
const tumbleweed = join(
  path('M-62 46H62', {stroke: hues.grey.shade, width: 4}),
  circle(0, 4, 34, {fill: hues.yellow.light, width: 0}),
  twigs(7, ink),
  twigs(3, hues.yellow.shade),
  at(0, 0, face('calm', 2, [0.8, 0])),
  path('M-74 -12H-54M-78 6H-52M-72 24H-54', {stroke: hues.grey.shade, width: 4}),
)

/**
 * The hourglass in `waitlistIcon` gets its end bars from the same double stroke: 12 under 5 leaves
 * 3.5 of outline on each side. In `notificationEmptyState` the face is joined to the bell before
 * both are scaled, so its own 0.75 ends up as 0.75 × 1.7 = 1.275. The lid of `trashCan` is drawn
 * last and covers the can's upper edge.
 */
export const states = {
  flagIcon: planted,
  flagIconNew: planted,
  flagLarge: planted,
  mailSentIconNew: scene(
    at(9, 0, envelope(), {scale: 1.25}),
    path('M-51 -16H-45M-53 0H-45M-51 16H-45', {width: 5}),
  ),
  mailTaken: scene(markedScene(envelope(), failedBadge())),
  resendInvitation: resend,
  resendInvitationDisabled: quiet(resend),
  inviteCode: icon(ticket),
  inviteChildGray: quiet(
    emptiness(
      at(-5, 10, monster({hue: 'blue', crown: 'antennae', arms: 'wave'}), {scale: 1.22}),
      at(50, 44, plusBadge(), {scale: 0.95}),
    ),
  ),
  parentChild: scene(
    at(-13, 4, grownUp('purple', 'happy', {look: [0.8, 0.5]}), {scale: 0.9}),
    at(29, 25, monster({hue: 'pink', build: 'ball', crown: 'antennae', look: [-0.8, -0.6]}), {scale: 0.56}),
  ),
  noTransactions: emptiness(
    at(0, 0, document('blue'), {scale: 1.5, turn: -4}),
    at(34, 34, monster({hue: 'pink', build: 'ball', crown: 'ears', mood: 'asleep', arms: 'none'}), {
      scale: 0.72,
    }),
    at(52, -14, zs, {scale: 0.8}),
  ),
  notificationEmptyState: emptiness(
    at(0, 6, join(bell(), at(0, 0, face('asleep'), {scale: 0.75})), {scale: 1.7}),
    at(40, -46, zs),
  ),
  childEarnNoActivity: emptiness(
    at(-26, 0, clipboard(), {scale: 1.4, turn: -5}),
    at(30, 26, monster({hue: 'green', build: 'drop', crown: 'horns', mood: 'calm', look: [-0.9, -0.2]}), {
      scale: 0.85,
    }),
  ),
  tumbleweed: field(160, 100, at(4, 0, tumbleweed, {scale: 0.96})),
  trashCan: scene(
    path('M-30 -22H30L24 50H-24Z', {fill: hues.grey.base}),
    path('M-11 -6L-8 34M11 -6L8 34M0 -6V34', {width: 4.5}),
    path('M-11 -38Q-11 -48 0 -48T11 -38', {width: 5}),
    box(0, -30, 76, 15, 6, {fill: hues.pink.base}),
  ),
  sessionExpired: scene(
    at(0, 4, monster({hue: 'blue', build: 'ball', crown: 'none', mood: 'asleep', arms: 'down'}), {
      scale: 1.12,
    }),
    at(36, -32, clockBadge('yellow')),
  ),
  waitlistIcon: scene(
    path('M-30 -50H30M-30 50H30', {width: 12}),
    path('M-30 -50H30M-30 50H30', {stroke: hues.pink.base, width: 5}),
    path('M-24 -44H24V-28Q24 -10 6 0Q24 10 24 28V44H-24V28Q-24 10 -6 0Q-24 -10 -24 -28Z', {
      fill: hues.blue.light,
    }),
    path('M-17 -24H17Q14 -10 0 -2Q-14 -10 -17 -24ZM-18 38Q-14 20 0 18T18 38Z', {
      fill: hues.yellow.base,
      width: 0,
    }),
    path('M0 -2V18', {stroke: hues.yellow.base, width: 4}),
  ),
  passwordError: scene(
    at(0, -2, padlock(false, 'red'), {scale: 1.5}),
    at(38, 36, alertBadge(), {scale: 0.9}),
  ),
  iconsAlertZuntoUpdate: scene(
    at(-4, 0, phone(at(0, -2, initial({width: 4.5}), {scale: 0.6})), {scale: 1.25}),
    at(32, 32, arrowBadge('up', 'green')),
  ),
  iconsAlertZuntoMaintenance: scene(
    at(-4, 0, phone(at(0, -2, initial({width: 4.5}), {scale: 0.6})), {scale: 1.25}),
    at(32, 32, gear(), {scale: 0.68}),
  ),
  zuntoInfo: scene(at(-4, -4, initial({width: 3}), {scale: 1.9}), at(36, 36, infoBadge(), {scale: 0.9})),
}
