import type {GetLanguages} from './types'

/** The phones' package works here too, but writes out numbers in every language, which holds up the start. */
export const getLanguages: GetLanguages = () => navigator.languages
