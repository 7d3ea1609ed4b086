import Decimal from 'decimal.js'
import {legacy_createStore as createStore} from 'redux'
import {createRecordingEnhancer, getCurrentStoreState, getExportContent} from './recorder'

const details = {cardId: '4111111111111111', cvv: '123'}

test('a report tells the actions and the first state without their secrets', () => {
  expect(getExportContent()).toBeUndefined()

  type State = {status: string; cards: {cardDetails?: typeof details}}
  const store = createStore(
    (state: State | undefined, action: {type: string; cardDetails?: typeof details}): State => ({
      status: state ? 'LATER' : 'FIRST',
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
  expect(JSON.parse(content.preloadedState)).toEqual({status: 'FIRST', cards: {}})
  expect(getCurrentStoreState()).toEqual({...store.getState(), cards: {}})
})

test('a report keeps the shape of a family, and nothing about its people', () => {
  const store = createStore((state: object = {}) => state, undefined, createRecordingEnhancer())
  const noah = {memberId: 'm1', userType: 'Child', firstName: 'Noah', dateOfBirth: '2011-04-05', card: 'a1'}
  const balance = new Decimal('60.50')
  store.dispatch({
    type: 'FAMILY',
    payload: {members: {m1: noah}, cards: {a1: {accountId: 'a1', status: 'ACTIVE', balance, limit: 40}}},
    isFirst: true,
  })
  const actions = JSON.parse(JSON.parse(getExportContent() ?? '').payload)
  expect(actions.at(-1)).toEqual({
    type: 'FAMILY',
    payload: {
      members: {m1: {...noah, firstName: 'text', dateOfBirth: '2000-01-01'}},
      cards: {a1: {accountId: 'a1', status: 'ACTIVE', balance: '0.00', limit: 0}},
    },
    isFirst: true,
  })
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
    (state: object = {}, {type}: {type: string}) => (type.startsWith('STEP') ? {key: type} : state),
    undefined,
    createRecordingEnhancer(),
  )
  for (let step = 0; step < 5000; step += 1) store.dispatch({type: `STEP_${step}`})

  const content = JSON.parse(getExportContent() ?? '')
  const actions: {type: string}[] = JSON.parse(content.payload)
  expect(actions.length).toBeLessThanOrEqual(2000)
  expect(actions.length).toBeGreaterThan(1000)
  expect(actions.at(-1)).toEqual({type: 'STEP_4999'})
  expect(JSON.parse(content.preloadedState)).toEqual({key: actions[0].type})
})
