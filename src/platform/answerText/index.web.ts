/*
 * Reads an answer piece by piece and reports each piece, or in one go when it has no body.
 */
import type {ReadAnswerText} from './types'

export const readAnswerText: ReadAnswerText = async (answer, onProgress) => {
  const reader = answer.body?.getReader()
  if (!reader) return answer.text()
  const decoder = new TextDecoder()
  let text = ''
  for (;;) {
    const {done, value} = await reader.read()
    if (done) return text + decoder.decode()
    onProgress()
    // `stream` keeps a character that is split between two pieces until its rest arrives.
    text += decoder.decode(value, {stream: true})
  }
}
