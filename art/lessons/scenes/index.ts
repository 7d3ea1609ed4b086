import {borrowing} from './borrowing'
import {cards} from './cards'
import {choosing} from './choosing'
import {earning} from './earning'
import {home} from './home'
import {online} from './online'
import {plans} from './plans'
import {prices} from './prices'
import {saving} from './saving'
import {sharing} from './sharing'

/** Every moment that a lesson or a tip can show. */
export const scenes = {
  ...home,
  ...earning,
  ...saving,
  ...choosing,
  ...cards,
  ...prices,
  ...sharing,
  ...online,
  ...borrowing,
  ...plans,
}
