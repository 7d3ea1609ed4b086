import type {Topic} from '../lessons'
import {borrowing} from './borrowing'
import {cards} from './cards'
import {choosing} from './choosing'
import {earning} from './earning'
import {insurance} from './insurance'
import {online} from './online'
import {plans} from './plans'
import {prices} from './prices'
import {saving} from './saving'
import {sharing} from './sharing'

/** In the order in which Play shows them. */
export const topics: Topic[] = [
  earning,
  saving,
  choosing,
  cards,
  prices,
  sharing,
  online,
  borrowing,
  plans,
  insurance,
]
