/*
 * Gives the setter whose action merges cards into the slice.
 */
import {setter} from '../handleActions'

export const setPhysicalCards = setter('PHYSICAL_CARDS/SET_PHYSICAL_CARDS')
