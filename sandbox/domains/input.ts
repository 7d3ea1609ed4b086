import {refuse} from './Refusal'

/** What a request's body holds, before a rule has looked at it. */
export type Input = Record<string, unknown>

export const text = (input: Input, name: string): string => {
  const value = input[name]
  return typeof value === 'string' ? value : refuse({message: `"${name}" has to be a text.`}, 400)
}

export const optionalText = (input: Input, name: string): string | undefined =>
  input[name] === undefined || input[name] === null ? undefined : text(input, name)
