/*
 * Checks the pausable view over a small counting store: what its subscribers read and hear during
 * a pause and after it.
 */
import {legacy_createStore as createStore} from 'redux'
import {createPausableStore} from './pausableStore'

/**
 * The store handed back is the view, so the tests dispatch through it and the count behind it
 * still rises during a pause.
 */
const create = () => {
  const store = createStore((count: number = 0, {type}: {type: string}) =>
    type === 'add' ? count + 1 : count,
  )
  const pausable = createPausableStore(store)
  const listener = jest.fn()
  pausable.store.subscribe(listener)
  return {...pausable, listener}
}

test('while it is paused nothing seems to change, and one notice makes up for it', () => {
  const {store, setPaused, listener} = create()
  setPaused(true)
  store.dispatch({type: 'add'})
  store.dispatch({type: 'add'})
  expect(store.getState()).toBe(0)
  expect(listener).not.toHaveBeenCalled()

  setPaused(false)
  expect(store.getState()).toBe(2)
  expect(listener).toHaveBeenCalledTimes(1)
})

test('a pause in which nothing happened ends in silence', () => {
  const {setPaused, listener} = create()
  setPaused(true)
  setPaused(false)
  // The held state is still the very same as the store's, so nothing counts as missed.
  expect(listener).not.toHaveBeenCalled()
})
