import {legacy_createStore as createStore} from 'redux'
import {createRecordingEnhancer, getCurrentStoreState, getExportContent} from './recorder'

const details = {cardId: '4111111111111111', cvv: '123'}

test('a report tells the actions and the first state without their secrets', () => {
  expect(getExportContent()).toBeUndefined()

  type State = {count: number; cards: {cardDetails?: typeof details}}
  const store = createStore(
    (state: State | undefined, action: {type: string; cardDetails?: typeof details}): State => ({
      count: (state?.count ?? 0) + 1,
      cards: {cardDetails: action.cardDetails},
    }),
    undefined,
    createRecordingEnhancer(),
  )
  store.dispatch({type: 'persist/REHYDRATE'})
  store.dispatch({type: 'CARDS/GET_CARD_DETAILS_SUCCESS', accountId: 'a1', cardDetails: details})
  store.dispatch({
    type: 'NAVIGATION_SCREEN_CHANGED',
    payload: {screenName: 'ResetPassword', path: [], params: {code: 'secret', memberId: 'm1'}},
  })

  const content = JSON.parse(getExportContent() ?? '')
  const actions: {type: string}[] = JSON.parse(content.payload)
  expect(actions.filter(({type}) => !type.startsWith('@@redux'))).toEqual([
    {type: 'CARDS/GET_CARD_DETAILS_SUCCESS', accountId: 'a1'},
    {
      type: 'NAVIGATION_SCREEN_CHANGED',
      payload: {screenName: 'ResetPassword', path: [], params: {memberId: 'm1'}},
    },
  ])
  expect(JSON.parse(content.preloadedState)).toEqual({count: 1, cards: {}})
  expect(getCurrentStoreState()).toEqual({...store.getState(), cards: {}})
})

test('the live state keeps what the report leaves out', () => {
  const store = createStore(
    (state: object = {}, action: {type: string; cardDetails?: object}) =>
      action.cardDetails ? {cardDetails: action.cardDetails} : state,
    undefined,
    createRecordingEnhancer(),
  )
  store.dispatch({type: 'CARDS/GET_CARD_DETAILS_SUCCESS', cardDetails: details})
  expect(store.getState()).toEqual({cardDetails: details})
  expect(getCurrentStoreState()).toEqual({})
})

test('of a long run only the end is kept, with the state that it began with', () => {
  const store = createStore(
    (state: object = {}, {type}: {type: string}) => (type.startsWith('STEP') ? {last: type} : state),
    undefined,
    createRecordingEnhancer(),
  )
  for (let step = 0; step < 5000; step += 1) store.dispatch({type: `STEP_${step}`})

  const content = JSON.parse(getExportContent() ?? '')
  const actions: {type: string}[] = JSON.parse(content.payload)
  expect(actions.length).toBeLessThanOrEqual(2000)
  expect(actions.length).toBeGreaterThan(1000)
  expect(actions.at(-1)).toEqual({type: 'STEP_4999'})
  expect(JSON.parse(content.preloadedState)).toEqual({last: actions[0].type})
})
