import type {Topic} from '../lessons'
import {saving} from './saving'

/** In the order in which Play shows them. */
export const topics: Topic[] = [saving]
