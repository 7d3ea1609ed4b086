/*
 * Composes the tutorial pictures, each framed by `tile`, mostly from things that other pictures
 * use too. The clipboard and calendar page come from `./tasks`. A face belonging to a thing is
 * joined to it first and scaled with it, so it stays in place when the thing's size changes. Small
 * extras such as coins and badges are placed separately, towards the edges, and the unread mark's
 * digit is stroked as a path, so it depends on no font.
 */
import {at, circle, join, path} from '../language/canvas'
import {grownUp} from '../language/characters'
import {heart, plusBadge, star} from '../language/marks'
import {face, monster} from '../language/monster'
import {hues, paper} from '../language/palette'
import {magnifier, paying} from '../language/props'
import {bankCard, bell, coin, envelope, phone, speech, wallet} from '../language/things'
import {tile} from './frame'
import {taskList, weeklyPay} from './tasks'

/**
 * Shared by two tiles, small at 0.85 and large at 1.6.
 */
const card = bankCard('pink', 'purple')
/**
 * The bars share the baseline y 24 and rise to 10, -2 and -14, so they are 14, 26 and 38 high.
 * They stand 12 apart at a width of 8, which leaves gaps of 4.
 */
const bars = path('M-12 24V10M0 24V-2M12 24V-14', {stroke: hues.pink.base, width: 8})

/** On the tiles' colours: yellow, blue, green and pink. */
export const tutorials = {
  inviteKids: tile(
    at(-20, 14, grownUp('purple', 'happy', {look: [0.6, 0.3]}), {scale: 1.02}),
    at(39, 36, monster({hue: 'pink', build: 'ball', crown: 'antennae', look: [-0.7, -0.5]}), {scale: 0.66}),
    at(40, -46, envelope('green'), {scale: 0.72, turn: 10}),
  ),
  tasksAndPayday: tile(at(-12, 0, taskList, {scale: 1.6, turn: -5}), at(44, 36, coin(), {scale: 1.3})),
  reactSpendings: tile(
    at(0, -22, speech(at(0, -4, face('inLove'), {scale: 0.78})), {scale: 1.6}),
    at(26, 48, card, {scale: 0.85, turn: -8}),
    at(-46, 50, heart(), {scale: 0.9, turn: -12}),
  ),
  addFunds: tile(
    at(-30, -50, coin(), {scale: 0.95}),
    at(10, -44, coin(), {scale: 0.75}),
    at(50, -48, plusBadge('pink'), {scale: 0.85}),
    at(0, 24, join(wallet(), at(-13, 1, face('happy'), {scale: 0.66})), {scale: 1.6}),
  ),
  whatIsPayDay: tile(
    at(-6, 0, weeklyPay, {scale: 1.6}),
    at(50, 44, coin(), {scale: 0.85}),
    at(30, 60, coin(), {scale: 0.6}),
  ),
  howDoIGetPaidForATask: tile(
    at(-16, 8, monster({hue: 'pink', crown: 'horns', mood: 'delighted', arms: 'up'}), {scale: 0.98}),
    at(44, -38, coin(), {scale: 1.15}),
    at(42, 40, taskList, {scale: 0.85, turn: 8}),
  ),
  zuntoCard: tile(
    at(0, 4, card, {scale: 1.6, turn: -12}),
    at(-46, -54, star(), {scale: 0.8}),
    at(48, 58, star('blue'), {scale: 0.8}),
  ),
  trackSpending: tile(
    at(-10, 0, phone(bars), {scale: 1.6}),
    at(30, 30, join(coin(17), magnifier(0)), {scale: 1.25}),
  ),
  notifications: tile(
    at(0, 8, join(bell('blue'), at(0, 2, face('happy'), {scale: 0.72})), {scale: 1.65}),
    circle(44, -44, 17, {fill: hues.red.base}),
    path('M40 -47L45 -52V-36', {stroke: paper, width: 5}),
  ),
  howdoIUseMySmartCard: tile(paying()),
}
