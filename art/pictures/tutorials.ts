import {at, box, circle, join, path} from '../language/canvas'
import {doneBadge, heart, plusBadge, star, tick} from '../language/marks'
import {face, monster} from '../language/monster'
import {hues, paper} from '../language/palette'
import {grownUp} from '../language/characters'
import {bankCard, bell, calendarPage, coin, envelope, phone, speech, wallet} from '../language/things'
import {tile} from './frame'
import {taskList} from './tasks'

const smartCard = (turn = -12) => join(at(0, 0, bankCard('pink', 'purple'), {scale: 1.55, turn}))

export const tutorials = {
  inviteKids: tile(
    at(-18, 6, grownUp('purple', 'happy', {look: [0.6, 0.3]}), {scale: 1.2}),
    at(38, 34, monster({hue: 'pink', build: 'ball', crown: 'antennae', arms: 'wave', look: [-0.7, -0.5]}), {
      scale: 0.85,
    }),
    at(42, -44, envelope('green'), {scale: 0.72, turn: 10}),
  ),
  tasksAndPayday: tile(at(-14, 4, taskList, {scale: 1.6, turn: -5}), at(42, 34, coin(), {scale: 1.35})),
  reactSpendings: tile(
    at(-6, -18, speech(at(0, 0, face('inLove'), {scale: 0.9})), {scale: 1.65}),
    at(44, 48, heart(), {scale: 1.05, turn: 12}),
    at(-44, 50, star(), {scale: 0.9, turn: -12}),
  ),
  addFunds: tile(
    at(-22, -50, coin(), {scale: 0.95}),
    at(22, -38, coin(), {scale: 0.8}),
    at(0, 26, join(wallet(), at(-10, 2, face('happy'), {scale: 0.72})), {scale: 1.6}),
    at(52, -52, plusBadge('pink'), {scale: 0.75}),
  ),
  whatIsPayDay: tile(at(0, 2, calendarPage(at(0, -2, coin(20))), {scale: 1.6})),
  howDoIGetPaidForATask: tile(
    at(-20, 6, monster({hue: 'pink', build: 'drop', crown: 'horns', mood: 'delighted', arms: 'up'}), {
      scale: 1.2,
    }),
    at(44, -30, doneBadge()),
    at(40, 36, coin(), {scale: 1.2}),
  ),
  zuntoCard: tile(
    at(0, 4, smartCard()),
    at(-46, -52, star(), {scale: 0.75}),
    at(48, 56, star('blue'), {scale: 0.75}),
  ),
  trackSpending: tile(
    at(
      0,
      0,
      phone(
        join(
          path('M-12 22V8M0 22V-4M12 22V-16', {stroke: hues.pink.base, width: 8}),
          path('M-13 -24H4', {width: 4}),
        ),
      ),
      {scale: 1.6},
    ),
  ),
  notifications: tile(
    at(0, 8, join(bell('blue'), at(0, 2, face('happy'), {scale: 0.72})), {scale: 1.65}),
    circle(44, -44, 17, {fill: hues.red.base}),
    path('M40 -47L45 -52V-36', {stroke: paper, width: 5}),
  ),
  howdoIUseMySmartCard: tile(
    at(
      -16,
      26,
      join(
        box(0, 0, 62, 84, 10, {fill: hues.blue.base}),
        box(0, -20, 46, 24, 4, {fill: paper}),
        at(0, -20, tick(hues.green.shade, 7)),
      ),
    ),
    at(24, -36, bankCard('pink', 'purple'), {turn: -18}),
  ),
}
