import type {Reducer} from 'redux'
import type {ActionOf, ActionType, Changes, PayloadChange, StoreAction} from './actionTypes'

type Handlers<State> = {[Type in ActionType]?: (state: State, action: ActionOf<Type>) => State}

/** A reducer with one handler for each action type; any other action leaves the state as it is. */
export const handleActions =
  <State>(initialState: State, handlers: Handlers<State>): Reducer<State, StoreAction> =>
  (state = initialState, action) => {
    if (!Object.hasOwn(handlers, action.type)) return state
    // Its own type has chosen the handler, which the compiler can't follow.
    const handle = handlers[action.type] as (state: State, action: StoreAction) => State
    return handle(state, action)
  }

/** Creates the actions of one name, which carry nothing but a payload. */
export const setter =
  <Type extends PayloadChange>(type: Type) =>
  (payload: Changes[Type]['payload']) => ({type, payload})

/** Lays records over a map of them by id. */
export const merged = <Value>(state: Record<string, Value>, records: Record<string, Value> = {}) =>
  Object.keys(records).length === 0 ? state : {...state, ...records}

/** Changes one record of a map; one that isn't there yet begins with the change. */
export const patched = <Value extends object>(
  state: Record<string, Value>,
  id: string,
  change: NoInfer<Partial<Value>>,
): Record<string, Value> => ({...state, [id]: {...state[id], ...change}})

export const withoutKey = <Value>(state: Record<string, Value>, id: string) => {
  if (!(id in state)) return state
  const {[id]: _gone, ...rest} = state
  return rest
}
