import type {Topic} from '../lessons'

/** Announced: Play shows a topic without trivias in grey and says that there will be some later. */
export const investing: Topic = {id: 'investing', name: 'Investing', trivias: []}
