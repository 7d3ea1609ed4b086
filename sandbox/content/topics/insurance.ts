import type {Topic} from '../lessons'

/** Announced: Play shows a topic without trivias in grey and says that there will be some later. */
export const insurance: Topic = {id: 'insurance', name: 'Insurance', trivias: []}
