import type {AppThunk} from '../types'
import type {Load} from './useLoadOnOpen'

/** What the store holds of the back end's records. */
export type Part = 'family' | 'money' | 'requests' | 'earn' | 'upcoming' | 'card'

/** How often each part has become doubtful. Screens compare, so that nothing here has to end with a session. */
const doubts: Record<Part, number> = {family: 0, money: 0, requests: 0, earn: 0, upcoming: 0, card: 0}
const listeners = new Set<() => void>()

export const subscribeToDoubts = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
export const countDoubts = (parts: Part[]) => parts.reduce((sum, part) => sum + doubts[part], 0)

/** After a change whose end nobody knows: whoever looks at these parts next reads them again. */
export const markStale = (...parts: Part[]) => {
  for (const part of parts) doubts[part] += 1
  listeners.forEach((listener) => listener())
}

/** Reads at once what a change has moved; without an answer, whoever looks next reads it again. */
export const readNow =
  (load: Load, ...parts: Part[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcomes = [await dispatch(load())].flat()
    if (!outcomes.every(({ok}) => ok)) markStale(...parts)
  }
