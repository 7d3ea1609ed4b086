import type {ReadAnswerText} from './types'

/** In pieces it would have to be decoded here, which takes a phone much longer than its system. */
export const readAnswerText: ReadAnswerText = (answer) => answer.text()
