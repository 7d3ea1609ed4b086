import type {Action, StoreEnhancer} from 'redux'
import {redact, redactPayload} from '@/core/tracking/redact'

type Options = {
  actionTransformer?: (action: any) => Action
  stateTransformer?: (state: any) => unknown
}

const actions: Action[] = []
let firstState: unknown
let latestState: unknown = {}

/** Copies without secrets, because a report leaves the device. The live action and state stay as they are. */
const record = (action: Action, state: unknown, nextState: unknown) => {
  if (firstState === undefined && state) firstState = redact(state)
  if (action.type !== '@@INIT' && !action.type.startsWith('persist')) actions.push(redactAction(action))
  latestState = nextState
}

const redactAction = (action: Action & {payload?: unknown}): Action => ({
  ...redact({...action, payload: undefined}),
  ...('payload' in action && {payload: redactPayload(action.type, action.payload)}),
})

export const createRecordingEnhancer =
  ({
    actionTransformer = (action) => action,
    stateTransformer = (state) => state,
  }: Options = {}): StoreEnhancer =>
  (createStore) =>
  (reducer, preloadedState) =>
    createStore((state, action) => {
      const nextState = reducer(state, action)
      record(actionTransformer(action), stateTransformer(nextState), nextState)
      return nextState
    }, preloadedState)

/** Two texts of JSON within one: the recorded actions, oldest first, and the state they began with. */
export const getExportContent = () =>
  actions.length > 0
    ? JSON.stringify({payload: JSON.stringify(actions), preloadedState: JSON.stringify(firstState)})
    : undefined

export const getCurrentStoreState = () => redact(latestState)
