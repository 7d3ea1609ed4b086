/*
 * Composes the pictures for proving who someone is, from cards, papers, phones and badges. Each is
 * a scene on a field of 120 that shows itself at 100, so moving a piece by 6 shifts it by 5
 * pixels.
 */
import {at, join, path} from '../language/canvas'
import {alertBadge, doneBadge, failedBadge} from '../language/marks'
import {grownUp} from '../language/characters'
import {monster} from '../language/monster'
import {hues} from '../language/palette'
import {
  briefcase,
  calculator,
  canadianFlag,
  idCard,
  idCardBack,
  passport,
  viewfinder,
} from '../language/papers'
import {magnifier} from '../language/props'
import {document, phone} from '../language/things'
import {markedScene, scene} from './frame'

/**
 * Both sides of the licence share this frame and scale, so the card stays in place when one
 * picture follows the other.
 */
const withScanner = (card: string) =>
  scene(at(0, 0, card, {scale: 1.15}), viewfinder(108, 84, 5, hues.pink.base))

/**
 * The verified and failed cards go through markedScene and differ in their badge alone, which
 * keeps them interchangeable. The one for adultKyc places its badge by hand at 36, 36, so a change
 * to markedScene won't move it.
 */
export const identity = {
  idVerify: scene(at(-6, -8, idCard(), {scale: 1.22}), at(24, 22, magnifier(1), {scale: 1.05})),
  idVerified: scene(markedScene(idCard(), doneBadge())),
  idvErrorIcon: scene(markedScene(idCard(), failedBadge())),
  electronicIDVerification: scene(
    at(-22, -6, passport(), {scale: 1.05, turn: -8}),
    at(
      22,
      8,
      phone(
        join(
          at(0, -4, idCard('blue'), {scale: 0.44}),
          path('M-14 20H14', {stroke: hues.green.shade, width: 5}),
        ),
      ),
      {scale: 1.08},
    ),
  ),
  dlFront: withScanner(idCard('pink')),
  dlBack: withScanner(idCardBack('pink')),
  selfieIcon: scene(
    at(
      0,
      0,
      phone(
        join(
          at(0, 3, monster({hue: 'green', crown: 'horns', arms: 'none'}), {scale: 0.36}),
          at(0, 2, viewfinder(31, 42, 3, hues.pink.base)),
        ),
      ),
      {scale: 1.3},
    ),
  ),
  employment: scene(at(0, 0, briefcase(), {scale: 1.4})),
  taxation: scene(at(-18, -4, document('pink'), {scale: 1.3}), at(26, 18, calculator(), {scale: 0.95})),
  adultKyc: scene(
    at(-5, 5, grownUp('purple', 'worried'), {scale: 1.04}),
    at(36, 36, alertBadge(), {scale: 0.9}),
  ),
  canada: scene(at(0, 0, canadianFlag(), {scale: 1.04})),
}
