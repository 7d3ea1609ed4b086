import type {Action, StoreEnhancer} from 'redux'
import {shapeOf} from '@/core/tracking/harmless'
import {redact, redactPayload} from '@/core/tracking/redact'

type Options = {
  actionTransformer?: (action: any) => Action
  stateTransformer?: (state: any) => unknown
}

/** A stretch of the run: its actions, and the state that the first of them left. */
type Tape = {firstState?: unknown; actions: Action[]}

/** The application may run for weeks, so only the last two tapes are kept. */
const TAPE_LENGTH = 1000

let previousTape: Tape | undefined
let tape: Tape = {actions: []}
let latestState: unknown = {}

/** Without secrets, which nothing may keep. The live action and state stay as they are. */
const record = (action: Action, state: unknown, nextState: unknown) => {
  if (tape.actions.length === TAPE_LENGTH) {
    previousTape = tape
    tape = {actions: []}
  }
  if (tape.firstState === undefined && state) tape.firstState = redact(state)
  if (action.type !== '@@INIT' && !action.type.startsWith('persist')) tape.actions.push(redactAction(action))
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

/**
 * Two texts of JSON within one: the recorded actions, oldest first, and the state they began with. A report leaves the
 * device, so of both only the shape goes.
 */
export const getExportContent = () => {
  const {firstState} = previousTape ?? tape
  const actions = [...(previousTape?.actions ?? []), ...tape.actions]
  if (actions.length === 0) return undefined
  return JSON.stringify({
    payload: JSON.stringify(shapeOf(actions)),
    preloadedState: JSON.stringify(shapeOf(firstState)),
  })
}

export const getCurrentStoreState = () => shapeOf(redact(latestState))
