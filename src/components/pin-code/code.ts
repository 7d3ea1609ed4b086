/** A box that was emptied by backspace keeps its place in the code. */
const BLANK = ' '

export const charactersOf = (code: string, length: number): (string | undefined)[] =>
  Array.from({length}, (_, index) => code[index])

const withCharacter = (code: string, length: number, index: number, character: string) => {
  const characters = charactersOf(code, length)
  characters[index] = character
  return characters.map((entered) => entered ?? '').join('')
}

/** A code as it was copied, from between the words around it or in small letters. */
const tidied = (text: string, capitalize: boolean) => {
  const code = text.replace(/\s/g, '')
  return capitalize ? code.toUpperCase() : code
}

/**
 * What came into a box that may have held a character. It is selected when the box takes the focus, so that an
 * insertion replaces it; after a second tap the insertion stands beside it instead.
 */
export const insertedText = (
  before: string | undefined,
  after: string,
  length: number,
  capitalize = false,
) => {
  const old = before?.trim()
  const text = tidied(after, capitalize)
  return old && (text.length === 2 || text.length === length + 1) ? text.replace(old, '') : text
}

interface PinChange {
  code?: string
  /** The box that takes the focus. */
  focus?: number
}

/** What an insertion into one box makes of the code: a character moves on, a longer text fills all, "" is a backspace. */
export const insertIntoPin = (code: string, length: number, index: number, text: string): PinChange => {
  if (text.length > 1) return {code: text.slice(0, length)}
  if (text.length === 1)
    return {
      code: withCharacter(code, length, index, text),
      focus: index + 1 < length ? index + 1 : undefined,
    }
  if (code[index] === BLANK) return {focus: index > 0 ? index - 1 : undefined}
  return {code: withCharacter(code, length, index, BLANK)}
}
