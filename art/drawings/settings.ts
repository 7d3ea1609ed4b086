/*
 * Draws the settings tiles as finished SVG texts, made once when the module loads. Pieces are
 * placed around 60 60 even though tile passes 50 to icon, so coordinates are not in shown pixels.
 * Painting follows argument order: in SettingsProfile the head has to come after the shoulders to
 * cover them. SendMoney is also read by the moments drawings, which grey its six-digit hex
 * colours, so a colour written in another form would stay as it is there.
 */
import {at, box, circle, join, path, type Piece} from '../language/canvas'
import {heart, initial, plusBadge, question, questionBadge, star} from '../language/marks'
import {monster} from '../language/monster'
import {hues, ink} from '../language/palette'
import {bank} from '../language/papers'
import {arrow, door, key, lifebuoy, seal, shield} from '../language/scenery'
import {
  bankCard,
  book,
  calendarPage,
  coin,
  document,
  envelope,
  padlock,
  phone,
  speech,
  wallet,
} from '../language/things'
import {icon, marked} from './frames'

/**
 * Gives icon the 50 that these drawings share; OrderPhysicalCard calls icon itself with 100. The
 * pieces keep the larger coordinates, which is why outlines here are often 5 wide.
 */
const tile = (...pieces: Piece[]): string => icon(50, ...pieces)

/**
 * Width 0 drops the stroke, so r is the true radius. With the default outline of 3.5 a dot of
 * radius 4 would grow to 5.75 and crowd its neighbours in the calendar and the speech bubble.
 */
const dot = (x: number, y: number, r: number): Piece => circle(x, y, r, {fill: ink, width: 0})

/**
 * Draws one slider per entry: a line from -20 to 20 with a knob at the given x, painted second so
 * that it covers the line. Rows are 14 apart and start at -14, so [-8, 10, -2] puts knobs at -8
 * -14, 10 0 and -2 14. Three entries are centred on the origin; a fourth would land at y 28, below
 * the 50 high box that SettingsCardControls draws behind them. Keep x within -20 and 20, and
 * neighbouring values apart, since a knob is 15.5 high with its outline and would touch the next
 * one.
 */
const dial = (turns: number[]): Piece =>
  join(
    ...turns.map((x, i) =>
      join(
        path(`M-20 ${i * 14 - 14}H20`, {width: 4}),
        circle(x, i * 14 - 14, 6, {fill: hues.yellow.base, width: 3.5}),
      ),
    ),
  )

/** The tiles of the settings, 50 wide there. */
export const settings = {
  SettingsInviteChild: tile(
    at(56, 64, monster({hue: 'blue', crown: 'horns', arms: 'up'}), {scale: 0.98}),
    at(95, 94, plusBadge()),
  ),
  SettingsProfile: tile(
    circle(60, 60, 53, {fill: hues.yellow.base, width: 5}),
    path('M25 100Q27 76 60 76T95 100Q78 113 60 113T25 100Z', {fill: hues.blue.base, width: 5}),
    at(
      60,
      50,
      join(
        circle(0, 0, 24, {fill: hues.green.base, width: 5}),
        circle(-9, -2, 3.5, {fill: ink, width: 0}),
        circle(9, -2, 3.5, {fill: ink, width: 0}),
        path('M-8 8Q0 15 8 8', {width: 4}),
      ),
    ),
  ),
  SettingsHelp: tile(
    circle(60, 60, 53, {fill: hues.blue.base, width: 5}),
    at(60, 60, question(), {scale: 2.5}),
  ),
  security: tile(at(60, 60, shield(), {scale: 1.4})),
  SettingsChangePassword: tile(at(57, 62, key(), {scale: 1.58, turn: -45})),
  SettingsLegal: tile(marked(document('pink'), at(-2, -4, seal()), 1.35)),
  SettingsWallet: tile(at(51, 52, wallet('blue'), {scale: 1.32}), at(90, 88, arrow('green'))),
  SettingsSubscription: tile(at(60, 62, calendarPage(star(), 'blue'), {scale: 1.55})),
  SettingsLogout: tile(at(52, 58, door('yellow'), {scale: 1.3}), at(88, 62, arrow('pink'), {scale: 1.05})),
  SettingsCardControls: tile(
    at(60, 44, bankCard(), {scale: 1.4}),
    at(74, 84, join(box(0, 0, 62, 50, 10, {fill: '#ffffff'}), dial([-8, 10, -2])), {scale: 1.05}),
  ),
  SettingsVistOurHelpCentre: tile(at(60, 60, lifebuoy(), {scale: 1.48})),
  SettingsChat: tile(
    at(74, 44, speech('', hues.blue.base), {flip: true, scale: 1.15}),
    at(50, 72, speech(join(...[-13, 0, 13].map((x) => dot(x, 0, 4))), hues.yellow.base), {
      scale: 1.25,
    }),
  ),
  SettingsAbout: tile(
    circle(60, 60, 53, {fill: hues.green.base, width: 5}),
    at(60, 60, initial({fill: hues.yellow.base}), {scale: 1.35}),
  ),
  SettingsAboutContactUs: tile(marked(envelope('yellow'), heart(), 1.35)),
  SettingsAboutFaq: tile(
    at(60, 58, speech(at(0, 0, questionBadge('yellow'), {scale: 0.8}), hues.blue.base), {scale: 1.55}),
  ),
  SettingsAboutHowToGreen: tile(at(60, 58, book('green'), {scale: 1.42})),
  SettingsAboutHowToYellow: tile(at(60, 58, book('yellow'), {scale: 1.42})),
  SettingsAboutPrivacyPolicy: tile(marked(document('blue'), at(0, -2, padlock(), {scale: 0.68}), 1.35)),
  SettingsAboutZuntoTerms: tile(marked(document('yellow'), at(-2, -2, initial(), {scale: 0.95}), 1.35)),
  SettingsAboutVQLTerms: tile(marked(document('blue'), at(-4, -4, bank('pink'), {scale: 0.75}), 1.35)),
  SettingsAboutVersionsAndUpdates: tile(
    at(60, 60, phone(at(0, 2, arrow('green'), {turn: 90, scale: 0.72})), {scale: 1.25}),
  ),
  AddFunds: tile(marked(wallet('blue'), plusBadge('green'), 1.35)),
  SendMoney: tile(at(50, 52, coin(35), {scale: 1.28}), at(88, 90, arrow('green'), {scale: 1.08})),
  Person: tile(
    circle(60, 36, 23, {fill: hues.blue.base, width: 5}),
    path('M16 108Q18 68 60 68T104 108Z', {fill: hues.blue.base, width: 5}),
  ),
  Funds: tile(at(60, 60, coin(37), {scale: 1.42})),
  CalendarIcon: tile(
    at(
      60,
      64,
      calendarPage(join(...[-18, 0, 18].map((x) => dot(x, -7, 3.5)), dot(-18, 7, 3.5), dot(0, 7, 3.5))),
      {scale: 1.5},
    ),
  ),
  Pending: tile(circle(60, 60, 50, {fill: hues.yellow.base, width: 5}), path('M60 30V60L79 74', {width: 7})),
  OrderPhysicalCard: icon(100, marked(bankCard(), plusBadge('green'), 1.3)),
  LogoZ: tile(at(60, 60, initial({width: 2.2}), {scale: 2.5})),
}
