/*
 * Builds the pictures about planning: budgets, trips, bad weather, dates and mistakes.
 */
import {at, path} from '../../language/canvas'
import {doneBadge, failedBadge, star} from '../../language/marks'
import {hues} from '../../language/palette'
import {arrow, checklist, coinStack, tree} from '../../language/scenery'
import {calendarPage, clipboard, cloud, flag} from '../../language/things'
import {jar, tent, umbrella} from '../../language/treasures'
import {on, scene, someone} from '../frame'

/**
 * `mistake` is told from left to right, with the monster at -40, the failed badge at 30, the arrow
 * at 58 and the done badge at 92, so keep that order in x. The small monster in `rainyDay` has
 * scale 0.52 to leave room for the cloud at -34 and the rain, which ends at -2.
 */
export const plans = {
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
