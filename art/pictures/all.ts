import type {ImageName} from '../../src/design-system/assets/images'
import {controls} from './controls'
import {identity} from './identity'
import {money} from './money'
import {monsters} from './monsters'
import {profiles} from './profiles'
import {states} from './states'
import {tasks} from './tasks'
import {tutorials} from './tutorials'

/** Every picture that the application names; one that's missing doesn't compile. */
export const pictures: Record<ImageName, string> = {
  ...tasks,
  ...money,
  ...monsters,
  ...profiles,
  ...controls,
  ...identity,
  ...states,
  ...tutorials,
}
