import type {Reducer} from 'redux'

// An action's fields depend on its type, which names the handler.
type Handler<State> = (state: State, action: any) => State

/** A reducer with one handler for each action type; any other action leaves the state as it is. */
export const handleActions =
  <State>(initialState: State, handlers: Record<string, Handler<State>>): Reducer<State> =>
  (state = initialState, action) => {
    const handle = Object.hasOwn(handlers, action.type) ? handlers[action.type] : undefined
    return handle ? handle(state, action) : state
  }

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
