import type {SvgName} from '../../src/design-system/assets/svgIcons'
import {brand} from './brand'
import {backgrounds, carousel, interstitials} from './interstitials'
import {moments} from './moments'
import {notifications} from './notifications'
import {settings} from './settings'
import {childActionIcons, signs, tabIcons} from './signs'

/** Every vector drawing by its name. */
export const drawings: Record<SvgName, string> = {
  ...signs,
  ...tabIcons,
  ...childActionIcons,
  ...settings,
  ...notifications,
  ...moments,
  ...brand,
  ...interstitials,
  ...carousel,
  ...backgrounds,
}
