/*
 * Makes the stock profile pictures, each a sitter on a plain colour that covers the whole 120 by
 * 120 field. `child` puts a monster into `portrait` without arms unless its look names some, since
 * the look is spread after that default. A ball-shaped monster is placed at y 13, other builds at
 * 17.
 */
import {at, box, circle, path} from '../language/canvas'
import {type Monster, monster} from '../language/monster'
import {hues} from '../language/palette'
import {grownUp} from '../language/characters'
import {field} from './frame'

/** A portrait fills its whole field: it's shown in a circle. */
const portrait = (backdrop: string, sitter: string) =>
  field(120, 120, box(0, 0, 120, 120, 0, {fill: backdrop, width: 0}), sitter)

/** Its face stands in the middle of the circle and its horns within. */
const child = (look: Monster, backdrop: string) =>
  portrait(backdrop, at(0, look.build === 'ball' ? 13 : 17, monster({arms: 'none', ...look}), {scale: 1.18}))

/**
 * The third child names no build and so takes the lower place, y 17. The last picture's shoulders
 * run down to y 66, past the field's edge at 60, so their bottom outline stays out of sight.
 */
export const profiles = {
  defaultChildPic1: child({hue: 'purple', build: 'drop', crown: 'horns', mood: 'happy'}, hues.yellow.base),
  defaultChildPic2: child({hue: 'red', build: 'loaf', crown: 'antennae', mood: 'cheeky'}, hues.blue.light),
  defaultChildPic3: child({hue: 'green', crown: 'tuft', eyes: 3, mood: 'happy'}, hues.purple.base),
  defaultChildPic4: child({hue: 'pink', build: 'drop', crown: 'ears', mood: 'proud'}, hues.green.base),
  defaultChildPic5: child({hue: 'blue', build: 'ball', crown: 'spikes', mood: 'delighted'}, hues.pink.light),
  defaultParentPic: portrait(
    hues.blue.base,
    at(0, 16, grownUp('yellow', 'happy', {arms: 'none'}), {scale: 1.16}),
  ),
  defaultProfilePic: portrait(
    hues.grey.light,
    path('M-40 66Q-40 20 0 20T40 66Z', {fill: hues.grey.base}) + circle(0, -10, 21, {fill: hues.grey.base}),
  ),
}
