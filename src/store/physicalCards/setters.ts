import type {PhysicalCardsMap} from './types'

export const setPhysicalCards = (payload: PhysicalCardsMap) =>
  ({type: 'PHYSICAL_CARDS/SET_PHYSICAL_CARDS', payload}) as const
