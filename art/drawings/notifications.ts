/*
 * Composes the notification drawings by handing token a hue name and the pieces to lay on it, in
 * painting order. Where a corner mark or a padlock is added, it comes last so that it lies on top,
 * and the main piece sits a little left of the middle, at x 54 or 56, to leave it room. Without
 * one the main pieces stay on x 60. The locked and unlocked cards share their places and scales,
 * and differ only in token hue, padlock flag and padlock hue.
 */
import {at, circle, join, path} from '../language/canvas'
import {alertBadge, clockBadge, doneBadge, failedBadge} from '../language/marks'
import {face, monster} from '../language/monster'
import {hues} from '../language/palette'
import {arrow, checklist, gamepad, shoppingBag} from '../language/scenery'
import {bankCard, clipboard, coin, envelope, padlock} from '../language/things'
import {token} from './frames'

/**
 * Sets a mark at 91 90, scaled around its own origin before it is moved, so another scale leaves
 * its middle in place. The two monsters pass 0.85 for a smaller mark; the others keep 0.95.
 */
const corner = (mark: string, scale = 0.95) => at(91, 90, mark, {scale})

/** What the rows of the notifications lead with. */
export const notifications = {
  NotificationTask: token('yellow', at(60, 60, clipboard(at(0, 5, checklist())), {scale: 1.12})),
  NotificationTaskOverdue: token(
    'red',
    at(54, 57, clipboard(at(0, 5, checklist(3, 1))), {scale: 1.08}),
    corner(clockBadge('red')),
  ),
  NotificationMoneyMovement: token(
    'green',
    at(60, 60, coin(25)),
    at(60, 24, arrow('green'), {scale: 0.85}),
    at(60, 96, arrow('blue'), {scale: 0.85, turn: 180}),
  ),
  NotificationFailure: token('red', at(56, 58, bankCard(), {scale: 1.08}), corner(failedBadge())),
  NotificationSignUp: token(
    'blue',
    at(56, 60, monster({hue: 'yellow', crown: 'horns', mood: 'delighted', arms: 'up'}), {scale: 0.92}),
    corner(doneBadge(), 0.85),
  ),
  NotificationChildSignUpReminderParent: token(
    'purple',
    at(56, 60, monster({hue: 'green', crown: 'tuft', mood: 'asleep'}), {scale: 0.95}),
    corner(alertBadge(), 0.85),
  ),
  NotificationReaction: token(
    'pink',
    circle(60, 60, 37, {fill: hues.yellow.base}),
    at(60, 54, face('inLove'), {scale: 1.2}),
  ),
  NotificationLockedCard: token(
    'yellow',
    at(54, 52, bankCard('blue', 'green'), {scale: 1.08}),
    at(88, 82, padlock(false, 'pink'), {scale: 0.8}),
  ),
  NotificationUnlockedCard: token(
    'green',
    at(54, 52, bankCard('blue', 'green'), {scale: 1.08}),
    at(88, 82, padlock(true, 'green'), {scale: 0.8}),
  ),
  NotificationPlay: token('purple', at(60, 60, gamepad(), {scale: 1.12})),
  NotificationChildTransaction: token(
    'blue',
    at(60, 60, shoppingBag('pink', path('M-10 -2Q0 9 10 -2', {width: 4})), {scale: 1.02}),
  ),
  NotificationInteracLoadRequest: token(
    'yellow',
    join(at(60, 38, coin(22)), at(60, 69, envelope(), {scale: 1.14})),
  ),
}
