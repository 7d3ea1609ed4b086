import {readAs} from './pictureRole'
import {useSpokenChange} from './useSpokenChange'

/** What its colour says to others: a screen reader reads whether the rule is met, and hears when that changes. */
export const useSpokenRule = (label: string, isMet: boolean) => {
  const said = `${label}, ${isMet ? 'met' : 'not met'}`
  useSpokenChange(said)
  return readAs(said)
}
