/*
 * Builds the pictures about lending, interest, credit and promises from shared drawings, placed by
 * the helpers of the frame module.
 */
import {at, join} from '../../language/canvas'
import {clockBadge, doneBadge} from '../../language/marks'
import {arrow, coinStack} from '../../language/scenery'
import {bankCard, document} from '../../language/things'
import {bike, percent, receipt} from '../../language/treasures'
import {on, scene, someone} from '../frame'

/**
 * The scale of 1.25 is the same for the three stacks in `interest`, so coins can be compared
 * between them; their middles land at 54 - 13 * 1.25 = 37.75. The clock in `creditCard` comes last
 * to stay in front of the receipt if they touch.
 */
export const borrowing = {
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
